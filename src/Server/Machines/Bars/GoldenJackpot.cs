namespace Server.Machines.Bars;

/// <summary>Three bonus symbols open the game in which a jackpot has to be found three times.</summary>
sealed class GoldenJackpot() : JackpotBar(130, hasMini: true)
{
    public override Trick[] Tricks => [new("golden", 135, Open)];

    void Open(Draft spin)
    {
        int tier = DrawTier(spin);
        spin.Strew(Symbols.Bonus, 3, 3);
        Tell(spin, Award(spin, tier), List(Features.Covers.Hide(tier + 1, 4, 12, spin.Random)));
    }
}
