namespace Server.Machines.Bars;

/// <summary>Bonus symbols that are on no strip win the machine's pick game. One that the game hasn't asked for yet is offered again.</summary>
sealed class AskedPicks : Bar
{
    public const string Name = "picks";

    public override Trick[] Tricks => [new(Name, 400, Win)];

    public override void Prepare(Draft spin)
    {
        if (spin.State.HasPickGame && !spin.IsFreeSpin)
            spin.Say("game", 1);
    }

    static void Win(Draft spin)
    {
        spin.Strew(Symbols.Bonus, 3, 3);
        spin.PickBet = spin.State.Bet;
    }
}
