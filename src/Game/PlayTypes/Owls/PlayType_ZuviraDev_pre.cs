using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Owls;

/// <summary>Coins land, in frames if the player is lucky, and turn over to show their amount or the owl, which brings the wheel of jackpots.</summary>
public class PlayType_ZuviraDev_pre : ShowPlayType
{
    const int Star = 18, OwlCoin = 19, Coin = 20, OwlsWay = 2;
    const float ShowerSeconds = 2.5f, TurnSeconds = 5;
    static readonly List<int> s_fillers = [17, Star, Coin];

    public Template eft_PreLock = null!, eft_Icon_19 = null!, eft_Icon_20 = null!;

    /// <summary>The show of the other symbols that have one when they land.</summary>
    public Template eft_Icon_17 = null!;
    public Node tf_EftLayer = null!, _eft_Jinbi = null!;
    public OwlWheel wheel = null!;

    /// <summary>The locks of the jackpots, from the Mini to the Grand.</summary>
    public List<JackpotLock> locks = [];
    public TweenScale _retriggerObj = null!;
    public Label _retriggerTime = null!;

    // by cell
    readonly Dictionary<int, Node> go_PreLockMap = [], go_RewordMap = [];
    PlayType215Parse? _playType215Parse;

    /// <summary>For each jackpot the bet on a line from which it can be won.</summary>
    List<long> _unLockBetLs = [];

    public override float InitExtendStart()
    {
        if (Machine.new_Filed1 is { Length: > 0 } saved)
            (_playType215Parse = new()).ParsePLData(saved);
        _unLockBetLs = _playType215Parse?.unLockBetLs ?? [];
        if (NewSlotCtrl.IsInFreeSpin)
            SetFreespinRandomIcons();
        ChangeViewByBet();
        return 0;
    }

    protected override void ChangeViewByBet()
    {
        foreach ((int tier, JackpotLock cover) in locks.Index())
            cover.ShowFor(_unLockBetLs.ElementAtOrDefault(tier));
    }

    /// <summary>Free spins have won more of themselves.</summary>
    public void PlayRetrigger()
    {
        _retriggerTime.Text = Slots.V_NewFreeSpin.ToString();
        _retriggerObj.PlayForward();
        After(2.5f, _retriggerObj.PlayReverse);
    }

    public override float StartResetExtendCallBackStart()
    {
        Clear([.. go_PreLockMap.Values]);
        go_PreLockMap.Clear();
        go_RewordMap.Clear();
        return base.StartResetExtendCallBackStart();
    }

    public override float ShowResultPre()
    {
        _playType215Parse = Result?.Play<PlayType215Parse>();
        foreach (int slot in (_playType215Parse?.markPosLs ?? []).Distinct().Where(slot => Model.FindIconColIndex(slot) != null))
            go_PreLockMap[slot] = eft_PreLock.CreateAt(tf_EftLayer, slotView.CellPlace(slot, tf_EftLayer, 0));
        return 0;
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        foreach ((int slot, SlotIcon icon) in slotView.Cells(colIndex))
            if (FreeSpins.IsInFreespin && icon.GetIconIndex() == Star && go_PreLockMap.TryGetValue(slot, out Node? frame))
            {
                frame.Find("suofang/icon_lankuang_mask")?.SetActive(false);
                frame.Z = -20;
            }
    }

    public override void OneStopCallBack(int colIndex)
    {
        foreach ((int slot, SlotIcon icon) in slotView.Cells(colIndex))
            if (icon.GetIconIndex() is OwlCoin or Coin)
            {
                go_RewordMap[slot] = go_IconApearEftLs.Add(icon.GetIconIndex() == Coin ? eft_Icon_20 : eft_Icon_19, icon, -20);
                if (go_PreLockMap.ContainsKey(slot))
                    Sound("GoldenJumpInBlue");
            }
            else if (icon.GetIconIndex() is 9 or NewSlotConst.IconType_13_Scatter or 17)
                go_IconApearEftLs.Add(eft_Icon_17, icon, 1);
    }

    public override float AllStopCallBackExtendStart()
    {
        if (_playType215Parse is not { } record)
            return 0;
        if (record.rewordMap != null)
        {
            _eft_Jinbi.SetActive(true);
            After(ShowerSeconds, () => Check20IconReword(record.rewordMap));
        }
        return wheel.CheckAndPlayWheel(record, record.rewordMap is null ? 0 : TurnSeconds);
    }

    void Check20IconReword(Dictionary<int, long> prizes)
    {
        _eft_Jinbi.SetActive(false);
        foreach ((int slot, long coins) in prizes)
        {
            if (coins == -1 || !go_RewordMap.TryGetValue(slot, out Node? coin) || slotView.GetIconByIndex(slot) is not { } icon)
                continue;
            if (coins == 0)
            {
                coin.Destroy();
                coin = go_IconApearEftLs.Add(eft_Icon_19, icon, coin.Z);
            }
            else
                coin.GetInChildren<Label>(hiddenToo: true)?.Text = FunctionUtil.MomeyConvert2(coins);
            coin.Get<StateAnimation>()?.Play("icon_20_Anim_2");
            icon.HideIcon(autoRestWhenNextSpin: true);
            Sound("GoldenTurn");
        }
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (FreeSpins.IsEnterFreespin)
            SetFreespinRandomIcons();
        if (FreeSpins.IsOuterFreespin)
            Model.CleanColRamdomIcon();
        return 0;
    }

    void SetFreespinRandomIcons()
    {
        for (int column = 0; _playType215Parse is { triggerSpinType: OwlsWay } && column < slotView.slotColumns.Count; column++)
            SetFillers(column, s_fillers);
    }
}
