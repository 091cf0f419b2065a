namespace Game.MiniGames.Scenes;

/// <summary>A box with one of the values to be matched.</summary>
public class SelectSameItem_pre : CoveredBox
{
    public string m_showImgName = "";

    protected override float EndWait => 0;

    public void F_InitSameBox(string cover, int index) => F_InitSelBox(cover, index);

    /// <summary>Blinks if it holds that value.</summary>
    public void F_SameScoreFlash(long value)
    {
        if (V_IsOpen && Value == value)
            Flash(ScoreNum);
    }

    protected override void ShowContent()
    {
        HideCover();
        Show(m_showImgName, $"{Value:n0}");
    }
}
