using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Free spins counted on cells.</summary>
public class PlayType214Parse : PlayTypeParseBase
{
    /// <summary>The free spins that lie on cells, by column and row joined by "_".</summary>
    public Dictionary<string, int> gridTimeDic = [];

    public PlayType214Parse(string data) : base(PlayType.Type_214_VirizOriviza)
    {
        foreach (PlayTexts item in new PlayText(data).Cut('_')[0].Items('-'))
        {
            GridLocation cell = Cell(item[0].Int());
            gridTimeDic.Add($"{cell.colIndex}_{cell.rowIndex}", item[1].Int());
        }
    }
}
