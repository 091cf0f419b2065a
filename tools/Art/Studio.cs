using Art.Sheets;
using Art.Sources;
using Art.Text;
using Art.Themes;

namespace Art;

/// <summary>
/// Draws the pictures of a package. Planning is quick and reads the files; drawing is slow and need only be done for
/// jobs whose <see cref="Job.Key"/> has changed.
/// </summary>
/// <remarks>Jobs are independent of each other and may run on any thread. The same job always gives the same bytes.</remarks>
public static class Studio
{
    /// <summary>Everything that a package's <c>art</c> folder yields. A missing folder yields nothing.</summary>
    /// <param name="artFolder">The folder <c>art</c> of a package folder.</param>
    /// <param name="packageName">The name of the package folder, from which a machine without a theme gets its look.</param>
    /// <remarks>A broken file becomes a job that complains when it is drawn, so that all others can be.</remarks>
    public static IReadOnlyList<Job> Plan(string artFolder, string packageName)
    {
        if (!Directory.Exists(artFolder))
            return [];
        var files = Directory.GetFiles(artFolder, "*.xml");
        var folders = Directory.GetDirectories(artFolder).Where(folder => Path.GetFileName(folder) != "textures");
        var textures = Path.Combine(artFolder, "textures");
        return
        [
            .. files.Concat(folders).GroupBy(path => Path.GetFileNameWithoutExtension(path)!).OrderBy(group => group.Key, StringComparer.Ordinal)
                .SelectMany(group => Planned(group.Key, () => group.Key switch
                {
                    "styles" => Styles(group.First()),
                    "theme" => Machine(group.First()),
                    _ => [Atlas(artFolder, group.Key)],
                })),
            .. (Directory.Exists(textures) ? Files(textures) : []).SelectMany(file => Planned(file, () => [new TextureJob(Sprite.Read(file))])),
        ];
    }

    private static IEnumerable<Job> Planned(string name, Func<IEnumerable<Job>> plan)
    {
        try
        {
            return [.. plan()];
        }
        catch (ArtFault fault)
        {
            return [new BrokenJob(name, fault)];
        }
    }

    private static IEnumerable<Job> Styles(string file)
    {
        var source = Source.Load(file);
        return source.Children.Select(style => new StyleJob(TextStyle.Read(style), source.Number("scale", 2)));
    }

    /// <summary>The sheet of a machine, the one of its free spins, and the nearer layers of its background.</summary>
    private static IEnumerable<Job> Machine(string file)
    {
        var theme = Theme.Read(Source.Load(file));
        return
        [
            new SheetJob("texture/slots", theme),
            new SheetJob("texture/freeSlot", theme, new Tint(50)),
            .. theme.Layers.Skip(1).Select((layer, i) => new TextureJob(new Sprite($"near{i + 1}", Document.Write(1290, 810, layer())))),
        ];
    }

    /// <summary>An atlas may have a description, a folder of drawings, or both.</summary>
    private static AtlasJob Atlas(string artFolder, string name)
    {
        var (file, folder) = (Path.Combine(artFolder, name + ".xml"), Path.Combine(artFolder, name));
        var description = File.Exists(file) ? Source.Load(file) : null;
        return new AtlasJob(name, description?.Number("scale", AtlasJob.UsualScale) ?? AtlasJob.UsualScale,
            [.. description is null ? [] : AtlasFile.Read(description), .. Directory.Exists(folder) ? Files(folder).Select(Sprite.Read) : []]);
    }

    private static IEnumerable<string> Files(string folder) => Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal);
}
