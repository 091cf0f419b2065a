using System.Diagnostics;

namespace Desktop;

/// <summary>The game's content as people write it, and what the content build makes of that.</summary>
sealed record ContentFolder(string Written, string Built)
{
    /// <summary>Looks among the sources around the program and brings the built content up to date.</summary>
    /// <exception cref="IOException">There is none, or it can't be built.</exception>
    public static ContentFolder Find()
    {
        for (DirectoryInfo? folder = new(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "CoralCrown.slnx")))
                return Build(folder.FullName);
        throw new IOException($"{AppContext.BaseDirectory} isn't within the game's sources");
    }

    static ContentFolder Build(string sources)
    {
        var folder = new ContentFolder(Path.Combine(sources, "content"), Path.Combine(sources, ".build", "content"));
        // the tool was built along with this program, in the same configuration
        string kind = Path.GetRelativePath(Path.Combine(sources, "src", "Desktop"), AppContext.BaseDirectory);
        string tool = Path.Combine(sources, "tools", "Content", kind, OperatingSystem.IsWindows() ? "Content.exe" : "Content");
        using Process build = Process.Start(new ProcessStartInfo(tool, [folder.Written, folder.Built])
        {
            WorkingDirectory = sources,
            RedirectStandardOutput = true,      // only what is wrong matters here
        })!;
        build.StandardOutput.ReadToEnd();
        build.WaitForExit();
        return File.Exists(Path.Combine(folder.Built, "base.ab")) ? folder : throw new IOException("the game's content can't be built");
    }
}
