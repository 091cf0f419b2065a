/*
 * Writes the count that F_Init sets and F_checkDateChange lowers; below 0 the count still falls,
 * but the text stays as it was.
 */
namespace Game.MiniGames.Scenes;

/// <summary>How many boxes the player may still open.</summary>
public abstract class PicksLeftLabel : PickPiece
{
    public Label LastPicksLab = null!;

    int m_left;

    public void F_Init(int picks) => F_ShowLastPickNum($"{m_left = picks}");

    public void F_ShowLastPickNum(string text) => Write(LastPicksLab, text);

    public void F_checkDateChange()
    {
        if (--m_left >= 0)
            F_ShowLastPickNum($"{m_left}");
    }
}
