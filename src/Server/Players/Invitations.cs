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
        if (request.Player.Account.Level < FromLevel || sent.HighRollers.Date == server.Now.Date
            || server.AddressOf(request, "modules/HighRollerOffer.ab") is not { } background
            || server.AddressOf(request, "modules/HighRollerButton.ab") is not { } button)
            return;
        sent.HighRollers = server.Now;
        request.Add("highroller", ("bg", background), ("btn", button), ("btnp", "270,70,0,-186"), ("closep", "54,54,400,226"));
    }
}
