namespace Game.Resources;

/// <summary>The machines' packages, downloaded pictures and the files on disk.</summary>
public partial class ResHelper : ViewBase
{
    string DataFolder => DB.V_ResPath;

    protected override void OnStart()
    {
        safeUseDB();
        InitHasMissionResInfo();
    }

    protected override void OnFrame()
    {
        WatchDownload();
        WatchQueue();
    }

    /// <summary>
    /// The full path of a file below the data folder. Names come from the server too: one that leads elsewhere is refused.
    /// </summary>
    string? Locate(string path, string? folder = null)
    {
        string root = Path.GetFullPath(folder ?? DataFolder) + Path.DirectorySeparatorChar;
        string full = Path.GetFullPath(Path.Combine(root, path));
        if (path != "" && full.StartsWith(root, StringComparison.Ordinal))
            return full;
        if (path != "")
            Log.Error($"\"{path}\" lies outside the game's folder");
        return null;
    }

    public bool F_IsExitsFileInRes(string fileName) => File.Exists(Locate(fileName));

    /// <summary>A power cut leaves a file empty that has just been written: such a picture isn't here yet.</summary>
    public bool HasPicture(string fileName) => Locate(fileName) is { } file && new FileInfo(file) is { Exists: true, Length: > 0 };

    public bool F_IsExitsFileInStream(string fileName) => File.Exists(Locate(fileName, DB.V_StreamPath));

    /// <summary>False when the file is still there: another program may hold it.</summary>
    static bool Delete(string file)
    {
        try
        {
            File.Delete(file);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be deleted: {error.Message}");
            return false;
        }
    }

    /// <summary>Replaces a file as a whole, so that nobody ever reads half of it. False when the disk refuses.</summary>
    static bool Write(string file, byte[] bytes)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file + ".new", bytes);
            SafeFile.Move(file + ".new", file);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be written: {error.Message}");
            Delete(file + ".new");
            return false;
        }
    }
}
