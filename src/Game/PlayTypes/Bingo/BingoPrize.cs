using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.PlayTypes.Bingo;

/// <summary>A prize of the bingo is coins, or a jackpot from -1 Mini to -4 Grand.</summary>
public static class BingoPrize
{
    static readonly (string Name, Color Color)[] s_jackpots =
        [("MINI", Style.Rgb(0, 255, 44)), ("MINOR", Style.Rgb(79, 175, 255)), ("MAJOR", Style.Rgb(249, 107, 255)), ("GRAND", Style.Rgb(255, 0, 53))];

    public static (string Name, Color Color)? Jackpot(long prize) => prize is >= -4 and < 0 ? s_jackpots[-prize - 1] : null;

    public static string Text(long prize) => Jackpot(prize)?.Name ?? FunctionUtil.MomeyConvert2(prize, NewSlotModel.Instance.defaultRetainCount);
}
