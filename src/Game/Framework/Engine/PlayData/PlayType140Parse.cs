using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Roses that carry bets, and their respins.</summary>
public class PlayType140Parse : PlayTypeJackpotParse
{
    const int NoBet = -100;

    /// <summary>Cell and bet, before the spin.</summary>
    public List<(int slot, int bet)> rosePreInfo = [];

    public int respinLeftTime = -1, respinTotalTime = -1;

    /// <summary>Cell, a number and the bet, after the spin.</summary>
    public List<(int slot, int number, int bet)>? roseEndInfo;

    public List<int>? goldenRose;
    public long curJackpotValue, jackpotTotalValue;

    /// <summary>What the respins have won, at their end; else -1.</summary>
    public long respinTotal = -1;

    public PlayType140Parse(string data) : base(PlayType.Type_140_RedevureRozaru2)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        PlayTexts jackpots = s[0].Cut(',');
        (miniValue, minorValue, majorValue) = (jackpots[0].Long(), jackpots[1].Long(), jackpots[2].Long());
        if (s.Present(1) is { } before)
            rosePreInfo = [.. before.FilledItems('~').Select(rose => (rose[0].Int(), rose[1].Int()))];
        respinLeftTime = s.Present(2)?.Int() ?? -1;
        respinTotalTime = s.Present(3)?.Int() ?? -1;
        if (s.Present(4) is { } after)
            roseEndInfo = [.. after.FilledItems('~').Select(rose => (rose[0].Int(), rose[1].Int(), rose[2].Int()))];
        if (s.Present(5) is { } golden)
            goldenRose = [.. golden.FilledItems('~').Select(rose => rose[0].Int())];
        curJackpotValue = s.Present(6)?.Long() ?? 0;
        jackpotTotalValue = s.Present(7)?.Long() ?? 0;
        respinTotal = s.Present(8)?.Long() ?? -1;
    }

    public override bool WonJackpot => curJackpotValue > 0;

    /// <summary>Of the jackpot that a rose has brought, as the jackpots' popup knows it.</summary>
    public string JackpotName => rosePreInfo.Find(rose => rose.bet < 0).bet switch { -1 => "Minor", -2 => "Major", -3 => "Mega", _ => "" };

    public override (int left, int total)? Respins => (respinLeftTime, respinTotalTime);

    public bool IsRespin => respinTotalTime >= 1 && respinLeftTime < respinTotalTime;

    public bool IsGlodenRose(int iconIndex) => goldenRose?.Contains(iconIndex) == true;

    /// <summary>-100 for a cell without a rose.</summary>
    public int GetRosePreBet(int iconIndex)
    {
        foreach ((int slot, int bet) in rosePreInfo)
            if (slot == iconIndex)
                return bet;
        return NoBet;
    }

    /// <summary>-100 for a cell without a rose.</summary>
    public int GetRoseEndBet(int iconIndex)
    {
        foreach ((int slot, _, int bet) in roseEndInfo ?? [])
            if (slot == iconIndex)
                return bet;
        return NoBet;
    }
}
