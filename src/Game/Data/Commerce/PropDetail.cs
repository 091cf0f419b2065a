namespace Game.Data.Commerce;

/// <summary>One booster: a perk for some time, or some of something.</summary>
public class PropDetail
{
    /// <summary>A <see cref="PropType"/>.</summary>
    public int propType;

    /// <summary>The amount; of cards "count-least stars-of stars".</summary>
    public string? data;

    public float leftTime;

    /// <summary>The server's words in place of the countdown and of the name.</summary>
    public string? displayTime, serverDesc;

    /// <summary>The boosters inside an element.</summary>
    /// <param name="time">Name of the attribute with the seconds left.</param>
    public static List<PropDetail> ReadAll(Reply element, string time = "time") =>
        [.. element.All("prop").Select(prop => new PropDetail
        {
            propType = prop.Int("type"),
            data = prop.Text("m", null),
            leftTime = prop.Float(time),
            displayTime = prop.Text("displayTime", null),
            serverDesc = prop.Text("desc", null),
        })];

    /// <summary>The name that the player reads.</summary>
    /// <param name="isBuyed">In the list of what a purchase brought.</param>
    public static string GetPropDesc(PropDetail data, bool isBuyed) => (PropType)data.propType switch
    {
        PropType.Turbowheel => "TURBO WHEEL",
        PropType.Superpiggy => "SUPER PIGGY",
        PropType.Xpx2 => "XP X2",
        PropType.CocktailFrenzy => "COCKTAIL FRENZY",
        PropType.CashBack2x => "CASH BACK X2",
        PropType.LevelBoost => "LEVEL BOOST",
        PropType.AmazingCard => isBuyed ? "AMAZING CARD" : $"{data.Cards[0]} AMAZING CARDS",
        PropType.Dice or PropType.Dice2 => "DICES",
        PropType.Picks or PropType.Gift or PropType.Gift2 => "PICKS",
        PropType.VipPoints => "VIP POINTS",
        PropType.LuckySticker => "LUCKY STICKER",
        PropType.MatchMania => "MATCH MANIA",
        PropType.MatchUpMagic => "MATCH UP MAGIC",
        PropType.Scratch => "SCRATCH CARDS",
        _ => "",
    };

    /// <summary>How much of it, or for how long.</summary>
    public static string GetPropInfo(PropDetail data, bool isBuyed) => (PropType)data.propType switch
    {
        >= PropType.Turbowheel and <= PropType.LevelBoost => data.TimeText,
        PropType.AmazingCard when isBuyed => "+" + data.Cards[0],
        PropType.AmazingCard => data.Cards is [_, var least, var stars, ..] ? $"Min {least} of {stars} Stars" : "",
        PropType.Dice or PropType.Picks or PropType.Gift or PropType.Gift2 or PropType.Dice2 or PropType.Scratch => "+" + data.Amount,
        PropType.VipPoints => data.Amount + " VIP Points",
        PropType.LuckySticker => "+1",
        PropType.MatchMania or PropType.MatchUpMagic => isBuyed ? "Activated" : "Available",
        _ => "",
    };

    string[] Cards => (data ?? "").Split('-');

    string Amount => long.TryParse(data, out long amount) ? amount.ToString("n0") : data ?? "";

    string TimeText => !string.IsNullOrEmpty(displayTime) ? displayTime
        : leftTime > 0 ? $"{MathF.Ceiling(leftTime / 60):n0} Mins"
        : "";
}
