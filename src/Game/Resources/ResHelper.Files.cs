namespace Game.Resources;

public partial class ResHelper
{
    /// <summary>Deletes the files directly in a folder; the folder and its subfolders stay.</summary>
    public void F_DelPathAllFile(string path)
    {
        if (!Directory.Exists(path))
            return;
        foreach (string file in Directory.GetFiles(path))
            File.Delete(file);
    }
}
