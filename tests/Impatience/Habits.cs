using Server.Machines;

namespace Tests.Impatience;

/// <summary>What a sitting keeps across restarts: how the wire behaves, and what it has seen.</summary>
sealed class Habits(Findings findings)
{
    public readonly Findings Findings = findings;

    public DateTime Clock = new(2026, 7, 1, 12, 0, 0);

    /// <summary>Most frames that a reply takes.</summary>
    public int Delay;

    public Func<Machine, string?> Round = _ => null;
    public Func<string, Experiment> TroubleFor = _ => Experiment.Plain;

    public int Spins;

    /// <summary>The error that the last spin was answered with.</summary>
    public string Refusal = "";

    // since the last rest
    public readonly List<string> Troubles = [], Errors = [];
    public readonly List<(string Action, long Coins)> Ledger = [];
}
