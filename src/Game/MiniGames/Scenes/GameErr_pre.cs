using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>Two marks that count the empty boxes.</summary>
public class GameErr_pre : PickPiece
{
    public List<Sprite> Marks = [];

    protected override void OnCreate()
    {
        foreach ((Sprite mark, Vector2 place) in Marks.Zip([GamePos.Err1, GamePos.Err2]))
        {
            Place(mark.Node.Parent!, place);
            ShowPicture(mark, "over");
            mark.Node.SetActive(false);
        }
    }

    public void F_checkDateChange()
    {
        foreach (Sprite mark in Marks.Take(Picks.V_GetErrNum).Where(mark => !mark.Node.ActiveSelf))
            FadeIn(mark.Node);
    }
}
