/*
 * Turns a spin's comma-separated text into a list of column numbers once, so that later checks
 * only search that list.
 */
namespace Game.Framework.Engine;

/// <summary>Columns that spin longer.</summary>
public class PlayType155Parse : PlayTypeParseBase
{
    public List<int> jiasuLie;

    public PlayType155Parse(string data)
    {
        playType = PlayType.Type_155_ZoredovOdir2_JiaSu;
        jiasuLie = new Fields(data, ',', playType.ToString()).Ints();
    }

    public bool CheckColSpeed(int colIndex) => jiasuLie.Contains(colIndex);
}
