using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Engine;

/// <summary>Here: the machine's configuration.</summary>
public partial class NewSlotModel
{
    const string DefaultLabel = "SlotFrameworkProject/Compoments/Labels/LabelWrap_1";

    public PlayTypeView playType;

    /// <summary>The end of the main template's name.</summary>
    public string playName = "";

    /// <summary>Cells of the columns joined by "_"; also names the table of pay lines.</summary>
    public string lineCfgName = "";

    public TypeViewConfigVo typeViewConfigVo = new(default);

    /// <summary>Templates of the play types of the main reels.</summary>
    public readonly List<string> playTypes = [];

    public readonly Dictionary<string, SubSlotConfigVo> subSlotConfigVoMap = [];

    /// <summary>After free spins and respins the reels show again what had won them.</summary>
    public bool returnFreespinPreView;

    /// <summary>Frames a second of the symbols' animations.</summary>
    public int IconAnimRate = 16;

    public bool needHideWinIcon = true;
    public bool haveSpecialCol;
    public bool loadCfgSuccess;

    ColunmsConfigVo? mainSlotColunmsConfig;
    AddIconLabelCfgVo? mainAddIconLabelCfg, addIconLabelCfg;
    string mainSlotPanleCfg = "";

    /// <summary>Reads a machine's "SlotsSet".</summary>
    public void InitCfg(string text)
    {
        GameRunManager.Instance.Init();
        Reply root = Reply.Parse(text, "SlotsSet");
        Reply cfg = root["SlotFramework"];

        playType = cfg.Member<PlayTypeView>("viewcode");
        playName = cfg.Text("play");
        needRamdomEmpty = cfg.Switch("needRamdomEmpty");
        mainSlotColunmsConfig = colunmsConfig = new(cfg["Colunms"]);
        lineCfgName = mainSlotPanleCfg = curSlotPanleCfg = cfg.Text("lineCfgName");
        lineConfigInfo = new(lineCfgName);
        UpdateColIndexMap();
        mainAddIconLabelCfg = addIconLabelCfg = new(cfg["AddIconLabel"]);
        typeViewConfigVo = new(cfg["CodeEftDefine"]);
        foreach (Reply plugIn in cfg["PlayTypes"].Children)
            LoadPlayType(plugIn);
        returnFreespinPreView = cfg["Freespin"].Switch("returnPreView");
        cfg["InitOffRandomRange"].Split("value").Ints().ForEach(AddOffRandomRange);
        IconAnimRate = cfg["IconAnin"].Int("rate", 16);
        cfg["NeedPlayAppearAminIcon"].Split("icons").Ints().ForEach(GameRunManager.Instance.AddAppearIcons);
        LoadStyleInfo(cfg["Style"]);
        foreach (Reply slot in root.All("SubSlots/Slot"))
        {
            var sub = new SubSlotConfigVo(slot);
            subSlotConfigVoMap[sub.name] = sub;
        }
        if (cfg.Split("SpecialIconRange") is { Any: true } range)
            (specialIconMin, specialIconMax) = (range.Int(0), range.Int(1) + 1);
        loadCfgSuccess = true;
    }

    void LoadPlayType(Reply plugIn)
    {
        if (plugIn.Has("prefab"))
            playTypes.Add(plugIn.Text("prefab"));
        if (plugIn.Text("name") != "PlayType_zadiziriroror_spinlong")
            return;
        ramdomReplaceMap = [];
        foreach (Fields entry in plugIn.Split("iconChange", ';').Each(':'))
            ramdomReplaceMap[entry.Int(0)] = [.. entry.Split(1).Ints().OrderDescending()];
    }

    static void LoadStyleInfo(Reply style)
    {
        Style.LabelPrefabPath = style.Text("LabelPrefabPath", DefaultLabel);
        Style.SlotIconLabelScale = new(style.Float("LabelScale", Style.DefaultScale));
        Style.UseNormalColorFilter = style.Switch("UseNormalColorFilter");
    }

    public SubSlotConfigVo? GetSubSlotConfigByName(string slotName) => subSlotConfigVoMap.GetValueOrDefault(slotName);

    /// <summary>Makes the main reels ("main") or another panel the current one.</summary>
    public void SwitchSlotCfg(string slotName)
    {
        if (slotName == NewSlotCtrl.MainSlot)
            (colunmsConfig, addIconLabelCfg, curSlotPanleCfg) = (mainSlotColunmsConfig, mainAddIconLabelCfg, mainSlotPanleCfg);
        else if (GetSubSlotConfigByName(slotName) is { } sub)
            (colunmsConfig, addIconLabelCfg, curSlotPanleCfg) = (sub.colunmsConfig, sub.addIconLabelCfg, sub.slotPanleCfg);
        UpdateColIndexMap();
    }
}
