/*
 * Fills in the steps that LinkPlayType leaves open: where the record comes from, how a prize is
 * struck, and what is shown when the reels stand. Strike flashes a bolt for the cell and, for a
 * jackpot, a second one. ShowOwn starts the growing wilds of PlayType181Parse and returns their
 * seconds to the base class, while showLongCost holds the later flow step until the next spin
 * clears it.
 */
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Lightning;

/// <summary>Respins whose prizes are struck by lightning, and wilds that grow down their reels.</summary>
public class PlayType_DovorUrara_Normal_pre : LinkPlayType
{
    const int Cells = 15, TopRow = 2;

    /// <summary>For each cell, then for the jackpots from Mini to Grand.</summary>
    public Node[] shandians = [];

    public Template? bigWild;
    public float _willAnimOffsetStep = 183.33333f;

    readonly List<Node> _eftAnims = [];

    /// <summary>Seconds to look at the big wilds of this spin.</summary>
    float showLongCost;

    protected override PlayTypeLockParse? FindRecord() => Result?.Play<PlayType180Parse>();

    protected override PlayTypeLockParse EmptyRecord() => new PlayType180Parse("");

    protected override void Strike(int cell, long prize)
    {
        FunctionUtil.PlaySound(prize < 0 ? "lightningJackpotClip" : "lightningClip", StrikeTime, needStopPreClip: false);
        PlayShanDian(cell);
        // Negative prizes are jackpots, whose bolts follow the 15 cells: -1 gives 15 - 1 + 1 = 15,
        // and -2 gives 16.
        if (prize < 0)
            PlayShanDian(Cells - 1 - (int)prize);
    }

    void PlayShanDian(int number)
    {
        Node? bolt = shandians.ElementAtOrDefault(number);
        Restart(bolt);
        After(StrikeTime, () => bolt?.SetActive(false));
    }

    public override float StartResetExtendCallBackStart()
    {
        Clear(_eftAnims);
        showLongCost = 0;
        return base.StartResetExtendCallBackStart();
    }

    protected override float ShowOwn() => CheckBigWillAnim();

    float CheckBigWillAnim()
    {
        float seconds = 0;
        foreach ((int cell, int length) in Result?.Play<PlayType181Parse>()?.slotIndexAnimMap ?? [])
            if (Model.FindIconColIndex(cell) is { } top)
            {
                // The wilds grow side by side, so the time does not add up; each is done after
                // about 0.1 + 0.2 + 1 seconds, within the 2.5 returned.
                After(0.1f, () => AddBigWillAnimToCol(top, length));
                (seconds, showLongCost) = (2.5f, 2);
            }
        return seconds;
    }

    void AddBigWillAnimToCol(GridLocation top, int length)
    {
        // Counts down from the top cell and is clamped so that no row falls below 0: from row 1, a
        // length of 3 covers rows 1 and 0.
        GridLocation[] covered = [.. Enumerable.Range(0, Math.Clamp(length, 1, top.rowIndex + 1)).Select(down => top with { rowIndex = top.rowIndex - down })];
        Array.ForEach(covered, Model.AddUnPlayAnimGrid);
        if (bigWild?.Create(slotView.slotColumns[top.colIndex].Node) is not { } made || made.Get<DovorUraraBigWillAnim_pre>() is not { } piece)
            return;

        _eftAnims.Add(made);
        made.Position = new(0, top.rowIndex == TopRow ? 1.38f : (top.rowIndex - TopRow) * _willAnimOffsetStep, -15);
        piece.ShowType(1, -1, false, 2, null);
        Sound("longIconClip");
        Hide(top);
        // The covered icons are hidden only when the growth ends, so no gap shows beneath the
        // wild; the top one is hidden at once.
        After(0.2f, () => piece.ShowType(length, 1, true, 1, () => Array.ForEach(covered, Hide)));
    }

    void Hide(GridLocation cell) => slotView.GetIconByIconColIndex(cell)?.HideIcon(autoRestWhenNextSpin: true);

    public override float HandlerInBridgeFlow_EventType_Three() => showLongCost;
}
