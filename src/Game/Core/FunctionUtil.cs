namespace Game.Core;

/// <summary>Small services for every view: here the texts of numbers and times, and log lines.</summary>
public static partial class FunctionUtil
{
    const double Thousand = 1e3, Million = 1e6, Billion = 1e9;

    /// <summary>Two decimals always: 1.50K.</summary>
    public static string MomeyConvert(long money) => money switch
    {
        >= 1_000_000_000 => Fixed(money / Billion, "n2") + "B",
        >= 1_000_000 => Fixed(money / Million, "n2") + "M",
        < 1000 => money.ToString("n0"),
        _ => Fixed(money / Thousand, "n2") + "K",
    };

    /// <summary>At most some decimals: 1.5K. One decimal gives none.</summary>
    public static string MomeyConvert2(long money, int retainCount = 2)
    {
        (double unit, string suffix) = money switch
        {
            >= 1_000_000_000 => (Billion, "B"),
            >= 1_000_000 => (Million, "M"),
            _ => (Thousand, "K"),
        };
        if (money < 1000)
            return money.ToString("n0");
        return (money % (long)unit == 0 ? Plain(money / unit) : Fixed(money / unit, AtMost(retainCount))) + suffix;
    }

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

    /// <summary>Without rounding: up to 15 digits.</summary>
    static string Plain(double value) => value.ToString("G15");
}
