using Game.Net;
using Game.Resources.ABFW;

namespace Game.Resources;

/// <summary>One module at a time, for a view that keeps it to itself.</summary>
[Unused("the views share one store of modules")]
public class ModuleResCompoment : ViewBase
{
    SingleABLoader? _LoadObj;

    static string Folder(string moduleName) => Path.Combine(DB.V_ResPath, moduleName);

    /// <summary>The module's folder holds the file of this address and nothing else.</summary>
    public bool CheckModuleResState(string moduleName, string downUrl) => Directory.Exists(Folder(moduleName))
        && Directory.GetFileSystemEntries(Folder(moduleName)) is [var only]
        && Path.GetFileName(only) == PhoneHelper.CalculateMD5Hash(downUrl) + ".ab";

    public void DownLoadModuleRes(string folder, string fileName, string downUrl, Action<int>? callBack) =>
        ModulesResManager.Instance.DownLoadModuleRes(folder, fileName, downUrl, callBack);

    /// <param name="callBack">Gets 1, or 0 when there is no such module or it is damaged.</param>
    public void LoadResPack(string moduleName, Action<int>? callBack)
    {
        if (_LoadObj?.ABName == moduleName)
        {
            callBack?.Invoke(1);
            return;
        }
        if (FindFile(moduleName) is not { } file)
        {
            callBack?.Invoke(0);
            return;
        }
        DisposeResPack();
        _LoadObj = new SingleABLoader(moduleName, failed => callBack?.Invoke(failed == "" ? 1 : 0), file, 0);
        StartRoutine(_LoadObj.LoadAssetBundle());
    }

    public void LoadModuleRes(string moduleName, Action<int>? callBack) => LoadResPack(moduleName, callBack);

    /// <summary>A downloaded module, or one that came with the game.</summary>
    static string? FindFile(string moduleName)
    {
        if (Directory.Exists(Folder(moduleName)))
            return Directory.EnumerateFiles(Folder(moduleName)).Order().FirstOrDefault();
        return Files.F_IsExitsFileInFile(moduleName) ? Path.Combine(DB.V_StreamPath, $"ms3/{moduleName}.ab") : null;
    }

    public Texture? F_GetTextureInResPack(string ResName) => _LoadObj?.Package?.Texture(ResName);

    public Clip? F_GetAudioClipInResPack(string ResName) => _LoadObj?.Package?.Clip(ResName);

    public string? F_GetStringInResPack(string ResName) => _LoadObj?.Package?.Text(ResName);

    public void DisposeResPack()
    {
        if (_LoadObj != null)
            DisposeResPackByName(_LoadObj.ABName);
    }

    /// <summary>There is only one, whatever the name.</summary>
    public void DisposeResPackByName(string moduleName)
    {
        _LoadObj?.DisposeALL();
        _LoadObj = null;
        FunctionUtil.Log($" 模块资源 【{moduleName}】 -> 卸载成功");
    }

    protected override void OnDestroy() => DisposeResPack();
}
