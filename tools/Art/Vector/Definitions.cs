using System.Collections.Concurrent;

namespace Art.Vector;

/// <summary>
/// Elements that drawings refer to: gradients, filters, clips, repeated shapes. The same element always has the same
/// name; a document takes in what it uses under names of its own.
/// </summary>
static class Definitions
{
    static readonly ConcurrentDictionary<string, string> s_names = new();
    static readonly ConcurrentDictionary<string, string> s_elements = new();
    static int s_count;

    /// <summary>The reference to an element, like <c>#s12</c>.</summary>
    public static string Share(string tag, string content, params ReadOnlySpan<(string Name, object? Value)> attributes) =>
        s_names.GetOrAdd(Markup.Element(tag, content, [("id", "?"), .. attributes]), element =>
        {
            string name = $"#s{Interlocked.Increment(ref s_count)}";
            s_elements[name] = element;
            return name;
        });

    public static string Find(string reference) => s_elements[reference];
}
