/*
 * Covers columns with masks and slides copies of them to other columns. The copies and masks
 * belong to EffectView, so PlayMoveBack and DoDestroy work on what is there and keep no list here.
 * ActionGroup sets the masks first, then moves the copies, sends them back and clears up.
 */
namespace Game.Framework.Reels.Actions;

/// <summary>Slides copies of whole columns onto others, and back.</summary>
public class ColunmMove : ActionBase
{
    static EffectView Effects => EffectView.Instance!;

    /// <summary>A copy full of one symbol.</summary>
    public Node? CloneColumn(int colIndex, SlotColumn column, string changeIcon, bool getFromCache) =>
        Effects.CloneColResult(colIndex, column, changeIcon, getFromCache);

    /// <summary>A copy of what the column shows.</summary>
    public Node? CloneColumn2(int colIndex, SlotColumn column, string? changeIcon, bool getFromCache) =>
        Effects.CloneColResult2(colIndex, column, changeIcon, getFromCache);

    public void MoveColumnTo(Node target, SlotColumn to, float duration, float delay)
    {
        if (target.Get<TweenPosition>() is not { } tween)
            return;
        // PlayMoveBack plays the same tween in reverse, so this is also the place that the copy
        // returns to.
        tween.From = target.Position;
        // Only X comes from the other column, turned from world into layer coordinates, since the
        // copy lies in another parent.
        tween.To = new(Effects.iconEftsLayer.ToLocal(to.Node.WorldPosition).X, 0, target.Z);
        (tween.Duration, tween.Delay) = (duration, delay);
        tween.ResetToStart();
        tween.PlayForward();
    }

    /// <summary>
    /// For columns 0, 2 and 4, ActionGroup calls this with the targets 1, 2 and 3.
    /// </summary>
    public void PlayMoveColunm(int formColIndex, int toColIndex, string moveIcon, bool fromCache, float duration)
    {
        if (CloneColumn(formColIndex, slotView.slotColumns[formColIndex], moveIcon, fromCache) is { } clone)
            MoveColumnTo(clone, slotView.slotColumns[toColIndex], duration, 0);
    }

    public void SetMask(int colIndex) => Effects.AddColMask(slotView.slotColumns[colIndex]);

    public void PlayMoveBack()
    {
        foreach (Node clone in Effects.cloneColMap.Values)
            MoveColumnBack(clone);
    }

    public void MoveColumnBack(Node target)
    {
        target.SetActive(true);
        target.Get<TweenPosition>()?.PlayReverse();
    }

    public override void DoDestroy()
    {
        // Unlike the other methods, this may run when the effect view is already gone.
        EffectView.Instance.OrNull()?.RemoveMasks();
        EffectView.Instance.OrNull()?.RemoveCloneCols();
    }
}
