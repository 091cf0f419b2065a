namespace Game.MiniGames.Scenes;

/// <summary>The picks left in a data-driven game.</summary>
public class InfoLastStep_pre : PicksLeftLabel
{
    protected override void OnCreate() => GameData.Dress(LastPicksLab, "LastStep");
}
