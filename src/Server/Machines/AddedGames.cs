using Server.Players;

namespace Server.Machines;

/// <summary>
/// Free spins and pick games that the server adds to those that the reels bring, so that the first machines don't keep anybody waiting. A
/// newcomer has his first one in advance: until his stakes have paid for it, none is added.
/// </summary>
sealed class AddedGames(GameServer server)
{
    /// <summary>The newcomer's game comes in one of these spins, unless the reels are faster, and no later than this.</summary>
    const int Earliest = 6, Latest = 26;

    /// <summary>Who is beyond these spins or this level has no claim to it any more.</summary>
    const int Newcomer = 60, LastLevel = 5;

    public sealed class Advance
    {
        public int Due;
        public bool HasPlayed;

        /// <summary>The part of that game's stake that he is still ahead with.</summary>
        public double Ahead;
    }

    /// <summary>What a paid spin has to show; empty leaves it to chance.</summary>
    public string Plan(Player player, Machine machine, long bet)
    {
        Advance advance = player.Get<Advance>();
        long stake = bet * machine.Lines.Count;
        if (IsDue(player, advance, bet))
        {
            advance.Ahead = stake;
            return Draw(machine);
        }
        if (machine.GamesAddedEvery == 0)
            return "";
        if (advance.Ahead <= 0)
            return server.Random.OnceIn(machine.GamesAddedEvery) ? Draw(machine) : "";
        advance.Ahead -= (double)stake / machine.GamesAddedEvery;
        return "";
    }

    /// <summary>Nobody gains by raising his bet for it: it waits for the usual one.</summary>
    bool IsDue(Player player, Advance advance, long bet)
    {
        int spins = player.Get<Statistics.Counts>().Spins;
        if (advance.HasPlayed || spins >= Newcomer || player.Account.Level > LastLevel)
            return false;
        if (advance.Due == 0)
            advance.Due = server.Random.Next(Earliest, Latest + 1);
        return spins + 1 >= advance.Due && bet <= Levels.UsualBet(player.Account.Level);
    }

    string Draw(Machine machine)
    {
        if (machine is { Feature: Features.Told.Teller, Bars: null })
            return Draft.Free;      // draws its symbols itself
        if (machine.Bars?.Tricks.Any(trick => trick.Name == Bars.AskedPicks.Name) == true)
            return Bars.AskedPicks.Name;
        int[] cells;
        do
            cells = machine.Reels.Draw(server.Random);
        while (machine.Picks is null ? machine.FreeSpins.SpinsOf(cells) == 0 : !machine.HasPicks(cells));
        return string.Join(',', cells);
    }
}
