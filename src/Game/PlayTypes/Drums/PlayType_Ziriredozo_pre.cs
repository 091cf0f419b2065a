using System.Numerics;
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Drums;

/// <summary>Drums: a blue one throws wilds, a red one opens the reels to more rows for a respin, and free spins collect for the Grand.</summary>
public class PlayType_Ziriredozo_pre : ShowPlayType
{
    const int UsualRows = 3, RedDrum = 19;
    const float FallSeconds = 0.6f, DrumSeconds = 5;
    static readonly List<int> s_factorSymbols = [30, 31, 32];

    public Template eft_Icon_19 = null!, pfb_jiabeiEft = null!, eft_ChangeWild = null!, icon_pre = null!;
    public Node go_jiabeiEftParent = null!, AddLockLayer = null!, amin_gu_red = null!;
    public JackpotLock go_jackLock = null!;
    public StateAnimation amin_title = null!;
    public DrumCollectPanel go_freespinInfo = null!;
    public DrumTower tower = null!;

    /// <summary>The bet on a line from which the Grand can be won.</summary>
    public float grandUnLockBet;
    public float panelChangeDuration = 1.2f, zDepth_lock = -90, y_offset = 2.5f;

    readonly Dictionary<int, Node> _lockMap = [];
    readonly List<Node> _go_JiabeiEftLs = [];
    PlayType210Parse? _playType210Parse;
    PlayType211Parse? _playType211Parse;
    AudioSourceItem? _speedupAs;
    int _curShowLine = UsualRows, _initCollectMore;
    bool _hadFallDown;

    public override void FirstShowCallBack() => (slotView.Node.Position, slotView.Node.Scale) = (new(0, 16.3f, -10), Vector3.One);

    public override float InitExtendStart()
    {
        if (Machine.new_Filed2 is { Length: > 0 } collected)
            (_playType210Parse = new()).ParsePLData(collected);
        if (Machine.new_Filed1 is { Length: > 0 } respin)
            (_playType211Parse = new()).ParsePLData(respin);
        _initCollectMore = _playType210Parse?.initCollectMore ?? 0;
        _curShowLine = Math.Max(UsualRows, _playType211Parse?.showLine ?? 0);
        tower.Open(slotView, _curShowLine, 0);
        ChangeViewByBet();

        UpdateFreespin();
        go_freespinInfo.ShowSpin(NewSlotCtrl.FreeSpinCurTime + 1);
        go_freespinInfo.Node.SetActive(FreeSpins.IsInFreespin || FreeSpins.IsOuterFreespin || FreeSpins.IsEnterFreespin);
        Respins.showTriggerView = false;
        return 0;
    }

    protected override void ChangeViewByBet() => go_jackLock.ShowFor(grandUnLockBet);

    protected override void OnDisable() => FunctionUtil.StopAndReleaseAudioSource(ref _speedupAs);

    public override float StartPreCall() => Respins.IsOutterRespin ? 0.8f * OnOuterRespin() : 0;

    public override float StartResetExtendCallBackStart()
    {
        if (FreeSpins.IsEnterFreespin)
        {
            go_freespinInfo.Show(0, 0, _initCollectMore);
            go_freespinInfo.ShowSpin(1);
            go_freespinInfo.Node.SetActive(true);
        }
        else if (FreeSpins.IsInFreespin)
            go_freespinInfo.ShowSpin(NewSlotCtrl.FreeSpinCurTime + 1);

        bool isRespin = Respins.IsInRespin && !Respins.IsOutterRespin;
        foreach (SlotColumn column in slotView.slotColumns)
            column.CustomRollStartCall = isRespin ? () => column.SpeedUp(3) : null;
        if (isRespin)
        {
            SceneMusic.Pause();
            _speedupAs = MachineArt.Play("RespinSpeedUp", loop: true);
        }
        _hadFallDown = false;
        return base.StartResetExtendCallBackStart();
    }

    public override float ShowResultPre()
    {
        if (Result is { } result)
            (_playType210Parse, _playType211Parse) = (result.Play<PlayType210Parse>(), result.Play<PlayType211Parse>());
        return 0;
    }

    List<int> WildsOf(int colIndex) => Result is null ? [] : _playType211Parse?.colWildMap?.GetValueOrDefault(colIndex) ?? [];

    public override void OnePreStopCallBack(int colIndex) => WildsOf(colIndex).ForEach(slot => StartRoutine(FallDown(slot)));

    IEnumerator<Wait> FallDown(int slot)
    {
        _hadFallDown = true;
        Vector3 cell = slotView.CellPlace(slot, Node, -500);
        Node fireball = eft_ChangeWild.CreateAt(Node, new(0, cell.Y + 450, cell.Z), "eft_" + slot);
        fireball.MoveTo(cell, FallSeconds, Ease.InQuad);
        Sound("BlueDrumFly");
        yield return Wait.Seconds(FallSeconds);
        Sound("BlueDrumFlyComplete");
        fireball.Find("eff_huoqiu_bz")?.SetActive(true);
        fireball.Find("eff_huoqiu_path")?.SetActive(false);
        fireball.Destroy(1.2f);
    }

    public override void OneStopCallBack(int colIndex)
    {
        WildsOf(colIndex).ForEach(slot => slotView.ChangeSlotIcon(slot, NewSlotConst.IconType_11_Wild));
        foreach (SlotIcon drum in slotView.GetColSpinReslut(colIndex).Where(icon => icon.GetIconIndex() == RedDrum))
        {
            go_IconApearEftLs.Add(eft_Icon_19, drum, -30);
            Sound("RedDrumApear");
        }
    }

    public override float AllStopCallBackExtendStart()
    {
        UpdateFreespin();
        FunctionUtil.StopAndReleaseAudioSource(ref _speedupAs);
        return _hadFallDown ? 2.2f : 0;
    }

    void UpdateFreespin()
    {
        if (FreeSpins.IsInFreespin && _playType210Parse is { } drums)
            go_freespinInfo.Show(drums.collectCount, drums.curTotalCollectCount, drums.moreNeedCollect);
    }

    public override float AllStopCallBackExtendFinal()
    {
        if (FreeSpins.IsOuterFreespin)
            go_freespinInfo.Node.SetActive(false);
        return 0;
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (!Respins.IsEnterRespin || _playType211Parse is not { } respin)
            return 0;
        StartRoutine(OnEnterRespin(respin));
        return DrumSeconds + panelChangeDuration;
    }

    IEnumerator<Wait> OnEnterRespin(PlayType211Parse respin)
    {
        const float TitleAt = 1.2f;
        slotView.defaultColStopInternal = 2.3f;
        foreach (int slot in (respin.lockPos ?? []).Where(slot => !_lockMap.ContainsKey(slot)))
            _lockMap[slot] = icon_pre.CreateAt(AddLockLayer, slotView.CellPlace(slot, AddLockLayer, zDepth_lock) - new Vector3(0, y_offset, 0),
                "lockIcon_" + slot);
        amin_gu_red.SetActive(true);
        Sound("RedDrumHit");

        yield return Wait.Seconds(TitleAt);
        amin_title.Play("effects_pbLogo_light_2");
        List<int> columns = [.. (respin.randomColLs ?? []).Where(column => column >= 0 && column < slotView.slotColumns.Count)];
        columns.ForEach(CheckColPreReslut);

        yield return Wait.Seconds(DrumSeconds - TitleAt);
        amin_title.Play("effects_pbLogo_light_1");
        amin_gu_red.SetActive(false);
        ShowPanel(respin.showLine);

        yield return Wait.Seconds(panelChangeDuration);
        foreach (int column in columns)
            _go_JiabeiEftLs.Add(tower.Light(pfb_jiabeiEft.Create(go_jiabeiEftParent), slotView.slotColumns[column]));
    }

    /// <summary>What the opening reels are about to show of a column that multiplies.</summary>
    void CheckColPreReslut(int colIndex)
    {
        SetFillers(colIndex, s_factorSymbols);
        foreach (SlotIcon hidden in slotView.GetColSpinReslut(colIndex).Skip(_curShowLine))
            hidden.RefreshIcon(Model.GetIcon(colIndex).ToString());
    }

    void ShowPanel(int rows) => tower.Open(slotView, _curShowLine = rows, panelChangeDuration);

    float OnOuterRespin()
    {
        slotView.defaultColStopInternal = 0.5f;
        Model.CleanColRamdomIcon();
        Clear([.. _lockMap.Values]);
        _lockMap.Clear();
        Clear(_go_JiabeiEftLs);
        ShowPanel(UsualRows);
        return panelChangeDuration;
    }
}
