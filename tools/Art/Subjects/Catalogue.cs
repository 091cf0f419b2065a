using System.Collections.Concurrent;

namespace Art.Subjects;

/// <summary>All subjects by name.</summary>
public static class Catalogue
{
    private static readonly SortedDictionary<string, Func<Drawing>> Subjects = new(
        typeof(ISubject).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(ISubject)))
            .ToDictionary(type => type.Name, type => type.GetMethod(nameof(ISubject.Draw))!.CreateDelegate<Func<Drawing>>()),
        StringComparer.Ordinal);

    private static readonly ConcurrentDictionary<string, Drawing> Drawn = new();

    public static IReadOnlyCollection<string> Names => Subjects.Keys;

    public static Drawing Draw(string name) => Drawn.GetOrAdd(name, _ =>
        Subjects.TryGetValue(name, out var draw) ? draw() : throw new UnknownName("subject", name, Names));
}
