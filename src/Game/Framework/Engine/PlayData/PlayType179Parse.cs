using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A respin in which some columns stay.</summary>
public class PlayType179Parse : PlayTypeParseBase
{
    public Dictionary<int, int> wildInfoMap = [];
    public int respinTime = -1, respinTotalTime = 1;

    /// <summary>Counted from 1.</summary>
    public List<int> stopCols = [];

    public PlayType179Parse(string data) : base(PlayType.Type_179_RuvedudEdevuda)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        foreach (PlayTexts wild in s.Optional(0)?.Items('-') ?? [])
            wildInfoMap.Add(wild[0].Int(), wild[1].Int());
        respinTime = s.Optional(1)?.Int() ?? -1;
        stopCols = s.Optional(2)?.Ints() ?? [];
    }

    public override (int left, int total)? Respins => (respinTime, respinTotalTime);
}
