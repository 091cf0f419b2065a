using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Prizes that fly in when the respins start, are locked and collected at their end.</summary>
public class PlayType157Parse : PlayTypeJackpotParse
{
    public int respinTriggerType;
    public int respinLeftTime, respinTotalTime;

    /// <summary>Cell, a number and the cell it comes from, joined by "~".</summary>
    public List<string>? bonusPreInfoLs;

    /// <summary>Cell and value joined by "~"; a value below 0 is the number of a jackpot.</summary>
    public List<string>? bonusInfoLs;

    /// <summary>Where a prize comes from, and where it goes.</summary>
    public Dictionary<int, int>? flyFromTo;

    /// <summary>The option that was chosen, and all options.</summary>
    public string? pickInfo;

    public string? panelRateInfo;
    public long bonusReword, jackpotsReword;

    /// <summary>What the respins have won; else -1.</summary>
    public long totalWin = -1;

    public PlayType157Parse(string data) : base(PlayType.Type_157_RiduvovIzuzede2_Respin)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        ReadJackpots(s.Optional(0));
        respinTriggerType = s.Optional(1)?.Int() ?? 0;
        if (s.Optional(2)?.Cut('-') is { } respins)
        {
            respinTotalTime = respins[1].Int();
            respinLeftTime = respinTotalTime - respins[0].Int(); // it counts those used
        }
        if (s.Optional(3) is { } before)
            ParsePreBonus(before.Text);
        if (s.Optional(4) is { } bonus)
            ParseBonus(bonus.Text);
        pickInfo = s.Optional(5)?.Text;
        panelRateInfo = s.Optional(6)?.Text;
        bonusReword = s.Optional(7)?.Long() ?? 0;
        jackpotsReword = s.Optional(8)?.Long() ?? 0;
        totalWin = s.Optional(9)?.Long() ?? -1;
    }

    public override (int left, int total)? Respins => (respinLeftTime, respinTotalTime);

    public void ParseBonus(string bonusStr) => bonusInfoLs = new PlayText(bonusStr).Texts();

    public void ParsePreBonus(string bonusStr)
    {
        bonusPreInfoLs = new PlayText(bonusStr).Texts();
        flyFromTo = GetTriggerFlyFromTo();
    }

    public Dictionary<int, int>? GetTriggerFlyFromTo() =>
        bonusPreInfoLs?.Select(item => new PlayText(item).Cut('~')).ToDictionary(bonus => bonus[2].Int(), bonus => bonus[0].Int());

    public string GetPreLockReword(int lockIndex) => FindItem(bonusPreInfoLs, lockIndex);

    public string GetLockReword(int lockIndex) => FindItem(bonusInfoLs, lockIndex);
}
