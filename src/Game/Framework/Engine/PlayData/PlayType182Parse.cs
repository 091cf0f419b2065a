using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Panels that are stacked by respins.</summary>
public class PlayType182Parse : PlayTypeParseBase
{
    public long betValue;
    public int respinTime = -1, respinTotalTime = 2;

    /// <summary>The panel to activate next.</summary>
    public int panelIndex = -1;

    public int collectCount, freespinCount;
    public string? fixPanelInfo;
    public List<int>? scatterIndexs;

    public PlayType182Parse(string data) : base(PlayType.Type_182_RavudOzeda)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        betValue = s.Optional(0)?.Long() ?? 0;
        respinTime = s.Optional(1)?.Int() ?? -1;
        panelIndex = s.Optional(2)?.Int() ?? -1;
        collectCount = s.Optional(3)?.Int() ?? 0;
        freespinCount = s.Optional(4)?.Int() ?? 0;
        fixPanelInfo = s.Optional(5)?.Text;
        scatterIndexs = s.Optional(6)?.Ints();
    }

    public override (int left, int total)? Respins => (respinTime, respinTotalTime);
}
