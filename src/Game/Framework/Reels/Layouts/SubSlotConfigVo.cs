/*
 * Turns one configuration entry into the settings of a further reel panel, parsing its columns,
 * amount labels and play types on construction.
 */
namespace Game.Framework.Reels.Layouts;

/// <summary>A second reel panel of a machine.</summary>
public class SubSlotConfigVo
{
    public string name;
    /// <summary>
    /// Not read from the configuration: false until other code sets it.
    /// </summary>
    public bool isMainSlot;
    public PlayTypeView playType;
    public string type;

    /// <summary>The end of its template's name.</summary>
    public string play;

    public float playPreScale;
    public float y;

    /// <summary>Cells of its columns, joined by "_".</summary>
    public string slotPanleCfg;

    public ColunmsConfigVo colunmsConfig;
    public AddIconLabelCfgVo addIconLabelCfg;
    public TypeViewConfigVo? typeViewConfigVo;

    /// <summary>Templates of its play types.</summary>
    public List<string> playTypes = [];

    public SubSlotConfigVo(Reply subCfg)
    {
        name = subCfg.Text("name");
        playType = subCfg.Member<PlayTypeView>("viewcode");
        type = subCfg.Text("type");
        play = subCfg.Text("play");
        playPreScale = subCfg.Float("playPreScale");
        y = subCfg.Float("y");
        slotPanleCfg = subCfg.Text("lineCfgName");
        // Also sets haveSpecialCol on NewSlotModel.Instance when one of the columns is marked
        // "Special".
        colunmsConfig = new(subCfg["Colunms"]);
        addIconLabelCfg = new(subCfg["AddIconLabel"]);
        LoadPlayType(subCfg["PlayTypes"]);
    }

    /// <summary>
    /// Entries without a "prefab" are skipped. The names are appended, so loading the same entries
    /// twice would list them twice.
    /// </summary>
    public void LoadPlayType(Reply playTypesDefine) =>
        playTypes.AddRange(playTypesDefine.Children.Where(plugIn => plugIn.Has("prefab")).Select(plugIn => plugIn.Text("prefab")));
}
