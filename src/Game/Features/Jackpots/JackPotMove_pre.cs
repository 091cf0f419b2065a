using Game.Lobby;

namespace Game.Features.Jackpots;

/// <summary>Slides in when somebody has won a jackpot.</summary>
public class JackPotMove_pre() : NoticeTicker("1", "JACKPOT", pause: 10)
{
    protected override bool HasNotices => Missions.F_IfScenceJackPotIndex();

    protected override bool MayShow => Global.HallCanShowJackpotPopInfo;

    protected override string TakeId() => Missions.F_GetScenceJackPotIndex();

    protected override MissionDB.ScenceJackPotInfo? Find(string id) => Missions.F_GetScenceJackPot(id);
}
