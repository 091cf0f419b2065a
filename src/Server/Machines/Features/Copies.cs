using System.Xml.Linq;

namespace Server.Machines.Features;

/// <summary>In free spins a symbol of the first reel may be copied to others, in its row.</summary>
sealed class Copies : Feature
{
    const double SpinChance = 0.35;

    public override RoundSpin? Plan(Machine machine, bool isFreeSpin, string asked, Random random)
    {
        if (!isFreeSpin || random.NextDouble() >= SpinChance)
            return null;
        int[] cells = machine.FreeReels.Draw(random), starts = machine.FreeReels.Starts;
        int row = random.Next(starts[1]), symbol = cells[row];
        if (!Symbols.IsOnLines(symbol))
            return null;
        int[] reels = [.. Enumerable.Range(1, starts.Length - 2).Where(_ => random.Next(2) == 0)];
        foreach (int reel in reels)
            cells[Math.Min(starts[reel] + row, starts[reel + 1] - 1)] = symbol;
        return reels.Length == 0 ? null : new(new XElement("spin", new XAttribute("icons", string.Join(',', cells)),
            new XAttribute("copyLines", $"{row}_{symbol}_{string.Join(',', reels)}")));
    }
}
