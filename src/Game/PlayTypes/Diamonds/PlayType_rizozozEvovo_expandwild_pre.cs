using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.PlayTypes.Diamonds;

/// <summary>A symbol that turns wild, and sends copies of itself up and down until its whole reel is wild.</summary>
public class PlayType_rizozozEvovo_expandwild_pre : ReelPlayType
{
    const int Spreader = 14, Wild = NewSlotConst.IconType_11_Wild;
    const float HopTime = 0.6f, StepTime = 0.95f;

    /// <summary>The light where a copy lands.</summary>
    public Template? changeEftPre;

    readonly List<Node> _changeSlots = [];

    public override float StartResetExtendCallBackStart()
    {
        Clear(_changeSlots);
        return 0;
    }

    public override float AllStopCallBackExtendStart()
    {
        List<int> reels = Result?.expWildInfo?.needChangeCols ?? [];
        float longest = reels.Select(Spread).DefaultIfEmpty().Max();
        After(longest, () =>
        {
            Clear(_changeSlots);
            reels.ForEach(reel => slotView.ChangeColSlotIcon(reel, Wild));
        });
        return longest + 0.1f;
    }

    /// <summary>By the rows that hold the symbol: each hop with its step, the row it leaves and the row it reaches.</summary>
    static (int Step, int From, int To)[] Plan(bool[] holds) => holds switch
    {
        [true, false, false] => [(0, 0, 1), (1, 1, 2)],
        [false, true, false] => [(0, 1, 0), (0, 1, 2)],
        [false, false, true] => [(0, 2, 1), (1, 1, 0)],
        [true, true, false] => [(0, 1, 2)],
        [false, true, true] => [(0, 1, 0)],
        [true, false, true] => [(0, 2, 1)],
        _ => [],
    };

    /// <summary>Returns the seconds that it takes.</summary>
    float Spread(int reel)
    {
        List<SlotIcon> icons = slotView.GetColSpinReslut(reel);
        (int Step, int From, int To)[] hops = Plan([.. icons.Select(icon => icon.GetIconIndex() == Spreader)]);
        icons.FindAll(icon => icon.GetIconIndex() == Spreader).ForEach(icon => icon.RefreshIcon(Wild.ToString()));
        foreach ((int step, int from, int to) in hops)
            After(step * StepTime, () => Hop(icons[from], icons[to]));
        return hops.Length == 0 ? 0 : (hops[^1].Step + 1) * StepTime;
    }

    void Hop(SlotIcon from, SlotIcon to)
    {
        if (slotView.MoveIcon(null, from, to, zInLayer: -20, duration: HopTime) is { } copy)
            _changeSlots.Add(copy.Node);
        After(HopTime, () =>
        {
            Put(changeEftPre, to.gridIndex, Node, -200, "changeEftPre")?.Destroy(1);
            Sound("ExpendClip");
            to.RefreshIcon(Wild.ToString());
        });
    }
}
