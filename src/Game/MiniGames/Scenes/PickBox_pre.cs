namespace Game.MiniGames.Scenes;

/// <summary>A box with coins, which may open with an animation.</summary>
public class PickBox_pre : CoveredBox
{
    public Sprite OpenAnim = null!;

    protected override void ShowContent()
    {
        Show(GamePos.ResultImgList?.ElementAtOrDefault(m_Index), $"{Value:n0}");
        if (ContentImg.Node.ActiveSelf)
            HideCover();
        if (m_IsEndOpen || Frames(GamePos.OpenAnim) is not { } frames)
            return;
        OpenAnim.Atlas = frames;
        OpenAnim.Node.SetActive(true);
    }
}
