/*
 * Finds by reflection the public instance properties and fields of a type that can be written,
 * with delegates to get and set them on an object. Find looks a name up in the type's table, which
 * Read builds on first use and s_members keeps for later calls.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Content;

/// <summary>A public field or property that content can set.</summary>
sealed record Member(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set, MemberInfo Info)
{
    static readonly ConcurrentDictionary<Type, Dictionary<string, Member>> s_members = new();

    /// <summary>By exact name, else by one that differs only in case, as attributes like <c>color</c> do.</summary>
    public static Member? Find(Type type, string name)
    {
        Dictionary<string, Member> members = s_members.GetOrAdd(type, static type => Read(type));
        return members.GetValueOrDefault(name) ?? members.GetValueOrDefault(name.ToLowerInvariant());
    }

    static Dictionary<string, Member> Read(Type type)
    {
        List<Member> found = [];
        // An indexer is left out because it can't be set without an index, and a property needs a
        // public setter.
        foreach (PropertyInfo property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
                found.Add(new(property.Name, property.PropertyType, property.GetValue, property.SetValue, property));
        foreach (FieldInfo field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (!field.IsInitOnly)
                found.Add(new(field.Name, field.FieldType, field.GetValue, field.SetValue, field));

        var byName = new Dictionary<string, Member>();
        // Exact names go in before lower-case ones, and TryAdd keeps the first: with both color
        // and Color, "color" finds color, and "COLOR" does, too.
        foreach (Member member in found)
            byName.TryAdd(member.Name, member);
        foreach (Member member in found)
            byName.TryAdd(member.Name.ToLowerInvariant(), member);
        return byName;
    }
}
