using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.Pigs;

/// <summary>Three panels of reels, one above the other: respins climb from floor to floor, and the pig climbs with them.</summary>
public partial class PlayType_RavudOzeda_Normal_pre : ShowPlayType
{
    const int slotIndex_main = 1, slotIndex_sub0 = 2, None = -1;
    const float BurstSeconds = 1.5f;

    /// <summary>The jackpots stand on the roof.</summary>
    const float JackpotsHeight = 356;

    static readonly string[] s_panels = [NewSlotCtrl.MainSlot, "sub0", "sub1"];

    // for each floor, from the lowest up
    public List<Vector3> locations = [], pigPosMap = [], pigScaleMap = [], jackpotsScaleMap = [];
    public Vector3 showDiamon_toScale = new(0.85f, 0.8f, 1);
    public float y_tw_duration = 1.2f;
    public TallStage stage = null!;

    /// <summary>How much room the tower takes with so many floors and the jackpots on its roof.</summary>
    public List<Vector2> sizes = [];

    public Node Pig = null!, tipsObj = null!;
    public Label tips_label_collectMore = null!, tips_label_win = null!;
    public Template Eft_pigActive = null!;

    /// <summary>Floors are counted from 1.</summary>
    public int curActivePanelIndex = slotIndex_main, nextActivePanelIndex = slotIndex_main;

    List<NewSlotBaseView> m_panels = [];
    int respinCollectCount, respinCollectWin;

    static NewSlotCtrl Ctrl => NewSlotCtrl.Instance!;

    NewSlotBaseView Panel(int floor) => m_panels[floor - 1];
    PigFloor Floor(int floor) => Panel(floor).Node.GetInChildren<PigFloor>(hiddenToo: true)!;

    public override void FirstShowCallBack() => (slotView.Node.Position, slotView.Node.Scale) = (locations[0], showDiamon_toScale);

    public override float InitExtendStart()
    {
        IsInit = true;      // the upper floors have a set-up too, which is not to come back here
        m_panels = [slotView, .. s_panels[1..].Select(Build)];
        string symbols = Restore();
        UpdateRespinCollectInfo(checkShowState: true);
        SetPanelInitShow();
        InitPanelIcon(symbols);
        Model.SpinResultChangeAction = ChangeReworodIconRate;
        return 0;
    }

    NewSlotBaseView Build(string name)
    {
        NewSlotBaseView panel = Ctrl.CreateSubSlot(name)!;
        (panel.Node.Position, panel.Node.Scale, panel.ignorMainSlotFilter) = (locations[Array.IndexOf(s_panels, name)], showDiamon_toScale, true);
        panel.Init();
        panel.Node.SetActive(false);
        return panel;
    }

    /// <summary>Respins that were left go on a floor below their next one, so that the first spin climbs again; returns the panels' symbols.</summary>
    string Restore()
    {
        if (Machine is not { New_RespinLeftTime: > 0, new_Filed1: { } text })
            return "";
        string[] saved = text.Split('_');
        int? Number(int section) => int.TryParse(saved.ElementAtOrDefault(section), out int number) ? number : null;

        if (Number(2) is { } floor && floor <= m_panels.Count)
            (nextActivePanelIndex, curActivePanelIndex) = (floor, Math.Max(floor - 1, slotIndex_main));
        (respinCollectCount, respinCollectWin) = (Number(3) ?? 0, Number(4) ?? 0);
        return saved.ElementAtOrDefault(5) ?? "";
    }

    void SetPanelInitShow()
    {
        for (int floor = slotIndex_main; floor <= curActivePanelIndex; floor++)
            Ctrl.SwitchSlot(s_panels[floor - 1], false, true, true);
        (Pig.Position, Pig.Scale) = (pigPosMap[curActivePanelIndex - 1], pigScaleMap[curActivePanelIndex - 1]);
        FitStage(0);
        UpdateCollctView(0);
    }

    void FitStage(float seconds) => stage.Fit(sizes[curActivePanelIndex - 1].Y, seconds, sizes[curActivePanelIndex - 1].X);

    void InitPanelIcon(string symbols)
    {
        foreach ((NewSlotView panel, Fields saved) in m_panels.Cast<NewSlotView>().Zip(new Fields(symbols, '-', "new_Filed1").Each(',')))
            foreach ((int slot, int symbol) in saved.Ints().Index())
                panel.ChangeSlotIcon(slot, symbol == PigWild ? FreeWild : symbol);
    }

    /// <param name="seconds">How long the jackpots take to the roof.</param>
    void UpdateCollctView(float seconds)
    {
        for (int floor = slotIndex_main; floor <= m_panels.Count; floor++)
            Floor(floor).ShowMeter(floor == curActivePanelIndex);
        if (JackpotCtrl.Instance.OrNull()?.Node is not { } jackpots)
            return;
        jackpots.MoveTo(jackpots.Position with { Y = JackpotsHeight + locations[curActivePanelIndex - 1].Y }, seconds, Ease.Linear);
        jackpots.ScaleTo(jackpotsScaleMap[curActivePanelIndex - 1], seconds);
    }

    void UpdateRespinCollectInfo(bool checkShowState)
    {
        if (Respins.IsInRespin)
            (tips_label_collectMore.Text, tips_label_win.Text) = ($"{respinCollectCount}", $"{respinCollectWin}");
        if (checkShowState)
            tipsObj.SetActive(Respins.IsInRespin && !Respins.IsOutterRespin);
    }

    public override void ResetToFreespinPreViewCallBack() => tipsObj.SetActive(false);

    public override float StartPreCall()
    {
        if (nextActivePanelIndex != curActivePanelIndex + 1)
        {
            SwitchPanel(nextActivePanelIndex);
            return 0.1f;
        }
        Sound("PigTransitionClip");
        Eft_pigActive.CreateOnScreen(-350).Destroy(BurstSeconds);
        After(BurstSeconds, () => SwitchPanel(nextActivePanelIndex));
        return BurstSeconds;
    }

    void SwitchPanel(int floor)
    {
        int from = curActivePanelIndex;
        if (floor < slotIndex_main || floor > m_panels.Count || floor == from)
            return;
        Panel(from).SimpleStartReset();
        Ctrl.SwitchSlot(s_panels[floor - 1], false, true, true);
        curActivePanelIndex = floor;
        UpdateCollctView(y_tw_duration);

        Sound(floor > from ? "PanelUpClip" : "PanelDownClip");
        FitStage(y_tw_duration);
        Pig.MoveTo(pigPosMap[floor - 1], y_tw_duration);
        Pig.ScaleTo(pigScaleMap[floor - 1], y_tw_duration);
        for (int upper = Math.Min(floor, from) + 1; upper <= Math.Max(floor, from); upper++)
            Slide(upper, Math.Min(floor, from), comes: floor > from);
    }

    /// <summary>A floor comes up from behind a lower one, or sinks behind it.</summary>
    void Slide(int floor, int lower, bool comes)
    {
        Node panel = Panel(floor).Node, flash = Floor(lower).RavudOzeda_mianban;
        Vector3 up = locations[floor - 1], down = locations[lower - 1] with { Z = up.Z };
        panel.SetActive(true);
        flash.SetActive(true);
        panel.Position = comes ? down : up;
        panel.MoveTo(comes ? up : down, y_tw_duration, Ease.Linear, () =>
        {
            flash.SetActive(false);
            panel.SetActive(floor <= curActivePanelIndex);
        });
    }

    public override float StartResetExtendCallBackFinal()
    {
        if (Respins.IsOutterRespin)
            nextActivePanelIndex = None;
        return 0;
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (Result?.Play<PlayType182Parse>() is not { } record)
            return 0;
        int old = nextActivePanelIndex;
        nextActivePanelIndex = record.panelIndex;
        string sound = old == None && record.panelIndex == slotIndex_sub0 ? "PigTransitionClip-first"
            : old >= slotIndex_main && record.panelIndex == old + 1 ? "PigTransitionClip-later" : "";
        return Sound(sound)?.Clip?.Seconds ?? 0;
    }
}
