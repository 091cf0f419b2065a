namespace Odds;

/// <summary>What a machine does to a player, found by playing it.</summary>
public sealed class Figures
{
    /// <summary>On the line; it locks nothing on any machine.</summary>
    const long Bet = 50;

    /// <summary>Free spins that pay less are a disappointment.</summary>
    const int FewStakes = 5;

    public Figures(string content, string machine, Taste taste, int spins)
    {
        var grids = new Dictionary<string, int>();
        string? grid = null;
        var gambler = new Gambler(content, machine, taste) { Watch = result => grid ??= result.Attribute("icons")!.Value };
        for (int spin = 0; spin < spins; spin++)
        {
            grid = null;
            Played played = gambler.Play(Bet);
            grids[grid!] = grids.GetValueOrDefault(grid!) + 1;
            Return.Add(played.Return);
            if (played.HasFreeSpins)
                Poor.Add(played.Return < FewStakes ? 1 : 0);
            if (played.HasGame)
                Games.Add(played.Return);
            if (played.Jackpot > 0)
                Jackpots.Add((double)played.Jackpot / played.Stake);
        }
        Recorded = grids.Values.Count(times => times > 20 && times > spins / 1000);
    }

    public Average Return { get; } = new();

    /// <summary>The share of all rounds of free spins that pay next to nothing, the winning spin included.</summary>
    public Average Poor { get; } = new();

    /// <summary>Games, free spins and respins, in stakes.</summary>
    public Average Games { get; } = new();

    /// <summary>What jackpots pay, in stakes.</summary>
    public Average Jackpots { get; } = new();

    /// <summary>Grids that come again and again, and so aren't drawn.</summary>
    public int Recorded { get; }
}
