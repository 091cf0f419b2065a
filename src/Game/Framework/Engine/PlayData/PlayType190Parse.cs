using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Cells that show a factor.</summary>
public class PlayType190Parse : PlayTypeParseBase
{
    public Dictionary<int, int[]> rateIconMap = [];

    public PlayType190Parse(string data) : base(PlayType.Type_190_ZeduzEradu)
    {
        foreach (PlayTexts group in new PlayText(data).FilledItems('-', between: '|'))
            rateIconMap.Add(group[0].Int(), [.. group[1].Ints()]);
    }
}
