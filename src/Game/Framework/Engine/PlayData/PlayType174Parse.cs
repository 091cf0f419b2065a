using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A scatter with a factor and perhaps a jackpot.</summary>
public class PlayType174Parse : PlayTypeJackpotParse
{
    /// <summary>Cell, factor and, if there is one, the number of a jackpot.</summary>
    public List<int[]>? scatterInfos;

    public List<int[]>? rewordInfos;

    /// <summary>What the free spins are multiplied with.</summary>
    public int rewordRate = -1;

    public int rewordJackpotType;
    public long rewordJackpotValue;

    public PlayType174Parse(string data) : base(PlayType.Type_174_VurivavoVedorid)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        if (s.Optional(1) is { } scatter)
            scatterInfos = [[.. scatter.Ints('~')]];
        if (s.Optional(2)?.Cut('-') is not { } reward)
            return;
        rewordRate = reward[0].Int();
        rewordInfos = [[rewordRate]];
        if (reward.Count > 1 && scatterInfos is [[_, _, var jackpot, ..]])
        {
            rewordJackpotType = jackpot;
            _ = long.TryParse(reward[1].Text, out rewordJackpotValue);
        }
    }

    public override bool WonJackpot => rewordJackpotType != 0 && rewordJackpotValue != 0;

    public int[]? GetScatterInfoBySlotIndex(int slotIndex) => scatterInfos?.Find(scatter => scatter[0] == slotIndex);
}
