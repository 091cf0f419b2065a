namespace Game.MiniGames.Scenes;

/// <summary>A box with coins, or a miss.</summary>
public class SelectBox_pre : CoveredBox
{
    protected override bool IsMiss => Value < 1;

    protected override void ShowContent()
    {
        HideCover();
        Show(IsMiss ? GamePos.ContentFails : GamePos.ContentScore, IsMiss ? GamePos.LabFails : $"{Value:n0}");
    }
}
