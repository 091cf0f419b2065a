namespace Server.Machines.Bars;

/// <summary>A wave fills the middle reel with wilds that multiply.</summary>
sealed class WildWave : Bar
{
    const int Middle = 2;

    public override Trick[] Tricks => [new("wave", 340, Roll)];

    static void Roll(Draft spin)
    {
        int factor = spin.OneOf(2, 2, 2, 3, 3, 5);
        int[] cells = spin.LetWin(spin.TurnWild(spin.Put(Symbols.Wild, spin.Reel(Middle)), factor));
        spin.Say("wildMul75", $"{List(cells)}_{factor}");
    }
}
