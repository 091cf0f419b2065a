using Art.Sheets;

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
        foreach (var folder in Directory.GetDirectories(artFolder).Order(StringComparer.Ordinal))
        {
            var drawings = Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).Select(Sprite.Read).ToList();
            if (Path.GetFileName(folder) == "textures")
                jobs.AddRange(drawings.Select(drawing => new TextureJob(drawing)));
            else if (drawings.Count > 0)
                jobs.Add(new AtlasJob(Path.GetFileName(folder), AtlasJob.UsualScale, drawings));
        }
        return jobs;
    }
}
