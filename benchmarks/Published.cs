using System.Runtime.InteropServices;

namespace Benchmarks;

/// <summary>A program as players get it: compiled ahead for this system, in a folder of its own.</summary>
sealed class Published : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory("published-").FullName;

    public Published(string project, string program)
    {
        Program = Path.Combine(m_folder, program);
        Processes.Run("dotnet", "publish", project, "-c", "Release", "-r", RuntimeInformation.RuntimeIdentifier, "--no-self-contained",
            "-o", m_folder, "-p:CreateHardLinksForPublishFilesIfPossible=true", "-p:CodeOnly=true", "-v", "q", "-nologo");
    }

    public string Program { get; }

    public void Dispose() => Directory.Delete(m_folder, recursive: true);
}
