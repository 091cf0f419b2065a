/*
 * Decodes sections joined by "_": the first is read unconditionally, each later one only if
 * present.
 */
namespace Game.Framework.Engine;

/// <summary>A wheel and where it stops.</summary>
public class PlayType212Parse : PlayTypeParseBase
{
    public bool isCol3SpeedUp;
    public List<double>? values;
    public int index;
    public double win;

    public PlayType212Parse(string data)
    {
        playType = PlayType.Type_212_VuvaZizid;
        var sections = new Fields(data, '_', playType.ToString());
        isCol3SpeedUp = sections.Int(0) == 1;
        if (sections.Has(1))
            values = [.. sections.Split(1).Floats().Select(value => (double)value)];
        // Without this section index stays 0, so a missing stop can't be told from a sent 0.
        if (sections.Has(2))
            index = sections.Int(2);
        if (sections.Has(3))
            win = sections.Float(3);
    }
}
