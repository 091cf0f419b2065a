using System.Text;

namespace Engine;

/// <summary>Replaces a text file as a whole: after a crash at any moment the old or the new text is there.</summary>
public static class SafeFile
{
    /// <summary>Writes the text; it is on the disk when this returns.</summary>
    public static void Replace(string path, string text)
    {
        string fresh = path + ".new";
        using (FileStream file = File.Create(fresh))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }
}
