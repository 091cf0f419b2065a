namespace Game.MiniGames.Scenes;

/// <summary>A box with one of the values to be matched.</summary>
public class SelectSameItem_pre : CoveredBox
{
    public string m_showImgName = "";

    protected override float EndWait => 0;

    protected override void ShowContent()
    {
        HideCover();
        Show(m_showImgName, $"{Value:n0}");
    }
}
