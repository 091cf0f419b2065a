using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Columns that spin longer.</summary>
public class PlayType155Parse(string data) : PlayTypeParseBase(PlayType.Type_155_ZoredovOdir2_JiaSu)
{
    public List<int> jiasuLie = new PlayText(data).Ints();

    public bool CheckColSpeed(int colIndex) => jiasuLie.Contains(colIndex);
}
