namespace Game.Framework.Reels.Layouts;

/// <summary>A pay line: its number, a word and its cells, with single blanks between them.</summary>
public class LineConfig
{
    public int lineIndex;
    public List<int> posIndexs;

    public LineConfig(string lineCfg)
    {
        var line = new Fields(lineCfg, ' ', "pay line");
        lineIndex = line.Int(0);
        posIndexs = line.Split(2).Ints();
    }
}
