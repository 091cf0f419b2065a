using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Wilds that fall from some cells.</summary>
public class PlayType173Parse : PlayTypeParseBase
{
    public List<int> seaGodPos;
    public int totalCount;

    /// <summary>1: all fall together.</summary>
    public int viewType;

    public List<(int slot, int rate)>? boxInfos;

    public PlayType173Parse(string data) : base(PlayType.Type_173_VurivavoVedorid)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        seaGodPos = s[0].Ints();
        totalCount = s.Optional(1)?.Int() ?? 0;
        viewType = s.Optional(2)?.Int() ?? 0;
        if (s.Optional(3) is { } boxes)
            boxInfos = [.. boxes.Items('-').Select(box => (box[0].Int(), box[1].Int()))];
    }

    /// <summary>The factor of a cell's wild, or -1.</summary>
    public int GetRateBySlotIndex(int slotIndex)
    {
        foreach ((int slot, int rate) in boxInfos ?? [])
            if (slot == slotIndex)
                return rate;
        return -1;
    }
}
