using System.Numerics;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A board on which the player walks ten steps to each of seven rewards.</summary>
public class MoveBar2_pre : TopMoveBar
{
    const int Steps = 10;

    public TweenPosition MovePlayer = null!;

    /// <summary>The steps that lead to each reward.</summary>
    public List<MarkRow> Rows = [];

    protected override string Room => "minmin";
    protected override Node Target => MovePlayer.Node;

    protected override void Restore()
    {
        float part = Machine.AllTopCollectNum > 0 ? Machine.NowTopCollectNum / Machine.AllTopCollectNum : 0;
        MovePlayer.Node.Position = Walk(Machine.RewardTopCollectNum, (int)MathF.Round(part * Steps) % Steps);
    }

    /// <summary>Lights the way up to a step; behind the last row there is only its end.</summary>
    /// <returns>Where the player stands then.</returns>
    Vector3 Walk(int row, int step)
    {
        if (row >= Rows.Count)
            (row, step) = (Rows.Count - 1, Steps - 1);
        foreach ((int index, MarkRow steps) in Rows.Index())
            steps.LightFirst(index < row ? Steps : index == row ? step + 1 : 0);
        return MovePlayer.Node.Parent!.ToLocal(Rows[row][step].WorldPosition) with { Z = MovePlayer.Node.Z };
    }

    protected override void Advance()
    {
        bool isRowComplete = Slots.NowTopCollectNum >= Needed();
        if (isRowComplete)
            Slots.EndRowOfTopCollect(Needed());
        MovePlayer.From = MovePlayer.Node.Position;
        MovePlayer.To = Walk(Slots.RewardTopCollectNum, Math.Min(Steps - 1, (int)(Slots.NowTopCollectNum * Steps / Needed())));
        MovePlayer.ResetToStart();
        MovePlayer.PlayForward();
        After(1, () => MoveEnd(isRowComplete));

        static float Needed() => Math.Max(1, Numbers(Slots.AllTopCollectNumArr).ElementAtOrDefault(Slots.RewardTopCollectNum));
    }

    void MoveEnd(bool isRowComplete)
    {
        LightRewards(Slots.RewardTopCollectNum);
        if (isRowComplete)
        {
            Play("CollectMaxAudio");
            After(0.5f, CreatReward);
        }
        End();
    }

    public override void ResetGame()
    {
        base.ResetGame();
        MovePlayer.Node.Position = Walk(0, 0);
        Slots.EndTopCollect();
    }
}
