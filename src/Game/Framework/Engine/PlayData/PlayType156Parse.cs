using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Collected jackpot symbols.</summary>
public class PlayType156Parse : PlayTypeJackpotParse
{
    public List<int>? lockIndexLs;

    /// <summary>What was won: 1 Mini to 4 Grand.</summary>
    public int jackpot = -1;

    public long win;

    public PlayType156Parse(string data) : base(PlayType.Type_156_Vudavor4_Jackpot)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        lockIndexLs = s.Optional(1)?.Ints();
        jackpot = s.Optional(2)?.Int() ?? -1;
        win = s.Optional(3)?.Long() ?? 0;
    }

    public override bool WonJackpot => jackpot > 0;
}
