using System.Numerics;
using Game.Features;
using Game.Features.Respins;

namespace Game.Classic.Reels;

/// <summary>What machines put on the symbols of a result: labels, marks to collect, cylinders, counters.</summary>
public partial class Slots_RowPre
{
    public Template? WildCircle, ReSpinIconLable, VoziDidiCylinder, WildEffCylinder, MoveBar2CollectIcon, IconCollectAnim, IconAdnimWormAnim, ScattarExtra;

    /// <summary>The marks to collect, one for each kind of jackpot.</summary>
    public Template?[] WalletPointCollectIcon = [];

    /// <summary>The symbol that respins hold.</summary>
    const string RespinPrize = "20";

    /// <summary>Marks that go when the reel turns again.</summary>
    readonly List<Node> m_PosBonusObj = [];

    /// <summary>Marks that go when they are collected.</summary>
    readonly List<Node> m_PosCollectObj = [];

    /// <summary>The marks that lie on symbols of the strip.</summary>
    readonly Dictionary<Sprite, Node> CircleObjArr = [], ReSpinObjArr = [];

    Clip? m_AudioEffCylinder;

    /// <summary>A special scatter lands: the reel's stop has a second sound.</summary>
    bool isSpecailScatterStop;

    bool RespinRuns => m_myMission.RespinSpinNumNow > 0 || m_myMission.RespinBonus > 0;

    /// <summary>Features know a cell by different numbers, each counted with its own height of a reel.</summary>
    void MarkCell(int cell, Sprite icon, string symbol)
    {
        int of3 = 3 * m_RowNum + cell, of4 = 4 * m_RowNum + cell, own = m_IconSlotRow * m_RowNum + cell, inGrid = m_AddIndex + cell;

        isSpecailScatterStop |= symbol == "9" && m_myMission.name.Equals("zavudariroruvud3", StringComparison.OrdinalIgnoreCase);

        if (symbol == RespinPrize && Slots.V_ALLTopCollectName.Contains("ReSpinNew") && !m_myMission.RespinLockPosList.GetValueOrDefault(of3).Exists())
            AddRespinLabel(icon, of3);

        if (IsFirstOf(m_myMission.VoziDidiCollect.Split(','), of4, 4))
            Put(VoziDidiCylinder, icon, new(0, 0, 2), m_PosBonusObj);

        if (IsFirstOf(m_myMission.runRowEffArr, of3, 3))
        {
            Put(WildEffCylinder, icon, new(0, 0, 2), m_PosBonusObj);
            if (m_AudioEffCylinder != null)
                Audio.F_PlayNewAudioClip(m_AudioEffCylinder);
        }

        if (symbol == "13" && Slots.GoldSelectIcon.Contains(of3.ToString()))
            icon.SpriteName = $"{MachineFrames.GoldScatter}";

        ChangeWildIcon(icon);

        if (Slots.V_PositionCollsetPos.Remove(own))
            Put(IconCollectAnim, icon, new(0, 0, -1), m_PosCollectObj);

        if (Slots.CollectEff > 10 && Slots.TopCollectIconPos?.Contains(own.ToString()) == true)
            Put(MoveBar2CollectIcon, icon, new(0, 0, -1), m_PosCollectObj);

        if (Slots.V_OneJackPotName == "OneJackPot" && Slots.V_OneJackPotPos.ContainsKey(own)
            && Put(WalletPointCollectIcon.ElementAtOrDefault(Slots.V_OneJackPotType), icon, new(0, 0, -1), m_PosCollectObj) is { } coin)
            coin.Scale = new(0.5f);

        if (symbol == "18" && Slots.V_PositionBonus is not ("" or "2") && Slots.V_PositionBonusPos.Contains(own)
            && Put(IconAdnimWormAnim, icon, new(0, -37, -10), m_PosBonusObj)?.GetInChildren<Label>() is { } amount)
            amount.Text = "$" + FunctionUtil.Exact(Slots.V_PositionBonusBonusOne);

        if (symbol == "13" && Slots.V_ScattarExtra != "" && Slots.V_ScattarExtraPos.Contains(inGrid.ToString())
            && Put(ScattarExtra, icon, new(-56, -20, -21), m_PosBonusObj)?.Get<ScattarExtra_pre>() is { } extra)
            extra.InitScatarExtra(Slots.V_ScattarExtra, Slots.V_ScattarExtraNum.GetValueOrDefault(inGrid.ToString(), ""));
    }

    /// <summary>Whether the cell is the first one of a listed reel, at so many cells each.</summary>
    static bool IsFirstOf(string[]? reels, int cell, int height) => cell % height == 0 && reels?.Contains((cell / height).ToString()) == true;

    /// <summary>Hangs something on a symbol, which moves with the strip.</summary>
    Node? Put(Template? template, Sprite icon, Vector3 offset, List<Node> marks)
    {
        if (template?.Create(Node) is not { } mark)
            return null;
        mark.Position = icon.Node.Position + offset;
        marks.Add(mark);
        return mark;
    }

    public void ClearPositionLab()
    {
        m_PosBonusObj.ForEach(mark => mark.Destroy());
        m_PosBonusObj.Clear();
    }

    void FollowWilds()
    {
        if (Slots.CircleAnim != 1 || Slots.V_SlotPanel != EM_SlotPanelType.ThreeToFive)
            return;
        foreach (Sprite icon in m_ImgObj)
        {
            if (icon.SpriteName != Wild)
            {
                if (CircleObjArr.Remove(icon, out Node? old))
                    old.Destroy();
                continue;
            }
            if (!CircleObjArr.ContainsKey(icon) && WildCircle?.Create(Node) is { } made)
                CircleObjArr[icon] = made;
            if (CircleObjArr.TryGetValue(icon, out Node? circle))
                circle.Position = new(0, icon.Node.Y, -1);
        }
    }

    /// <param name="takeAway">The reel no longer looks after it.</param>
    public Node? FindCircle(int cell, bool takeAway)
    {
        if (Find(cell) is not { } icon || !CircleObjArr.TryGetValue(icon, out Node? circle))
            return null;
        if (takeAway)
            CircleObjArr.Remove(icon);
        return circle;
    }

    /// <summary>Respins of an earlier visit go on: what they hold is there from the start.</summary>
    void ShowHeldPrizes()
    {
        if (!RespinRuns || !Slots.V_ALLTopCollectName.Contains("ReSpinNew"))
            return;
        foreach (string info in m_myMission.RespinNewInfo ?? [])
            if (int.TryParse(info.Split('-')[0], out int of3) && of3 / 3 == m_RowNum && Find(of3 % 3) is { } icon)
            {
                icon.SpriteName = RespinPrize;
                AddRespinLabel(icon, of3);
            }
    }

    /// <summary>They hang in the reel's frame, as they outlive the spin, and follow their symbols.</summary>
    void AddRespinLabel(Sprite icon, int cell)
    {
        if (ReSpinIconLable?.Create(Node.Parent) is not { } label)
            return;
        label.Name = "Lable" + icon.Node.Name;
        label.Position = new(2000, 2000, 0);
        if (ReSpinObjArr.Remove(icon, out Node? old))
            old.Destroy();
        ReSpinObjArr[icon] = label;
        m_myMission.StopIconLableDic[cell] = label.Name;
        ChangeIconLable();
    }

    /// <summary>Writes on the labels what the server says of their cells, as cell-type-value.</summary>
    void ChangeIconLable()
    {
        foreach (string info in m_myMission.RespinNewInfo ?? [])
        {
            if (info.Split('-') is not [var number, var type, var value] || !int.TryParse(number, out int cell)
                || !m_myMission.StopIconLableDic.TryGetValue(cell, out string? name) || World.Find(name) is not { } label)
                continue;
            if (RespinRuns)
                m_myMission.RespinLockPosList[cell] = label;
            label.Get<ReSpinIconLable_pre>()?.SetIconLable(type, value);
            m_myMission.StopIconLableDic.Remove(cell);
        }
    }

    void FollowLabels()
    {
        foreach ((Sprite icon, Node label) in ReSpinObjArr)
            if (label.Exists())
                label.WorldPosition = icon.Node.WorldPosition + new Vector3(0, 0, -10);
    }

    /// <summary>Hands the labels over to the line panel, where they stay while the reels turn.</summary>
    public void ReMoveReSpinObjArr()
    {
        foreach (Node label in ReSpinObjArr.Values.Where(label => label.Exists()))
        {
            label.Name = "OK";
            label.SetParent(World.Find("LinePanel"), keepPlace: true);
        }
        ReSpinObjArr.Clear();
    }

    public void DestoryReSpinObjArr()
    {
        foreach (Node label in ReSpinObjArr.Values)
            label.Destroy();
        ReSpinObjArr.Clear();
    }
}
