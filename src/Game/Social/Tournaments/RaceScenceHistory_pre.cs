namespace Game.Social.Tournaments;

/// <summary>The past prizes as the lobby keeps them.</summary>
public class RaceScenceHistory_pre : RaceHistory_pre
{
    protected override int Count => Settings.V_GetScenceHistoryNum;

    protected override void OnStart() => F_InitAllHistory();
}
