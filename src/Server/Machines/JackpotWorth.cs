namespace Server.Machines;

/// <summary>What a jackpot pays: it holds so much at any bet, and grows with the stake. The game shows it for whatever bet is set.</summary>
public readonly record struct JackpotWorth(long Held, double Growth)
{
    public long At(long stake) => Held + (long)(Growth * stake);
}
