namespace Game.Resources;

/// <summary>The machines' packages and the files on disk.</summary>
public partial class ResHelper : ViewBase
{
    /// <summary>Downloads that wait.</summary>
    public Queue<PostQueueInfo2> ListQueue = [];

    /// <summary>Machine packages come over FTP.</summary>
    public bool m_IfFtp;

    /// <summary>Bytes of the FTP download: done, and in all.</summary>
    public long V_FinshFileSize, V_DownFileSize;

    /// <summary>The running HTTP download of a machine.</summary>
    public WebCall? downRes;

    public void F_CleanAllLoadResPack() { }

    /// <summary>Deletes a file below the data folder; false when there was none.</summary>
    public bool F_DeleteFile(string pathName)
    {
        string folder = Path.GetFullPath(m_ControlMgr.m_DBMgr.V_ResPath) + Path.DirectorySeparatorChar;
        string file = Path.GetFullPath(Path.Combine(folder, pathName));
        if (!file.StartsWith(folder, StringComparison.Ordinal) || !File.Exists(file))
            return false;
        File.Delete(file);
        return true;
    }
}
