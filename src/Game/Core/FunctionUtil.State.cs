/*
 * Judges the shape of the screen, the platform and the machine in play, and picks colours for
 * amounts and jackpot names. Each answer is worked out anew from the current world, the slot
 * singletons and Style, and nothing is stored here. Colour requests for text try the jackpot names
 * first and then go on to the rule for amounts.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.Core;

/// <summary>Here: tests of the screen and of the running machine, and the colours of amounts.</summary>
public static partial class FunctionUtil
{
    /// <summary>
    /// Width over height: 1920 by 1080 gives about 1.78, the same screen upright 0.5625. The shape
    /// tests below compare this with a single bound each.
    /// </summary>
    public static float Screen_W_H_Ratio() => World.Current.ScreenSize.X / World.Current.ScreenSize.Y;

    public static float Screen_H_W_Ratio() => World.Current.ScreenSize.Y / World.Current.ScreenSize.X;

    /// <summary>Extra wide.</summary>
    public static bool IsIphoneXResolution() => Screen_W_H_Ratio() > 2.08f;

    /// <summary>Extra tall.</summary>
    public static bool IsIphoneXResolution_V() => Screen_W_H_Ratio() <= 0.47f;

    /// <summary>Nearly square, on its side.</summary>
    public static bool IsIpadResolution_H() => Screen_W_H_Ratio() < 1.42f;

    /// <summary>Nearly square, upright.</summary>
    public static bool IsIpadResolution_V() => Screen_W_H_Ratio() > 0.7f;

    /// <summary>
    /// Has a lower bound only: an upright 3:4 screen passes with 0.75, and so does any landscape
    /// one.
    /// </summary>
    public static bool IsEqualOrLargerIpadResolution() => Screen_W_H_Ratio() >= 0.69f;

    public static bool IsNormalResolution() => Screen_W_H_Ratio() > 0.5f;

    public static bool IsAmazondeviceResolution() => Environment.MachineName.ToLowerInvariant().Contains("amazon");

    /// <summary>
    /// A desktop Mac counts as well.
    /// </summary>
    public static bool IsIos() => OperatingSystem.IsMacOS() || OperatingSystem.IsIOS();

    /// <summary>The machine being played runs on the configurable framework.</summary>
    public static bool IsNewFramework() => NewSlotCtrl.Instance.Exists();

    /// <summary>
    /// The framework is tested first, so FreespinManager is not touched while another kind of
    /// machine runs.
    /// </summary>
    public static bool IsInNewFrameworkFreespin() => IsNewFramework() && FreespinManager.Instance.IsInFreespin;

    public static bool IsEnterNewFrameworkFreespin() => IsNewFramework() && FreespinManager.Instance.IsEnterFreespin;

    public static bool IsOuterNewFrameworkFreespin() => IsNewFramework() && FreespinManager.Instance.IsOuterFreespin;

    /// <summary>A portrait machine is being played.</summary>
    public static bool IsVerticalVersion() => NewSlotModel.Instance.curMission is { StandOnEnd: 1 };

    public static Color GetLabelColor(long value) => GetLabelColor(value, Style.UseNormalColorFilter);

    public static Color GetLabelColor(string value) => GetLabelColor(value, Style.UseNormalColorFilter);

    public static Color GetLabelColor(long value, bool useNormalColorFilter) => GetLabelNormalValueColor(value, useNormalColorFilter);

    /// <summary>A jackpot's name has its own colour; an amount may have separators.</summary>
    public static Color GetLabelColor(string value, bool useNormalColorFilter) =>
        JackpotColor(value)
        ?? (long.TryParse(value.Replace(",", ""), out long amount)
            ? GetLabelNormalValueColor(amount, useNormalColorFilter)
            : Style.Label_Normal_Color_Yellow);

    /// <summary>
    /// Any name that is not a jackpot gets the green of "Mini"; it is not read as an amount.
    /// </summary>
    public static Color GetLabelJackpotValueColor(string value) => JackpotColor(value) ?? Style.Label_Mini_Color_Green;

    /// <summary>With the filter the colour tells how many bets the amount is worth.</summary>
    public static Color GetLabelNormalValueColor(long value, bool useNormalColorFilter = false)
    {
        if (!useNormalColorFilter)
            return Style.Label_Normal_Color_Yellow;
        NewSlotModel model = NewSlotModel.Instance;
        // A bet of 0 counts as rate 0, which avoids dividing by zero. The division drops the
        // remainder: 2,999 at a bet of 1,000 is rate 2.
        long rate = model.totalBet == 0 ? 0 : value / model.totalBet;
        // Each limit belongs to the colour above it. With limits of 5 and 10, rate 4 is blue, 5 is
        // purple and 10 is yellow.
        return rate < model.labelRateColorLimitMap[0] ? Style.Label_Normal_Color_Blue
            : rate < model.labelRateColorLimitMap[1] ? Style.Label_Normal_Color_Purple
            : Style.Label_Normal_Color_Yellow;
    }

    /// <summary>
    /// Matches the exact spelling, case included. Null means no jackpot and leaves the fallback to
    /// the caller.
    /// </summary>
    static Color? JackpotColor(string name) => name switch
    {
        "Mini" => Style.Label_Mini_Color_Green,
        "Minor" => Style.Label_Minor_Color_Blue,
        "Major" => Style.Label_Major_Color_Purple,
        "Grand" => Style.Label_Grand_Color_Red,
        _ => null,
    };
}
