/*
 * Shows a box by its value, in which negatives stand for finds, and sends a light to the matching
 * label unless m_IsEndOpen is set.
 */
namespace Game.MiniGames.Scenes;

/// <summary>A box with coins, a multiplier or more picks; the last two fly to their label.</summary>
public class MutilBox_pre : CoveredBox
{
    public Template RedFly = null!, GreenFly = null!;

    protected override void ShowContent()
    {
        covertImg.Color = GamePos.NotSelColor;
        covertImg.Node.FadeTo(0.25f, 0.2f);
        // A value of 1500 takes the ContentScore picture and its number; -1 takes ContentMulti
        // without text, and 0 has neither picture nor text.
        Show(Value switch
        {
            PickFind.MorePicks => GamePos.ContentPicks,
            PickFind.Multiplier => GamePos.ContentMulti,
            0 => null,
            _ => GamePos.ContentScore,
        }, Value > 0 ? $"{Value:n0}" : "");
        if (!m_IsEndOpen)
            CreatFlyAnim();
    }

    public void CreatFlyAnim()
    {
        if (Value == PickFind.MorePicks)
            RedFly_pre.Launch(RedFly, Node, GamePos.ErrInfo, GamePos.ChangePicks);
        else if (Value == PickFind.Multiplier)
            RedFly_pre.Launch(GreenFly, Node, GamePos.MultipPos, GamePos.ChangeMutil);
    }
}
