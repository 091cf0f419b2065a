// Plays every machine on the real server, and prints what it does to a player:
// dotnet run -c Release --project tools/Odds [SPINS] [MACHINE ...]
// With "hour" instead it only plays the hour of a player, which comes last when no machine is named.
using Odds;
using Server;
using Server.Machines;

const string Content = "content";
if (args is ["hour"])
{
    PlayHours();
    return;
}
int spins = args is [var first, ..] && int.TryParse(first, out int number) ? number : 200_000;
string[] names = [.. args.Where(name => !int.TryParse(name, out _))];
Machine[] machines = [.. new GameServer(new() { Content = Content, Log = Console.Error.WriteLine }).Desk<Catalogue>().Machines
    .Where(machine => names.Length == 0 || names.Contains(machine.Name)).OrderBy(machine => machine.Name)];

Console.WriteLine($"{spins:n0} spins each; ± holds in 95 of 100 cases");
Console.WriteLine($"{"machine",-16} {"choice",-10} {"return %",12}  game once in, stakes  free spins once in, poor  jackpot once in, stakes"
    + "  recorded grids  raising the bet");
Print(machines.SelectMany(machine => Taste.For(machine).Select(taste => (machine, taste))), job =>
{
    var figures = new Figures(Content, job.machine.Name, job.taste, spins);
    var trick = new BetTrick(Content, job.machine.Name, job.taste, spins);
    return $"{job.machine.Name,-16} {job.taste.Name,-10} {figures.Return}  {OnceIn(figures.Games),12} {figures.Games.Value,7:f1}"
        + $"  {OnceIn(figures.Poor),15} {figures.Poor.Value,16:p0}"
        + $" {OnceIn(figures.Jackpots),16} {(figures.Jackpots.Count > 0 ? $"{figures.Jackpots.Value:f0}" : "-"),7} {figures.Recorded,15}"
        + $"  {(trick.Meter == "" ? "" : $"{trick.Return} at {trick.Meter}")}";
});

Console.WriteLine("\nrounds: once in, stakes that it pays, percent of the stakes");
Print(machines.SelectMany(machine => machine.Rounds.Where(round => round.Every > 0).Select(round => (machine, round))), job =>
{
    const int Times = 5000;
    var gambler = new Gambler(Content, job.machine.Name, Taste.For(job.machine).First());
    double pays = Enumerable.Range(0, Times).Average(_ => gambler.Play(20, job.round.Name).Return);
    return $"{job.machine.Name,-16} {job.round.Name,-14} {job.round.Every,6} {pays,7:f1} {100 * pays / job.round.Every,6:f1}";
});

Console.WriteLine("\nshared jackpots: stake, once in, stakes");
long[] bets = [20, 1000, 10_000, 100_000];
Print(machines.Where(machine => machine.Tabs.Contains(2)).SelectMany(machine => bets.Select(bet => (machine, bet))),
    job =>
{
    var jackpots = new SharedJackpots(Content, job.machine, job.bet, spins);
    return $"{job.machine.Name,-16} {job.bet * job.machine.Lines.Count,10:n0} {jackpots.OnceIn,8:n0} {jackpots.Stakes.Value,8:f0}";
});

if (names.Length == 0)
    PlayHours();

string OnceIn(Average average) => average.Count == 0 ? "-" : $"{spins / average.Count:n0}";

static void PlayHours()
{
    Console.WriteLine("\nan hour of a player who takes every gift: gifts in percent of what he stakes, stops of automatic spins in 100");
    Print(((int[])[1, 7, 30, 100]).SelectMany(level => (bool[])[false, true], (level, isHighest) => (level, isHighest)), job =>
    {
        const int Days = 12;
        Hour[] hours = [.. Enumerable.Range(0, Days).Select(day => new Hour(Content, job.level, job.isHighest, day))];
        double staked = hours.Sum(hour => (double)hour.Staked);
        var sources = hours.SelectMany(hour => hour.Gifts).GroupBy(gift => gift.Key, gift => gift.Value / staked)
            .Select(gift => (gift.Key, Share: gift.Sum())).OrderByDescending(gift => gift.Share).ToArray();
        string bet = job.isHighest ? "highest" : "usual";
        return $"level {job.level,3}, {bet,-7} bet {sources.Sum(gift => gift.Share),8:p0} {hours.Average(hour => hour.Stops) / 9,6:f1}   "
            + string.Join(", ", sources.Take(8).Select(gift => $"{gift.Key} {gift.Share:p1}"));
    });
}

static void Print<T>(IEnumerable<T> jobs, Func<T, string> play)
{
    foreach (string line in jobs.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(play))
        Console.WriteLine(line);
}
