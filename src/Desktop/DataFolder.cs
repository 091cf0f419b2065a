namespace Desktop;

/// <summary>Where the player's progress lies, for one game at a time. A script begins as a new player, and what it has done goes with it.</summary>
sealed class DataFolder : IDisposable
{
    readonly string m_folder;
    readonly bool m_passing;
    readonly FileStream m_lock;

    /// <exception cref="IOException">It can't be used; the message is for the player.</exception>
    public DataFolder(Options options)
    {
        m_passing = options.Script != null && options.Data == null;
        m_folder = m_passing ? Directory.CreateTempSubdirectory("coral-crown-").FullName
            : options.Data ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "coral-crown");
        try
        {
            Directory.CreateDirectory(Game);
            m_lock = new(Path.Combine(m_folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException(IsInUse(error) ? $"The game is already running with the folder {m_folder}."
                : $"The game can't keep your progress in the folder {m_folder}: {error.Message}", error);
        }
    }

    /// <summary>Another process holds the lock: Linux, macOS and Windows have a number of their own for it.</summary>
    static bool IsInUse(Exception error) => (error.HResult & 0xFFFF) is 11 or 35 or 32;

    public string Game => Path.Combine(m_folder, "game");
    public string Server => Path.Combine(m_folder, "server");
    public string Settings => Path.Combine(m_folder, "settings.txt");

    public void Dispose()
    {
        m_lock.Dispose();
        if (m_passing)
            Directory.Delete(m_folder, recursive: true);
    }
}
