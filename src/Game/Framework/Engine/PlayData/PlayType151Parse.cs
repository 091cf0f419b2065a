using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Turning wilds and a wheel.</summary>
public class PlayType151Parse : PlayTypeJackpotParse
{
    /// <summary>Cells that the frame of the free spins passes over.</summary>
    public List<int>? freespinWildPos;

    public float betValue;
    public int turnCostTime = -1;
    public List<int>? turnWildPos;
    public string? whreelData;
    public int whreelResult = -1;

    /// <summary>What the wheel wins.</summary>
    public long totalJackpot;

    public string? miniGameData;

    public PlayType151Parse(string data) : base(PlayType.Type_151_ZezorIvidirer)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        freespinWildPos = s.Optional(0)?.Ints();
        ReadJackpots(s.Present(1));
        betValue = s.Present(2)?.Float() ?? 0;
        turnCostTime = s.Present(3)?.Int() ?? -1;
        turnWildPos = s.Optional(4)?.Ints();
        whreelData = s.Present(5)?.Text;
        whreelResult = s.Present(6)?.Int() ?? -1;
        totalJackpot = s.Present(7)?.Long() ?? 0;
        miniGameData = s.Present(8)?.Text;
    }
}
