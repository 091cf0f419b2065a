using System.Numerics;
using Game.Classic.Console;

namespace Game.Features;

/// <summary>A bar around the reels that belongs to a machine's feature. The machine's scene makes it and calls its Init.</summary>
public abstract class MachineBar : Listening
{
    /// <summary>Puts the machine's scene together; bars ask it for more room or less.</summary>
    protected SlotsAndRewardMgr? slotsAndRewardMgr;

    protected static bool InFreeSpins => Slots.V_FreeSpinNum > 0;

    /// <summary>Where a cell is, seen from this bar.</summary>
    protected Vector3 PlaceOf(int cell) =>
        Node.ToLocal((World.FindTag("SlotsAndReward") ?? Node.Parent!).ToWorld(DB.m_RewardConfig.F_GetPosByIconIndex(cell)));

    /// <summary>Where something else stands, as seen from this bar.</summary>
    protected Vector3 PlaceOf(Node other) => Node.ToLocal(other.WorldPosition);

    /// <summary>A bar that has made room for free spins, or comes back.</summary>
    protected void TellSize(bool isShown)
    {
        slotsAndRewardMgr?.minify = isShown ? "min" : "max";
    }

    /// <summary>What slides away for free spins fades on its way: the place where it waits is in sight on high screens.</summary>
    protected static void Fade(params ReadOnlySpan<TweenPosition?> parts)
    {
        foreach (TweenPosition? part in parts)
            part?.Node.Alpha = part.Progress;
    }

    /// <summary>Does at once what is pending from the last spin, when the next one starts: later it would take that one's result for its own.</summary>
    protected void Hurry(Action pending)
    {
        if (!IsInvoking(pending.Method.Name))
            return;
        CancelInvoke(pending.Method.Name);
        pending();
    }
}
