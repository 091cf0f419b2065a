using System.Xml.Linq;

namespace Server.Commerce;

/// <summary>A perk that lasts some minutes, like double experience, or an amount of something, like VIP points.</summary>
/// <param name="Kind">As the game numbers them.</param>
public sealed record Booster(int Kind, int Minutes = 0, long Amount = 1)
{
    public const int TurboWheel = 1, SuperPiggy = 2, DoubleExperience = 3, CocktailFrenzy = 4, DoubleCashBack = 5, LevelBoost = 6;
    public const int VipPoints = 11;

    /// <summary>A day in minutes.</summary>
    public const int Day = 24 * 60;

    public bool IsTimed => Minutes > 0;

    /// <param name="time">Name of the attribute with its seconds.</param>
    public XElement Write(string time)
    {
        XElement element = Write(time, Minutes * 60);
        element.SetAttributeValue("displayTime", Duration);
        return element;
    }

    /// <summary>Left to itself the game counts in minutes.</summary>
    string? Duration => Minutes switch
    {
        Day => "1 Day",
        > Day => $"{Minutes / Day} Days",
        > 60 => $"{Minutes / 60} Hours",
        _ => null,
    };

    public XElement Write(string time, long seconds) =>
        Xml.Element("prop", ("type", Kind), ("m", Amount), (time, IsTimed ? seconds : null));
}
