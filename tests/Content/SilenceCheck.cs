/*
 * Goes through the given types and yields a line for each component or member that neither content
 * nor code uses, and for each [Unused] mark on something that is not idle. Run judges the type
 * first and looks at its members only if the type itself is not idle. ContentUses answers for what
 * content names, sets or calls, CodeUses for what code makes, calls, reads or sets. The result is
 * lazy: the work is done while the caller enumerates.
 */
using System.Reflection;
using Engine;
using Engine.Content;
using Engine.Widgets;

namespace Tests.Content;

/// <summary>Finds what waits for content or code to use it and is used by neither: it does nothing, and no error tells of it.</summary>
sealed class SilenceCheck(ContentUses content, CodeUses code)
{
    const string NotMeant = " needs no [Unused]";

    static readonly Type[] s_things = [typeof(Node), typeof(Component), typeof(Clip), typeof(Texture), typeof(Atlas), typeof(Font), typeof(Template)];

    /// <summary>A line for each, which begins with the folder and the class.</summary>
    public IEnumerable<string> Run(IReadOnlyCollection<Type> types)
    {
        // A component that another of the given types derives from counts as used, even if it
        // stands nowhere itself.
        HashSet<Type> bases = [.. types.Select(type => type.BaseType).OfType<Type>().Select(CodeUses.Plain)];
        foreach (Type type in types.Where(type => !type.Name.Contains('<')))
        {
            // Game.Core.Counter becomes Core/Counter; for a generic type the part from the
            // backtick on is cut off.
            string place = type.FullName!.Split('`')[0].Replace('.', '/').Replace("Game/", "");
            bool isComponent = type.IsSubclassOf(typeof(Component)) && type.Assembly != typeof(Component).Assembly;
            bool isIdle = isComponent && !type.IsAbstract && !bases.Contains(type) && !Stands(type);
            // Both answers must agree: idle without a mark and marked without being idle each give
            // a line, idle and marked gives none.
            if (isIdle != IsMeant(type))
                yield return place + (isIdle ? " stands nowhere" : NotMeant);
            if (isIdle)
                continue;
            foreach (MemberInfo member in type.GetMembers(CodeUses.All))
            {
                // The order of the arms matters. A method never reaches the last one, but a
                // private field that is read does, and there it counts only if it carries [Names].
                string? silence = member switch
                {
                    MethodInfo method => (IsPrivate(method) || isComponent && IsHandler(method)) && !IsCalled(method) ? " is called by nobody" : null,
                    FieldInfo { IsPrivate: true } field when !field.Name.Contains('<') && !code.Reads(field) => " is read by nobody",
                    _ => isComponent && IsForContent(member) && !IsSet(member) ? " is set by nobody" : null,
                };
                // Reads as (silence != null) != IsMeant(member), the same comparison as for the
                // type.
                if (silence != null != IsMeant(member))
                    yield return $"{place}.{member.Name}{silence ?? NotMeant}";
            }
        }
    }

    static bool IsMeant(MemberInfo member) => member.IsDefined(typeof(UnusedAttribute), inherit: false);

    bool Stands(Type type) => content.Components.Contains(type) || code.Makes(type) || content.Names.Contains(type.Name);

    /// <summary>What nobody but content or a call by name can reach.</summary>
    static bool IsPrivate(MethodInfo method) =>
        method is { IsPrivate: true, IsVirtual: false, IsSpecialName: false } && !method.Name.Contains('<')
        && method.CustomAttributes.All(attribute => attribute.AttributeType == typeof(UnusedAttribute));

    /// <summary>What is written for a button or the end of an animation.</summary>
    static bool IsHandler(MethodInfo method) =>
        method is { IsStatic: false, IsSpecialName: false } && method.GetBaseDefinition() == method && method.ReturnType == typeof(void)
        && (method.Name.StartsWith("On", StringComparison.OrdinalIgnoreCase) || method.Name.EndsWith("End", StringComparison.Ordinal));

    /// <summary>
    /// A call on a subclass counts for the method of its base. The last line spares methods that
    /// implement an interface, since they can be reached through it.
    /// </summary>
    bool IsCalled(MethodInfo method) => code.Calls(method) || code.Texts.Contains(method.Name) || content.Names.Contains(method.Name)
        || content.Calls.Any(call => call.Method == method.Name && call.Type.IsAssignableTo(method.DeclaringType))
        || method.IsVirtual && method.DeclaringType!.GetInterfaces().Any(one => method.DeclaringType.GetInterfaceMap(one).TargetMethods.Contains(method));

    /// <summary>A field for an object, a component or an asset, or for the name of one.</summary>
    static bool IsForContent(MemberInfo member) => member switch
    {
        FieldInfo { IsPrivate: false, IsInitOnly: false, IsStatic: false } field => Holds(field.FieldType),
        PropertyInfo { SetMethod: { IsPrivate: false, IsStatic: false } } property => Holds(property.PropertyType),
        _ => false,
    } || member.IsDefined(typeof(NamesAttribute));

    /// <summary>
    /// Texture[] and List&lt;Texture&gt; are both judged as Texture.
    /// </summary>
    static bool Holds(Type type)
    {
        Type one = type.GetElementType() ?? (CodeUses.IsList(type) ? type.GetGenericArguments()[0] : type);
        return s_things.Any(one.IsAssignableTo);
    }

    /// <summary>
    /// Compares definitions, because the same field reached through a subclass is a different
    /// MemberInfo.
    /// </summary>
    bool IsSet(MemberInfo member) => code.Sets(member) || content.Members.Any(member.HasSameMetadataDefinitionAs);
}
