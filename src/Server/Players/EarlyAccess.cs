using Server.Machines;

namespace Server.Players;

/// <summary>The quest that opens a machine above the player's level for the rest of the day.</summary>
sealed class EarlyAccess(GameServer server)
{
    const int Spins = 60, LevelsAhead = 6, Tab = 4;

    public sealed class EarlyPass
    {
        public DateTime Day;
        public int Machine, Spins;
    }

    public bool Opens(Player player, Machine machine) =>
        player.Get<EarlyPass>() is { Spins: >= Spins } pass && pass.Day == server.Today && pass.Machine == machine.Id;

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request)
    {
        (Player player, Quests quests, Catalogue catalogue) = (request.Player, server.Desk<Quests>(), server.Desk<Catalogue>());
        if (!quests.Runs(player, Quests.Kind.EarlyAccess))
            return;
        EarlyPass pass = player.Get<EarlyPass>();
        if (pass.Day != server.Today)
            (pass.Day, pass.Spins, pass.Machine) = (server.Today, 0, 0);
        if (catalogue.Find(pass.Machine) is not { } locked || locked.OpensAt(player.Account) <= player.Account.Level)
        {
            locked = catalogue.Machines.Where(machine => machine.OpensAt(player.Account) >= player.Account.Level + LevelsAhead)
                .MinBy(machine => machine.Level);
            pass.Machine = locked?.Id ?? 0;
        }
        if (locked is null)
            return;
        if (request.Spin != null)
            pass.Spins = Math.Min(Spins, pass.Spins + 1);
        quests.Add(request, "earlyAccess", "EarlyAccess")?.Set(("status", Opens(player, locked) ? 1 : 0),
            ("target", Spins), ("finish", pass.Spins), ("levelId", locked.Id));
        if (request.Action == Shared.Lobby)
            request.Add("slots", ("type", Tab)).Add(catalogue.Describe(player, locked, 0));
    }
}
