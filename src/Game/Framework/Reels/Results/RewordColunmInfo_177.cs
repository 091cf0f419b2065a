namespace Game.Framework.Reels.Results;

/// <summary>A prize, and those among which it seems to be drawn.</summary>
public class RewordColunmInfo_177(int rewordIndex1, List<long> ramdomOptions1)
{
    public int rewordIndex = rewordIndex1;
    public List<long> ramdomOptions = ramdomOptions1;
}
