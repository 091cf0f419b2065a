using System.Collections.Concurrent;

namespace Art.Subjects;

/// <summary>All subjects by name.</summary>
public static class Catalogue
{
    static readonly SortedDictionary<string, Func<Drawing>> s_subjects = new(
        typeof(ISubject).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(ISubject)))
            .ToDictionary(type => type.Name, type => type.GetMethod(nameof(ISubject.Draw))!.CreateDelegate<Func<Drawing>>()),
        StringComparer.Ordinal);

    static readonly ConcurrentDictionary<string, Drawing> s_drawn = new();

    public static IReadOnlyCollection<string> Names => s_subjects.Keys;

    public static Drawing Draw(string name) => s_drawn.GetOrAdd(name, _ =>
        s_subjects.TryGetValue(name, out Func<Drawing>? draw) ? draw() : throw new UnknownName("subject", name, Names));
}
