/*
 * Holds the cells of multiplying wilds and their number, read from two sections joined by "_".
 */
namespace Game.Framework.Reels.Results;

/// <summary>Wilds that multiply what they win.</summary>
public class WildMul81Info
{
    public int bet;
    public List<GridLocation> indexs = [];

    public WildMul81Info(string? dataStr)
    {
        // Null leaves no cells and a bet of 0.
        if (dataStr is null)
            return;
        var sections = new Fields(dataStr, '_', "wildMul81");
        indexs = GridLocation.Find(sections.Split(0).Ints());
        bet = sections.Int(1);
    }

    public bool CheckInIndexs(GridLocation iconColIndex) => indexs.Contains(iconColIndex);
}
