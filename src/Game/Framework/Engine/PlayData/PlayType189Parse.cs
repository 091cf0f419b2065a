using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Coins on the reels, and frames that collect them.</summary>
public class PlayType189Parse : PlayTypeJackpotParse
{
    public List<string> KuangPosList = [];
    public List<int> coinsPosList = [];
    public Dictionary<int, string> coinsBonusDic = [];

    /// <summary>The coins haven't sounded yet.</summary>
    public bool needPlayAudio;

    /// <summary>Columns after which the next one spins longer.</summary>
    public List<string> SpeedUpList = [];

    public List<string> hasBonusList = [];

    public PlayType189Parse(string data) : base(PlayType.Type_189_ZezuriduvazeVuri2)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        KuangPosList = s.Optional(1)?.Texts() ?? [];
        foreach (PlayTexts coin in s.Optional(2)?.Items('~') ?? [])
        {
            coinsPosList.Add(coin[0].Int());
            coinsBonusDic.Add(coin[0].Int(), coin[2].Text);
            needPlayAudio = true;
        }
        SpeedUpList = s.Optional(3)?.Texts() ?? [];
        hasBonusList = s.Optional(4)?.Texts() ?? [];
    }
}
