namespace Game.Framework.Reels.Results;

/// <summary>Scatters that have won, written as 0,symbol,cells with "_" between the cells.</summary>
public class SpecialInfo
{
    public List<GridLocation>? scatrerIndexs;
    public string content;

    public SpecialInfo(string dataStr)
    {
        content = dataStr;
        var parts = new Fields(dataStr, ',', "special");
        if (parts.Has(2))
            scatrerIndexs = GridLocation.Find(parts.Split(2, '_').Ints());
    }
}
