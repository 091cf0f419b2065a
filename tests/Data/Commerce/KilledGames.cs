namespace Tests.Data.Commerce;

/// <summary>A killed game for each step of a purchase. They play side by side, as each takes long to begin.</summary>
public sealed class KilledGames : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory("killed-games-").FullName;

    public KilledGames() =>
        Task.WaitAll(KilledGame.Steps.Select(step => Task.Run(() => KilledGame.Run(FolderOf(step), step))));

    /// <summary>The folder with what the killed game has left.</summary>
    public string FolderOf(string step) => Directory.CreateDirectory(Path.Combine(m_folder, step)).FullName;

    public void Dispose() => Directory.Delete(m_folder, recursive: true);
}
