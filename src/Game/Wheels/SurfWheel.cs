namespace Game.Wheels;

/// <summary>What a spin says of the wheel with up to three pointers.</summary>
readonly struct SurfWheel(string[]? data)
{
    readonly Fields m_fields = new(string.Join('_', data ?? []), '_', "surf wheel");

    /// <summary>The cells that have won the wheel; there is a pointer for each.</summary>
    public List<int> Cells => m_fields.Split(1).Ints();

    /// <summary>The jackpot on the wheel.</summary>
    public JackpotTier Tier =>
        ((JackpotTier[])[JackpotTier.Mini, JackpotTier.Minor, JackpotTier.Major, JackpotTier.Grand, JackpotTier.Mega])[Math.Clamp(m_fields.Int(2), 0, 4)];

    public string TierName => Tier.ToString().ToUpperInvariant();

    /// <summary>Multipliers of the stake, which both halves of the wheel show; -1 is the jackpot.</summary>
    public List<float> Values => m_fields.Split(3).Floats();

    /// <summary>The segments under the pointers.</summary>
    public List<int> Winners => m_fields.Split(4).Ints();

    public long Win => m_fields.Long(5);
}
