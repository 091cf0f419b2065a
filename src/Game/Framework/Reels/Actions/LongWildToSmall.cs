/*
 * Breaks tall wilds into single cells and turns listed cells in the columns beside them into
 * wilds. PlayLongToSmall only sets the steps going and returns their length at once; m_waits holds
 * the later ones. DoDestroy drops those still to come, so it must not be called before the last
 * has run.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Framework.Reels.Actions;

/// <summary>A tall wild breaks up into single ones, which turn symbols beside them into wilds, too.</summary>
public class LongWildToSmall : ActionBase
{
    /// <summary>
    /// Duration is 0.85 + 0.55 + 0.2 = 1.6 seconds, but the neighbours' last step comes at 0.85 +
    /// 0.8 = 1.65. ActionGroup therefore keeps the action for twice the duration.
    /// </summary>
    const float ClearDelay = 0.3f, ChangeTime = 0.8f, NeighbourDelay = 0.85f, Duration = NeighbourDelay + 0.55f + 0.2f;
    const int Particles = 2;

    readonly Waits m_waits = new();

    static SpinResultData? Result => NewSlotModel.Instance.spinResult;

    /// <summary>Returns the seconds that it takes.</summary>
    public float PlayLongToSmall()
    {
        if (Result is not { } result || FreespinManager.Instance.IsInFreespin)
            return 0;
        float seconds = 0;
        for (int i = 0; i < slotView.slotColumns.Count; i++)
        {
            // The delayed step needs a variable of its own; i would have moved on by then.
            int column = i;
            if (result.CheckColHaveLongIcon(column) is not { Count: > 0 } cells)
                continue;
            // Set, not added up: all tall wilds break at the same time.
            seconds = Duration;
            m_waits.After(ClearDelay, () => slotView.slotColumns[column].ClearLongIcon());
            ChangeIcons(cells);
            CheckAndChange(column - 1);
            CheckAndChange(column + 1);
        }
        return seconds;
    }

    /// <summary>Changes the listed cells of a neighbour a little later.</summary>
    void CheckAndChange(int column)
    {
        if (Result?.GetColChangeWildIconIndex(column) is not { Count: > 0 } cells)
            return;
        List<GridLocation> tall = Result.CheckColHaveLongIcon(column) ?? [];
        // Cells of the neighbour's own tall wild are changed by the loop above, and would
        // otherwise play twice.
        cells.RemoveAll(tall.Contains);
        m_waits.After(NeighbourDelay, () => ChangeIcons(cells));
    }

    void ChangeIcons(List<GridLocation> cells)
    {
        Template? particles = EffectView.Instance.OrNull()?.customEftPrefab.ElementAtOrDefault(Particles);
        bool any = false;
        foreach (GridLocation cell in cells)
        {
            if (slotView.slotColumns[cell.colIndex].GetIconByIndex(cell.rowIndex) is not { } icon)
                continue;
            any = true;
            icon.PlayParticleEft(null, particles);
            m_waits.After(ChangeTime, () =>
            {
                icon.ClearParticleEft();
                icon.PlayIconAni(AnimType.WildAnim);
            });
            slotView.AddToResetList(icon);
        }
        // One sound for the whole batch, and none when no cell had a symbol.
        if (any)
            NewSlotCtrl.PlaySound("IconChangeClip", needStopPreClip: false);
    }

    public override void DoDestroy() => m_waits.End();
}
