namespace Game.Resources;

/// <summary>Pictures and sounds of the timed events, downloaded while one runs.</summary>
public partial class ModulesResManager : Singleton<ModulesResManager>
{
    /// <summary>Download address of each module that the server has announced.</summary>
    public Dictionary<string, string> BrisuDownloadDir = [];

    public void Init() { }

    public void BrisuDownloadDirAdd(string key, string value) => BrisuDownloadDir[key] = value;

    /// <summary>An event with a scene of its own has a second module beside the first.</summary>
    public void AddWithScene(string key, string address)
    {
        string name = address.Replace(".ab", "");
        BrisuDownloadDirAdd(key, name + ".ab");
        BrisuDownloadDirAdd(key + "_scence", name + "_scence.ab");
    }
}
