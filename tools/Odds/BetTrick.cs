using Server.Machines;

namespace Odds;

/// <summary>
/// A player who collects at the lowest bet, and raises it when a meter is nearly full. He finds out by himself which meter that is: he raises
/// at random first, and looks at what the machine remembered of him when it paid.
/// </summary>
public sealed class BetTrick
{
    const long Low = 20, High = 20_000;
    const int HighOnceIn = 6, LeastTries = 150, LargestMeter = 1000;

    public BetTrick(string content, string machine, Taste taste, int spins)
    {
        Average all = new();
        var meters = new Dictionary<(string Name, int Value), Average>();
        var (gambler, random) = (new Gambler(content, machine, taste), new Random(2));
        for (int spin = 0; spin < spins; spin++)
        {
            if (random.Next(HighOnceIn) > 0)
            {
                gambler.Play(Low);
                continue;
            }
            (string, int)[] before = [.. Meters(gambler.State)];
            double won = gambler.Play(High).Return;
            all.Add(won);
            foreach ((string, int) meter in before)
                (meters.TryGetValue(meter, out Average? known) ? known : meters[meter] = new()).Add(won);
        }

        var best = (Name: "", From: 0, Sure: 1.0);
        foreach (var meter in meters.GroupBy(each => each.Key.Name, each => (Count: each.Key.Value, Won: each.Value)))
        {
            Average above = new();
            foreach ((int count, Average won) in meter.OrderByDescending(each => each.Count))
            {
                above.Add(won);
                if (above.Count > LeastTries && above.Value - above.Doubt > best.Sure)
                    best = (meter.Key, count, above.Value - above.Doubt);
            }
        }
        if (best.Name == "")
            return;

        // what it is worth to one who does nothing else
        Meter = $"{best.Name} {best.From}";
        gambler = new Gambler(content, machine, taste, seed: 3);
        for (int spin = 0; spin < spins; spin++)
            if (Meters(gambler.State).Any(meter => meter.Name == best.Name && meter.Value >= best.From))
                Return.Add(gambler.Play(High).Return);
            else
                gambler.Play(Low);
        if (Return.Count == 0)
            Meter = "";     // only high bets had filled it
    }

    /// <summary>What tells him to raise, and from which count on; empty when nothing does.</summary>
    public string Meter { get; private set; } = "";

    /// <summary>Of the high bets; the low ones don't matter.</summary>
    public Average Return { get; } = new();

    static IEnumerable<(string Name, int Value)> Meters(MachineState state)
    {
        IEnumerable<(string Name, long Value)> all =
        [
            ("collected", state.Collected),
            ("held", state.Held.Count),
            .. state.Counts.Select((count, i) => ($"count {i}", count)),
            .. state.Sheets.Select(sheet => (sheet.Key, (long)sheet.Value.Count)),
            .. state.Bars.Kept.SelectMany(bar => ((string, long)[])
                [(bar.Key, bar.Value.Count), (bar.Key + " step", bar.Value.Step), (bar.Key + " places", bar.Value.Places.Count)]),
        ];
        return all.Where(meter => meter.Value is > 0 and < LargestMeter).Select(meter => (meter.Name, (int)meter.Value));
    }
}
