using System.Text;

namespace Engine;

/// <summary>Replaces a text file as a whole: after a crash at any moment the old or the new text is there.</summary>
public static class SafeFile
{
    const UnixFileMode Private = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>Writes the text; it is on the disk when this returns. Only the owner can read it.</summary>
    /// <param name="aside">Where that goes which has stood there: a file or a folder.</param>
    public static void Replace(string path, string text, string? aside = null)
    {
        string fresh = path + ".new";
        using (FileStream file = Create(fresh))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        if (aside != null && Path.Exists(path))
            Directory.Move(path, aside);
        Move(fresh, path);
    }

    /// <summary>Puts a new file into its place.</summary>
    public static void Move(string fresh, string path, bool overwrite = true) => PatientMove.Move(fresh, path, overwrite);

    /// <summary>A new file that only its owner can read.</summary>
    public static FileStream Create(string path)
    {
        File.Delete(path);      // it would keep its mode
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = Private;
        return new(path, options);
    }

    public static bool IsPrivate(string path) => OperatingSystem.IsWindows() || File.GetUnixFileMode(path) == Private;
}
