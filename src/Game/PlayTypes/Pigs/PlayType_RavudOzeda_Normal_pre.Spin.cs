using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Pigs;

/// <summary>Here: what a spin brings on the floor that plays: pigs that fill their reel, coins for the meter, scatters for the counter.</summary>
public partial class PlayType_RavudOzeda_Normal_pre
{
    const int PigWild = 20, PaidWild = 29, FreeWild = 30, CoinLands = 5, CoinArrives = 6;
    const float CoinFlight = 0.25f, ScatterFlight = 0.35f, WildFlight = 0.35f, CoinInMeter = 0.36f;
    static readonly Vector3 s_onSymbol = new(50.3f, -54.2f, -50);

    public Template changeEftPre = null!, Eft_aiXinJiHuo = null!, coin = null!, scatter = null!;

    /// <summary>This spin's coins, by cell.</summary>
    readonly SortedDictionary<int, Node> _newIconMap = [];
    readonly List<Node> _changeSlots = [];
    bool hadAddIcon, playedJackActiveClip;

    static void ChangeReworodIconRate(SpinResultData result)
    {
        foreach ((int rate, List<int> slots) in result.Play<PlayType183Parse>()?.ratePosMap ?? [])
            RateSymbols.Put(result, rate, slots);
    }

    public override float StartResetExtendCallBackStart()
    {
        hadAddIcon = playedJackActiveClip = false;
        Clear([.. _newIconMap.Values]);
        _newIconMap.Clear();
        Clear(_changeSlots);
        UpdateRespinCollectInfo(checkShowState: true);
        return 0;
    }

    public override float ShowResultPre()
    {
        if (Result?.Play<PlayType182Parse>() is { } record)
            (respinCollectCount, respinCollectWin) = (record.collectCount, record.freespinCount);
        return 0;
    }

    public override void OneStopCallBack(int colIndex)
    {
        foreach ((int slot, SlotIcon icon) in slotView.Cells(colIndex)
            .Where(cell => Result?.Play<PlayType156Parse>()?.lockIndexLs?.Contains(cell.Slot) == true))
        {
            const float Seconds = 0.3f;
            hadAddIcon = true;
            Sound("IconAppearClip");
            EffectView.Instance!.customEftPrefab[CoinLands].CreateAt(icon.Node, s_onSymbol).Destroy(Seconds);
            After(Seconds, () => _newIconMap[slot] = coin.CreateAt(icon.Node, s_onSymbol));
        }
    }

    public override float AllStopCallBackExtendStart()
    {
        float seconds = AllStopCallBackExtendStart_ExpandWild();
        if (!hadAddIcon)
        {
            CollectRespinScatter();
            return seconds;
        }
        seconds += 0.4f;
        After(seconds, FlyAllIcons);
        After(seconds + CoinFlight, CollectRespinScatter);
        if (Ctrl.CheckJackPot())
            After(1.25f, () => Audio.AsTune(NewSlotCtrl.PlaySound("WinJackClip")));
        return seconds + (Respins.IsInRespin ? CoinFlight : 0) + (Ctrl.CheckJackPot() ? 2.5f : 0);
    }

    void FlyAllIcons()
    {
        foreach ((Node flying, Node place) in _newIconMap.Values.Zip(Floor(curActivePanelIndex).Icons.Children))
        {
            flying.SetParent(Node, keepPlace: true);
            flying.ScaleTo(new(CoinInMeter), CoinFlight);
            Fly(flying, place, -120, CoinFlight, () => Arrive(flying, place));
        }
    }

    void Fly(Node flying, Node target, float z, float seconds, Action arrived)
    {
        Sound("IconFlyClip");
        flying.Z = z;
        flying.MoveTo(target.PlaceIn(Node, z), seconds, end: () =>
        {
            Sound("IconFlyEndClip");
            arrived();
        });
    }

    void Arrive(Node flying, Node place)
    {
        if (Ctrl.CheckJackPot())
        {
            Eft_aiXinJiHuo.Create(flying);
            flying.Find("icon")?.SetActive(false);
            if (!playedJackActiveClip)
                NewSlotCtrl.PlaySound("jackpotActiveClip");
            playedJackActiveClip = true;
        }
        EffectView.Instance!.customEftPrefab[CoinArrives].CreateAt(Node, place.PlaceIn(Node, -40)).Destroy(1);
        place.SetActive(true);
        After(0.6f, () => place.SetActive(false));
    }

    void CollectRespinScatter()
    {
        foreach (int slot in Result?.Play<PlayType182Parse>()?.scatterIndexs ?? [])
        {
            Node flying = scatter.CreateAt(Node, slotView.CellPlace(slot, Node, 0));
            flying.ScaleTo(new(0.2f), ScatterFlight);
            Fly(flying, tips_label_collectMore.Node, -100, ScatterFlight, () =>
            {
                flying.Destroy();
                UpdateRespinCollectInfo(checkShowState: false);
            });
        }
    }

    float AllStopCallBackExtendStart_ExpandWild()
    {
        List<int> columns = Result?.expWildInfo?.needChangeCols ?? [];
        float seconds = columns.Select(Expand).DefaultIfEmpty().Max();
        int wild = FreeSpins.IsInFreespin ? FreeWild : PaidWild;
        After(seconds, () =>
        {
            Clear(_changeSlots);
            columns.ForEach(column => slotView.ChangeColSlotIcon(column, wild));
        });
        return seconds + 0.1f;
    }

    /// <summary>Step by step each pig sends a copy to the rows beside it; returns the seconds that takes.</summary>
    float Expand(int colIndex)
    {
        List<SlotIcon> icons = slotView.GetColSpinReslut(colIndex);
        bool[] hasPig = [.. icons.Select(icon => icon.GetIconIndex() == PigWild)];
        float seconds = 0;
        for (; hasPig.Contains(true) && hasPig.Contains(false); seconds += 2 * WildFlight)
        {
            bool[] before = [.. hasPig];
            foreach (int row in Enumerable.Range(0, icons.Count).Where(row => !before[row]))
                if (((int[])[row + 1, row - 1]).FirstOrDefault(other => before.ElementAtOrDefault(other), -1) is >= 0 and var from)
                {
                    hasPig[row] = true;
                    After(seconds, () => SendPig(icons[from], icons[row]));
                }
        }
        return seconds;
    }

    void SendPig(SlotIcon from, SlotIcon to)
    {
        if (from.CloneIcon($"{PigWild}", Node, -20)?.Node is not { } copy)
            return;
        _changeSlots.Add(copy);
        copy.MoveTo(to.Node.PlaceIn(Node, -20), WildFlight, end: () =>
        {
            changeEftPre.CreateAt(Node, copy.Position with { Z = -100 }, "changeEftPre").Destroy(1);
            Sound("ExpendClip");
            to.RefreshIcon($"{PigWild}");
        });
    }
}
