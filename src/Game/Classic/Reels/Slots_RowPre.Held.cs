using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.Reels;

/// <summary>
/// Cells that an overlay holds while the reel turns. Common symbols roll by below it, and the result's own shows when the reel stands:
/// else what is held would seem to leave, and to land once more.
/// </summary>
public partial class Slots_RowPre
{
    /// <summary>The symbols below overlays that the reel is about to land on.</summary>
    readonly List<(Sprite Icon, string Symbol)> m_held = [];

    IEnumerable<Sprite> FindHeld()
    {
        if (Slots.CircleAnim == 1 || World.FindTag("SlotsAndReward") is not { } area)       // circles follow their wilds
            yield break;
        List<CellCover> covers = area.GetAllInChildren<CellCover>();
        for (int cell = 0; cell < m_IconSlotRow; cell++)
            if (area.ToWorld(DB.m_RewardConfig.F_GetPosByIconIndex(m_AddIndex + cell)) is var place && covers.Exists(cover => cover.Hides(place))
                && Find(cell) is { } icon)
                yield return icon;
    }

    void ShowCommon(Sprite icon) => icon.SpriteName = World.Random.Next(1, 9).ToString();

    void LeaveHeld()
    {
        foreach (Sprite icon in FindHeld())
            ShowCommon(icon);
    }

    void PassBelowHeld()
    {
        m_held.Clear();
        foreach (Sprite icon in FindHeld())
        {
            m_held.Add((icon, icon.SpriteName));
            ShowCommon(icon);
        }
    }

    void LandBelowHeld()
    {
        foreach ((Sprite icon, string symbol) in m_held)
            icon.SpriteName = symbol;
        m_held.Clear();
    }
}
