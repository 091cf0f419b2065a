using Art.Sheets;
using Art.Sources;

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
    /// <exception cref="ArtFault">A file is broken; the message names it.</exception>
    public static IReadOnlyList<Job> Plan(string artFolder, string packageName)
    {
        if (!Directory.Exists(artFolder))
            return [];

        var jobs = new List<Job>();
        var textures = Path.Combine(artFolder, "textures");
        if (Directory.Exists(textures))
            jobs.AddRange(Drawings(textures).Select(drawing => new TextureJob(drawing)));

        var names = Directory.GetFiles(artFolder, "*.xml").Concat(Directory.GetDirectories(artFolder))
            .Select(path => Path.GetFileNameWithoutExtension(path)).Where(name => name != "textures").Distinct().Order(StringComparer.Ordinal);
        jobs.AddRange(names.Select(name => Atlas(artFolder, name)));
        return jobs;
    }
    /// <summary>An atlas may have a description, a folder of drawings, or both.</summary>
    private static AtlasJob Atlas(string artFolder, string name)
    {
        var file = Path.Combine(artFolder, name + ".xml");
        var description = File.Exists(file) ? Source.Load(file) : null;
        var folder = Path.Combine(artFolder, name);
        return new AtlasJob(name, description?.Number("scale", AtlasJob.UsualScale) ?? AtlasJob.UsualScale,
            [.. description is null ? [] : AtlasFile.Read(description), .. Directory.Exists(folder) ? Drawings(folder) : []]);
    }

    private static IEnumerable<Sprite> Drawings(string folder) =>
        Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).Select(Sprite.Read);
}
