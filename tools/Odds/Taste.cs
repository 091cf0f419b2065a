using Server.Machines;

namespace Odds;

/// <summary>What a player takes where a machine leaves him a choice, in the game's own numbers.</summary>
/// <param name="Feature">Respins or free spins.</param>
public sealed record Taste(string Name = "", int FreeSpins = 1, int Jackpot = -1, int Feature = 0)
{
    public static IEnumerable<Taste> For(Machine machine) => (machine.Text("feature") ?? machine.Text("bars")) switch
    {
        "block-respins" => [new("respins", Feature: 1), new("free spins", Feature: 2)],
        "chests" => [new("mini", Jackpot: 0), new("minor", Jackpot: 1), new("major", Jackpot: 2)],
        _ when machine.FreeSpins.Choices.Length > 0 =>
            machine.FreeSpins.Choices.Select((choice, i) => new Taste($"{choice.Spins} x {choice.Times}", FreeSpins: i + 1)),
        _ => [new()],
    };
}
