using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>What a special column has won.</summary>
public class PlayType172Parse : PlayTypeParseBase
{
    /// <summary>A factor, or a jackpot: -1 Minor, -2 Major, -3 Grand.</summary>
    public int type;

    public long value;

    public PlayType172Parse(string data) : base(PlayType.Type_172_Vodeder7772_RewordType)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        if (s.Count > 1)
            (type, value) = (s[0].Int(), s[1].Long());
    }

    public override bool WonJackpot => type < 0;
}
