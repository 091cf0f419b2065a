using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Bingo;

/// <summary>Here: a bingo. The card moves over the reels, its line flies into the win, and a new card is dealt.</summary>
public partial class PlayType_RovUvaziviVove_Normal_pre
{
    /// <summary>Glows while the bingo is called.</summary>
    public Node eftPre = null!;
    public Node mask_alert = null!, topLayer83 = null!, layer30 = null!, layer150 = null!;

    /// <summary>The card, and its place and size beside the reels and over them.</summary>
    public Node gridGroupContent = null!, content_pos_scale0 = null!, content_pos_scale1 = null!;
    public Node settlement = null!, settlement_jinbi = null!;
    public NumberAni settlementWinLabel = null!;
    public Template bingoNotice = null!, bingoBurst = null!, resetNotice = null!, rewordColunm = null!;
    public float duration_ShowAlertActiveBingo = 3.3f, duration_bingoActiveEft = 2.5f, duration_BingoPanelMove = 1.2f;

    bool checkReworded;

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.BingoReward && !checkReworded && _playType177Parse?.GetRewordType() > 0;

    public override float TakeTurn(AfterSpin moment)
    {
        checkReworded = true;
        PlayType177Parse bingo = _playType177Parse!;
        List<Node> line = [.. (bingo.rewordIndex ?? []).Select(cell => Cell(cell)?.Node).OfType<Node>()];
        StartRoutine(Announce(line).Concat(ShowRewordColunm(bingo.rewordColunmInfo)).Concat(ShowAlert_Settlement(line, bingo.totalWin))
            .Concat(ShowAlert_BingoReset(bingo.nextTurnNewPos ?? [])).GetEnumerator(), "BingoPlayFlow");
        return 0;
    }

    IEnumerable<Wait> Announce(List<Node> line)
    {
        eftPre.SetActive(true);
        foreach (Node cell in line)
        {
            Vector3 size = cell.Scale;
            cell.ScaleTo(size * 1.25f, 0.7f, Ease.InOutSine, end: () => cell.ScaleTo(size, 0.7f, Ease.InOutSine));
        }
        yield return Wait.Seconds(Sound("zurevozarerbingoEftClip")?.Clip?.Seconds ?? 5);
        eftPre.SetActive(false);
        mask_content.SetActive(true);
        CleanLockTips();
        line.ForEach(cell => cell.SetParent(topLayer83));
        yield return Wait.Seconds(1.2f);

        mask_alert.SetActive(true);
        yield return ShowFor(bingoNotice.Create(layer30), "bingoActiveClip", duration_ShowAlertActiveBingo);
        mask_alert.SetActive(false);
        yield return ShowFor(bingoBurst.Create(topLayer83), "bingoActiveEftClip", duration_bingoActiveEft);
        yield return PlayBingoPanelMove(content_pos_scale1);
        slotView.PausePlayRewordLine();
    }

    static Wait ShowFor(Node shown, string sound, float seconds)
    {
        shown.Destroy(seconds);
        FunctionUtil.PlaySound(sound, seconds, needStopPreClip: false);
        return Wait.Seconds(seconds);
    }

    Wait PlayBingoPanelMove(Node mark)
    {
        gridGroupContent.Z = -100;
        gridGroupContent.MoveTo(mark.Position with { Z = -100 }, duration_BingoPanelMove, Ease.InOutCubic);
        gridGroupContent.ScaleTo(mark.Scale, duration_BingoPanelMove, Ease.InOutCubic);
        FunctionUtil.PlaySound("bingoPanelMoveClip", duration_BingoPanelMove, needStopPreClip: false);
        return Wait.Seconds(duration_BingoPanelMove);
    }

    /// <summary>A line through the free cell gets that cell's prize from a reel, which waits for the player.</summary>
    IEnumerable<Wait> ShowRewordColunm(RewordColunmInfo_177? prizes)
    {
        if (prizes is null || prizes.rewordIndex >= prizes.ramdomOptions.Count)
            yield break;
        Node frame = rewordColunm.Create(layer150);
        var motion = frame.Find<StateAnimation>("YIDONG/bingo")!;
        var column = frame.GetInChildren<RovUvaziviVoveColumn_pre>()!;
        bool hasStopped = false;
        column.Init_RovUvaziviVoveColumn(prizes);
        motion.Play("bingo 1");
        Sound("freeIconChangeClip");
        column.ShowReword(() => motion.Play("bingo 2"), () => hasStopped = true);
        yield return Wait.Until(() => hasStopped);
        yield return Wait.Seconds(1.2f);

        long prize = prizes.ramdomOptions[prizes.rewordIndex];
        UpdateOneGridShow(_freeIndex, prize, Math.Min(prize, 0));
        motion.Play("bingo 3");
        yield return Wait.Seconds(0.6f);
        frame.Destroy();
    }

    IEnumerable<Wait> ShowAlert_Settlement(List<Node> line, long win)
    {
        const float ShowerSeconds = 7;
        float counting = Math.Max(0, line.Count - 0.5f) * BallPause;
        settlement.SetActive(true);
        settlement_jinbi.SetActive(false);
        settlementWinLabel.SetLabel(0);
        yield return Wait.Seconds(1.8f);

        Sound("bingoSettlementClip");
        foreach ((int i, Node cell) in line.Index())
            After(BallPause * i, () => Shoot(cell.PlaceIn(obj_eft_layer, -260), settlementWinLabel.Node));
        yield return Wait.Seconds(BallSeconds);
        settlementWinLabel.PlayNumChange(0, win, counting, () => CountPrize(win));
        yield return Wait.Seconds(counting + 0.5f);

        settlement_jinbi.SetActive(true);
        Audio.AsTune(FunctionUtil.PlaySound("PlayWinGoldClip", ShowerSeconds, needStopPreClip: false));
        yield return Wait.Seconds(ShowerSeconds);
        settlement.SetActive(false);
        slotView.ContinuePlayRewordLine();
        yield return PlayBingoPanelMove(content_pos_scale0);
        After(0.1f, () => gridGroupContent.Z = 0);
        line.ForEach(cell => cell.SetParent(girdParent));
        ResetGridStates();
        yield return Wait.Seconds(1.2f);
    }

    IEnumerable<Wait> ShowAlert_BingoReset(List<(long Cell, long Coins)> next)
    {
        const float Leaving = 1.5f;
        Node notice = resetNotice.Create(layer30), words = notice.Find("YIDONG/START/wenzi")!;
        var motion = notice.Find<StateAnimation>("YIDONG/START")!;
        List<long[]> card = _betRewordsMap[_curBet] = [.. next.Where(entry => Cell(entry.Cell) != null).Select(entry => (long[])[entry.Cell, entry.Coins])];
        _betTipsMap.Remove(_curBet);
        motion.Play("INITIAL");
        foreach ((int i, long[] entry) in card.Index())
            After(BallPause * (i + 1), () => Mark(words.PlaceIn(obj_eft_layer, -150), entry));

        float seconds = BallPause * (card.Count + 1) + Leaving;
        FunctionUtil.PlaySound("bingoResetClip", seconds, needStopPreClip: false);
        yield return Wait.Seconds(seconds);
        motion.Play("INITIAL2");
        yield return Wait.Seconds(Leaving);
        notice.Destroy();
        GoOn();
    }
}
