using System.Collections.Concurrent;

namespace Art.Vector;

/// <summary>
/// Elements that drawings refer to: gradients, filters, clips, repeated shapes. The same element always has the same
/// name; a document takes in what it uses under names of its own.
/// </summary>
internal static class Definitions
{
    private static readonly ConcurrentDictionary<string, string> Names = new();
    private static readonly ConcurrentDictionary<string, string> Elements = new();
    private static int count;

    /// <summary>The reference to an element, like <c>#s12</c>.</summary>
    public static string Share(string tag, string content, params ReadOnlySpan<(string Name, object? Value)> attributes) =>
        Names.GetOrAdd(Markup.Element(tag, content, [("id", "?"), .. attributes]), element =>
        {
            var name = $"#s{Interlocked.Increment(ref count)}";
            Elements[name] = element;
            return name;
        });

    public static string Find(string reference) => Elements[reference];
}
