namespace Game.Resources;

/// <summary>The package of the machine being entered or played.</summary>
public partial class ResHelper
{
    public Package? m_MachinePack;

    /// <param name="packName">Only for the log.</param>
    public string? F_GetStringInResPack(string packName, string ResName) =>
        Found(m_MachinePack?.Text(ResName), packName, "中没有找到配置文件：" + ResName);

    /// <param name="packName">Only for the log.</param>
    public Texture? F_GetTextureInResPack(string packName, string ResName, bool isCacha = true) =>
        Found(m_MachinePack?.Texture(ResName), packName, "中没有找到图片：" + ResName);

    /// <summary>A built-in template of the classic machines.</summary>
    public Template? LoadOldGamePre(string name) => Assets.Template("_OldGamePres/" + name);

    /// <param name="packName">Only for the log.</param>
    public Clip? F_GetAudioClipInResPack(string packName, string ResName, bool isCacha = true) =>
        Found(m_MachinePack?.Clip(ResName), packName, "中没有找到声效：" + ResName);

    static T? Found<T>(T? thing, string packName, string complaint) where T : class
    {
        if (thing is null)
            Log.Info("在资源包：" + packName + complaint);
        return thing;
    }

    /// <summary>Closes the package with everything taken from it.</summary>
    public void DisposeResPack()
    {
        if (m_MachinePack is null)
            return;
        Log.Info("卸载AB包");
        m_MachinePack.Close(keep: false);
        m_MachinePack = null;
    }
}
