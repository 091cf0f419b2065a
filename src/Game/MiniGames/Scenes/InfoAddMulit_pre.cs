namespace Game.MiniGames.Scenes;

/// <summary>The multiplier of a data-driven game.</summary>
public class InfoAddMulit_pre : MultiplierLabel
{
    protected override void OnCreate() => GameData.Dress(LastPicksLab, "MutilLab");
}
