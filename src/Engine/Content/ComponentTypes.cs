using System.Reflection;

namespace Engine.Content;

/// <summary>The component classes that templates may name.</summary>
public static class ComponentTypes
{
    static readonly HashSet<Assembly> s_assemblies = [];
    static readonly Dictionary<string, List<Type>> s_types = [];

    /// <summary>The engine's own classes by lower-case name: these make an object of their own, like <c>sprite</c>.</summary>
    static readonly Dictionary<string, Type> s_widgets = [];

    static ComponentTypes()
    {
        Add(typeof(Component).Assembly);
        foreach (Type type in s_types.Values.SelectMany(types => types))
            s_widgets[type.Name.ToLowerInvariant()] = type;
    }

    public static IEnumerable<Type> All => s_types.Values.SelectMany(types => types);

    public static void Add(Assembly assembly)
    {
        if (!s_assemblies.Add(assembly))
            return;
        foreach (Type type in assembly.GetTypes())
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType)
                if (s_types.TryGetValue(type.Name, out List<Type>? same))
                    same.Add(type);
                else
                    s_types[type.Name] = [type];
    }

    /// <summary>A class by name; where two subsystems use one name, by its last folders, too: <c>Wheels.Light</c>.</summary>
    /// <exception cref="AmbiguousMatchException">Several classes have this name.</exception>
    public static Type? Find(string name)
    {
        int dot = name.LastIndexOf('.');
        if (!s_types.TryGetValue(name[(dot + 1)..], out List<Type>? types))
            return null;
        if (dot >= 0)
            types = [.. types.Where(type => type.FullName!.EndsWith("." + name, StringComparison.Ordinal))];
        return types.Count < 2 ? types.FirstOrDefault()
            : throw new AmbiguousMatchException($"{name} may be {string.Join(" or ", types.Select(type => type.FullName))}");
    }

    public static Type? Widget(string element) => s_widgets.GetValueOrDefault(element);
}
