using Server.Machines;

namespace Odds;

/// <summary>How often the jackpots that many play for are won at a bet, and what they are worth there, in stakes.</summary>
public sealed class SharedJackpots
{
    const string Won = ";900:";

    public SharedJackpots(string content, Machine machine, long bet, int spins)
    {
        bool isWon = false;
        var gambler = new Gambler(content, machine.Name, new()) { Watch = result => isWon |= result.Attribute("play")?.Value.Contains(Won) == true };
        for (int spin = 0; spin < spins; spin++)
        {
            isWon = false;
            Played played = gambler.Play(bet);
            if (isWon)
                Stakes.Add((double)played.Jackpot / played.Stake);
        }
        OnceIn = spins / Math.Max(1, Stakes.Count);
    }

    public int OnceIn { get; }
    public Average Stakes { get; } = new();
}
