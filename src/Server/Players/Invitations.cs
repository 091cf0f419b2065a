using Server.Commerce;

namespace Server.Players;

/// <summary>Asks players into the room for high bets, once a day.</summary>
sealed class Invitations(GameServer server)
{
    public const int FromLevel = 49;      // the first whose room has higher bets than the lobby

    public sealed class Sent
    {
        public DateTime HighRollers;
    }

    [AddsTo(Shared.Lobby)]
    void InviteToday(Request request)
    {
        if (request.Player.Account.Level >= FromLevel && IsDue(request.Player))
            InviteHighRoller(request);
    }

    public bool IsDue(Player player) => player.Get<Sent>().HighRollers.Date != server.Today;

    public void InviteHighRoller(Request request)
    {
        request.Player.Get<Sent>().HighRollers = server.Today;
        request.AddReminder("highroller", "HighRoller");
    }
}
