using Engine.Widgets;

namespace Engine.Content;

/// <summary>
/// Finds pictures, sounds, texts and templates in all packages, by path without extension. What isn't there is null; a missing picture or
/// sound is also told to the log, unless the asker can do without.
/// </summary>
public static class Assets
{
    static readonly List<Package> s_packages = [];

    /// <summary>The packages, in the order in which they are searched.</summary>
    public static IReadOnlyList<Package> Packages => s_packages;

    /// <summary>How often packages have come and gone.</summary>
    internal static int Changes { get; private set; }

    /// <summary>Puts a package before all others, so that what it holds wins.</summary>
    public static void Add(Package package)
    {
        s_packages.Insert(0, package);
        Changes++;
    }

    /// <summary>Takes a package out without closing it.</summary>
    public static void Remove(Package package)
    {
        s_packages.Remove(package);
        Changes++;
    }

    public static Texture? Texture(string path, bool optional = false) =>
        First(path, static (package, path) => package.Texture(path)) ?? Miss<Texture>(path, optional);

    public static Clip? Clip(string path, bool optional = false) =>
        First(path, static (package, path) => package.Clip(path)) ?? Miss<Clip>(path, optional);

    public static Atlas? Atlas(string path) => First(path, static (package, path) => package.Atlas(path));

    /// <summary>A text style.</summary>
    public static Font? Font(string name) => First(name, static (package, name) => package.Font(name));

    public static string? Text(string path) => First(path, static (package, path) => package.Text(path));

    public static Template? Template(string path) => First(path, static (package, path) => package.Template(path));

    public static Template? Scene(string name) => First(name, static (package, name) => package.Scene(name));

    internal static TemplateSource? TemplateSource(string path) =>
        First(path, static (package, path) => package.Source($"template/{path}.xml"));

    /// <summary>Lets a world find its scenes, text styles and sounds here.</summary>
    public static void Serve(World world)
    {
        world.SceneMaker = Templates.MakeScene;
        world.FindFont = Font;
        world.FindClip = name => Clip(name);
    }

    /// <summary>Nothing, and a line in the log if somebody needs it.</summary>
    public static T? Miss<T>(string path, bool optional = false) where T : class
    {
        if (!optional)
            World.Miss($"{typeof(T).Name.ToLowerInvariant()} {path}");
        return null;
    }

    static T? First<T>(string path, Func<Package, string, T?> find) where T : class
    {
        foreach (Package package in s_packages)
            if (find(package, path) is { } found)
                return found;
        return null;
    }
}
