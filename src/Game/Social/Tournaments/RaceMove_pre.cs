using Game.Lobby;

namespace Game.Social.Tournaments;

/// <summary>Slides in when somebody has won a tournament.</summary>
public class RaceMove_pre() : NoticeTicker("2", "TOURNAMENT", pause: 8)
{
    protected override bool HasNotices => Missions.F_IfScenceTournamentIndex();

    protected override bool MayShow => Global.HallCanShowRacePopInfo;

    protected override string TakeId() => Missions.F_GetScenceTournamentIndex();

    protected override MissionDB.ScenceJackPotInfo? Find(string id) => Missions.F_GetScenceTournament(id);
}
