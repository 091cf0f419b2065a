namespace Game.Data.Machine;

/// <summary>The shape of the reels and the symbols that fill them while no result is there.</summary>
public partial class SlotsMachineDB
{
    public int m_RowCount = 5; // number of reels
    public int m_IconInRowCount = 5; // cells of the tallest reel
    public int m_AllIconCount = 15; // cells of the grid
    public List<int> m_IconEachRow = []; // cells of each reel, for example 3,4,5,4,3
    public List<int> m_AddIconEachRow = []; // first cell of each reel, then the total
    public int m_RowPexL = 184; // cell width in pixels
    public int m_RowPexW = 184; // cell height in pixels
    public Dictionary<int, List<string>> m_Imgs = []; // for each reel, the strip laid out on it
    public List<int> m_OldRandIcon = []; // base pieces of the big symbols drawn last
}
