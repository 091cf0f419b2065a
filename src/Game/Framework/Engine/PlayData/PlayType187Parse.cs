using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Coins on the reels, one of which may double.</summary>
public class PlayType187Parse : PlayTypeJackpotParse
{
    /// <summary>The kind of free spins.</summary>
    public int jackpotType = 1;

    /// <summary>Says that the free spins are played again, unless it is 0.</summary>
    public int jackpotType2;

    public List<int> coinsPosList = [];
    public Dictionary<int, string> coinsBonusDic = [];
    public int doublePos = -1;
    public long doubleBonus;

    /// <summary>Pieces that light up, in this order.</summary>
    public List<string> jihuoList = [];

    public PlayType187Parse(string data) : base(PlayType.Type_187_ZerudaVurur2)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        jackpotType = s.Optional(1)?.Int() ?? 1;
        foreach (PlayTexts coin in s.Optional(2)?.Items('~') ?? [])
        {
            coinsPosList.Add(coin[0].Int());
            coinsBonusDic.Add(coin[0].Int(), coin[1].Text);
        }
        if (s.Optional(3)?.Cut('~') is { } doubled)
            (doublePos, doubleBonus) = (doubled[0].Int(), doubled[1].Long());
        if (s.Optional(5) is { } again)
            jackpotType = jackpotType2 = again.Int();
        jihuoList = s.Optional(6)?.Texts() ?? [];
    }
}
