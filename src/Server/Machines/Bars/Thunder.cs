namespace Server.Machines.Bars;

/// <summary>Lightning strikes a spin: it multiplies the win, brings a jackpot, or turns symbols wild.</summary>
sealed class Thunder() : JackpotBar(119, hasMini: true)
{
    public override Trick[] Tricks => [new("thunder", 110, Multiply), new("thunder-jackpot", 160, Win), new("thunder-wilds", 124, TurnWild)];

    void Multiply(Draft spin)
    {
        spin.DrawSmallWin();
        Tell(spin, 0, spin.Times = spin.OneOf(2, 2, 5, 5, 5, 10, 20));
    }

    void Win(Draft spin)
    {
        int tier = DrawTier(spin);
        Tell(spin, 1, tier, Award(spin, tier));
    }

    void TurnWild(Draft spin) => Tell(spin, 2, List(spin.LetWin(spin.TurnWild(spin.PickCells(3)))));
}
