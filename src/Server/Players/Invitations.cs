using Server.Commerce;

namespace Server.Players;

/// <summary>Asks players into the room for high bets, once a day.</summary>
sealed class Invitations(GameServer server)
{
    const int FromLevel = 3;

    public sealed class Sent
    {
        public DateTime HighRollers;
    }

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void InviteHighRoller(Request request)
    {
        Sent sent = request.Player.Get<Sent>();
        if (request.Player.Account.Level < FromLevel || sent.HighRollers.Date == server.Now.Date || request.Spin is { IsQuiet: false })
            return;
        sent.HighRollers = server.Now;
        request.AddReminder("highroller", "HighRoller");
    }
}
