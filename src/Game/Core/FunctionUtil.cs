using System.Globalization;
using Game.Framework.Engine;

namespace Game.Core;

/// <summary>Small services for every view: here the texts of numbers and times, and log lines.</summary>
public static partial class FunctionUtil
{
    static readonly (long Size, string Sign)[] s_units = [(1_000_000_000, "B"), (1_000_000, "M"), (1000, "K")];

    /// <summary>Two decimals always: 1.50K.</summary>
    public static string MomeyConvert(long money) =>
        UnitOf(money) is var (size, sign) ? Fixed(money / (double)size, "n2") + sign : $"{money:n0}";

    /// <summary>At most some decimals: 1.5K. One decimal gives none.</summary>
    public static string MomeyConvert2(long money, int retainCount = 2) =>
        UnitOf(money) is not var (size, sign) ? $"{money:n0}"
        : (money % size == 0 ? Plain(money / (double)size) : Fixed(money / (double)size, AtMost(retainCount))) + sign;

    /// <summary>Whole units, the rest cut off: 12,999 is 12K. Less than ten keep a decimal, or different prizes would read alike: 1.5K.</summary>
    /// <param name="units">Those that the text may use.</param>
    public static string ChangeKM(long money, string units = "KMB")
    {
        if (UnitOf(money, units) is not var (size, sign))
            return $"{money:n0}";
        decimal amount = money < 10 * size ? money / (size / 10) / 10m : money / size;
        return amount + sign;
    }

    /// <summary>Some bets without rounding: 1.234M.</summary>
    public static string GetBetStr(int count, out long rewordOut)
    {
        long amount = rewordOut = NewSlotModel.Instance.totalBet * count;
        return UnitOf(amount) is var (size, sign) ? Plain(amount / (double)size) + sign : $"{amount}";
    }

    /// <summary>The largest that fits into the amount.</summary>
    static (long Size, string Sign)? UnitOf(long money, string units = "KMB")
    {
        foreach ((long size, string sign) in s_units)
            if (money >= size && units.Contains(sign))
                return (size, sign);
        return null;
    }

    /// <summary>Reads "1.5M", "20K" or a plain number; null when it is none.</summary>
    public static decimal? ReadAmount(string text)
    {
        (long size, string sign) = Array.Find(s_units, unit => text.EndsWith(unit.Sign, StringComparison.Ordinal));
        return decimal.TryParse(text.AsSpan(0, text.Length - (sign?.Length ?? 0)), CultureInfo.InvariantCulture, out decimal number)
            ? number * Math.Max(1, size)
            : null;
    }

    /// <summary>A whole number that the server wrote, with its thousands set apart. Empty when it is none.</summary>
    public static string Grouped(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? $"{number:n0}" : "";

    /// <summary>An amount with two decimals, unless it is whole.</summary>
    public static string Exact(double coins) => Math.Round(coins, 2) % 1 == 0 ? $"{coins:n0}" : $"{coins:n2}";

    /// <summary>The value in units of a factor, without a suffix.</summary>
    public static string ConvertNumber(float value, int factor = 100, int retainCount = 2)
    {
        float quotient = value / factor;
        if (!(quotient >= 1))
            return Fixed(value, "n0");
        return value % factor != 0 ? Fixed((double)value / factor, AtMost(retainCount)) : Plain((double)value / factor);
    }

    /// <summary>Total hours, minutes and seconds: 25:01:01.</summary>
    public static string FormatTime_Day_Or_HHMMSS(float time)
    {
        long seconds = Math.Max(0, (long)time);
        return $"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}";
    }

    /// <param name="color">Six hexadecimal digits.</param>
    public static void Log(string content, string color = "ffffff") =>
        Engine.Log.Info($"<color=#{color}>{(float)Engine.World.Current.Now}  {content}</color>");

    static string AtMost(int decimals) => decimals >= 2 ? "0." + new string('#', decimals) : "n0";

    /// <summary>Halves go away from zero, also where the nearest double lies below: 1.005 is 1.01.</summary>
    static string Fixed(double value, string format) =>
        Math.Abs(value) < 1e15 ? ((decimal)value).ToString(format) : value.ToString(format);

    /// <summary>A number without rounding: up to 15 digits.</summary>
    static string Plain(double value) => value.ToString("G15");
}
