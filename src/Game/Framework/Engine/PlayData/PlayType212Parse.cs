using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A wheel and where it stops.</summary>
public class PlayType212Parse : PlayTypeParseBase
{
    public bool isCol3SpeedUp;
    public List<double>? values;
    public int index;
    public double win;

    public PlayType212Parse(string data) : base(PlayType.Type_212_VuvaZizid)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        isCol3SpeedUp = s[0].Int() == 1;
        values = s.Present(1)?.Texts().ConvertAll(double.Parse);
        index = s.Present(2)?.Int() ?? 0;
        win = s.Present(3)?.Double() ?? 0;
    }
}
