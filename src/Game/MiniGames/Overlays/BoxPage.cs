namespace Game.MiniGames.Overlays;

/// <summary>The record of a page of treasure boxes: what they hold, in which order picks find it, and what the game came to.</summary>
readonly struct BoxPage(string record)
{
    readonly Fields m_fields = new(record, '|', "page of boxes");

    public enum Kind { Coins, Multiplier, Picks, Jackpot }

    public bool Exists => m_fields.Any;

    /// <summary>Jackpots have the values -1 (Mini) to -4 (Grand).</summary>
    public (Kind Kind, long Value)[] Boxes => [.. m_fields.Split(0).Each('~').Select(box => ((Kind)box.Int(1), box.Long(2)))];

    public List<int> Order => m_fields.Split(1).Ints();
    public long Win => m_fields.Long(2);
    public int Rate => m_fields.Int(3);
}
