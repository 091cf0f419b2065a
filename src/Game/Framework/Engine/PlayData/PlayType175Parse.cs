using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Chilies that fly and change symbols; the one that pays a jackpot writes it into <see cref="type"/> when it arrives.</summary>
public class PlayType175Parse : PlayTypeJackpotParse
{
    const int IdLength = 2;

    public long betValue;

    /// <summary>By the chili's two letters: cell, kind and prize joined by "~".</summary>
    public Dictionary<string, string> ChiliDir = [];

    public List<string> ChangeWildPos = [];
    public List<string> BonusChiliIndex = [];
    public int type;
    public long JackpotBonus;

    public PlayType175Parse(string data) : base(PlayType.Type_175_DirarEzazi_Jackpot)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        if (s.Count < 2)
            return;
        ReadJackpots(s[0]);
        betValue = s[1].Long();
        foreach (string chili in s.Present(2)?.Texts() ?? [])
        {
            ChiliDir.Add(chili[..IdLength], chili[(IdLength + 1)..]);
            ChangeWildPos.Add(new PlayText(chili).Cut('~')[1].Text);
        }
        BonusChiliIndex = s.Present(3)?.Texts() ?? [];
    }

    public override bool WonJackpot => type < 0;
}
