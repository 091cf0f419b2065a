/*
 * Reports a touch with its index to the parent, and fades in its number when F_SetPicksNum is
 * called. The touch also marks the button as chosen, and that mark decides backdrop, colours,
 * Found and sound, so it has to be set before the number comes.
 */
using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>A cover with a number of picks under it.</summary>
public class SelectPicksBtn_pre : PickPiece
{
    public Sprite CovertImg = null!, ScoreImg = null!;
    public Label ScoreLab = null!;
    public TouchArea ClickBox = null!;
    public Node Found = null!;

    int m_Index = -1;
    bool m_isChosen;

    public void F_InitBox(int index, string cover, Vector2 labelPlace, float labelSize, Vector2 backdropPlace)
    {
        m_Index = index;
        ShowPicture(CovertImg, cover);
        // Read after ShowPicture, which resizes the cover when it finds the picture; otherwise the
        // touch area would keep the old size.
        ClickBox.Size = CovertImg.Size;
        Place(ScoreLab.Node, labelPlace);
        ScoreLab.TextSize = labelSize;
        Place(ScoreImg.Node, backdropPlace);
    }

    public void OnClick()
    {
        m_isChosen = true;
        Play("MiniGameHitItem");
        Node.Parent!.Send(nameof(StartPickNumBox_pre.ClickPicksBtn), m_Index);
    }

    public void F_SetPicksNum(string picks)
    {
        ScoreLab.Text = picks;
        ShowPicture(ScoreImg, m_isChosen ? GamePos.SelectPicks : GamePos.NotPicks);
        (CovertImg.Color, ScoreLab.Color) = m_isChosen
            ? (GamePos.SelectImgColor, GamePos.SelectFontColor) : (GamePos.NotPicksImgColor, GamePos.NotPicksFontColor);
        FadeIn(ScoreImg.Node);
        FadeIn(ScoreLab.Node);
        Found.SetActive(m_isChosen);
        if (m_isChosen)
            Play("AlightPicks");
    }
}
