namespace Game.Resources;

/// <summary>The machines' packages and the files on disk.</summary>
public partial class ResHelper : ViewBase
{
    Package? m_package;

    /// <summary>Downloads that wait.</summary>
    public Queue<PostQueueInfo2> ListQueue = [];

    /// <summary>Machine packages come over FTP.</summary>
    public bool m_IfFtp;

    /// <summary>Bytes of the FTP download: done, and in all.</summary>
    public long V_FinshFileSize, V_DownFileSize;

    /// <summary>Closes the machine's package with everything taken from it.</summary>
    public void DisposeResPack()
    {
        if (m_package is null)
            return;
        Log.Info("卸载AB包");
        m_package.Close(keep: false);
        m_package = null;
    }

    public void F_CleanAllLoadResPack() { }

    /// <param name="packName">Only for the log: what counts is the package that is open.</param>
    public string? F_GetStringInResPack(string packName, string ResName) =>
        Found(m_package?.Text(ResName), $"在资源包：{packName}中没有找到配置文件：{ResName}");

    public Texture? F_GetTextureInResPack(string packName, string ResName, bool isCacha = true) =>
        Found(m_package?.Texture(ResName), $"在资源包：{packName}中没有找到图片：{ResName}");

    public Clip? F_GetAudioClipInResPack(string packName, string ResName, bool isCacha = true) =>
        Found(m_package?.Clip(ResName), $"在资源包：{packName}中没有找到声效：{ResName}");

    static T? Found<T>(T? thing, string complaint) where T : class
    {
        if (thing is null)
            Log.Info(complaint);
        return thing;
    }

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
