using System.Diagnostics;
using Engine.Content;

namespace Desktop;

/// <summary>Where the game's content is: as people write it, and as packages made of that.</summary>
sealed record ContentFolder(string Written, string Built)
{
    /// <summary>Ends when all packages are there. The first time a game begins before its machines are made.</summary>
    public Task Building { get; private init; } = Task.CompletedTask;

    /// <summary>The packages can be made anew: their sources and tools are there, unlike beside a published game.</summary>
    public bool IsBuiltHere => Written != Built;

    /// <summary>
    /// Finds what a published game has beside it. Otherwise it looks for the sources around the program, and brings the packages up to
    /// date.
    /// </summary>
    /// <exception cref="IOException">There is none, it isn't whole, or it can't be built.</exception>
    public static ContentFolder Find()
    {
        string published = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(published))
            return Check(new(published, published));
        for (DirectoryInfo? folder = new(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "CoralCrown.slnx")))
                return Build(folder.FullName);
        throw new IOException($"The game's folder \"content\" is missing in {AppContext.BaseDirectory}. Please install the game again.");
    }

    static ContentFolder Check(ContentFolder folder)
    {
        string list = Path.Combine(folder.Built, "packages.txt");
        string? broken = !File.Exists(list) ? list
            : File.ReadLines(list).Select(package => Path.Combine(folder.Built, package)).FirstOrDefault(file => !Package.IsWhole(file));
        return broken is null ? folder : throw Broken(broken);
    }

    static IOException Broken(string file) => new($"{file} is missing or damaged. Please install the game again.");

    /// <summary>Reads the package that every scene needs from end to end, once the game has begun with it: the start mustn't wait for that.</summary>
    /// <exception cref="IOException">It is damaged.</exception>
    public async Task CheckBase()
    {
        await Task.Delay(TimeSpan.FromSeconds(3));
        string file = Path.Combine(Built, "base.ab");
        if (IsSound(file))
            return;
        if (IsBuiltHere)
            await Mend();
        throw IsBuiltHere && IsSound(file) ? new IOException($"{file} was damaged and has been made anew. Please start the game again.") : Broken(file);
    }

    static bool IsSound(string file)
    {
        Package? package = Package.Open(file);
        package?.Close(keep: false);
        return package != null;
    }

    /// <summary>Has all damaged packages made anew.</summary>
    public Task Mend() => StartBuild("check").WaitForExitAsync();

    static ContentFolder Build(string sources)
    {
        var folder = new ContentFolder(Path.Combine(sources, "content"), Path.Combine(sources, ".build", "content"));
        Process build = folder.StartBuild();
        build.PriorityClass = ProcessPriorityClass.BelowNormal;
        build.StandardOutput.ReadLine();        // comes when a game can begin
        return File.Exists(Path.Combine(folder.Built, "base.ab"))
            ? folder with { Building = build.WaitForExitAsync() } : throw new IOException("the game's content can't be built");
    }

    Process StartBuild(params string[] words)
    {
        // the tool was built along with this program, in the same configuration
        string sources = Path.GetDirectoryName(Written)!;
        string kind = Path.GetRelativePath(Path.Combine(sources, "src", "Desktop"), AppContext.BaseDirectory);
        string tool = Path.Combine(sources, "tools", "Content", kind, OperatingSystem.IsWindows() ? "Content.exe" : "Content");
        return Process.Start(new ProcessStartInfo(tool, [Written, Built, .. words])
        {
            WorkingDirectory = sources,
            RedirectStandardOutput = true,      // only what is wrong matters here
        })!;
    }
}
