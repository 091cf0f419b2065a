namespace Game.MiniGames.Scenes;

/// <summary>The picks left of those that the player has drawn.</summary>
public class LastPicksNum_pre : PicksNum_pre
{
    protected override void OnStart() => F_Init(Picks.F_GEtGameEndInfoByScence(1) + 1);
}
