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

    public static string GetPropDesc(PropDetail data, bool isBuyed) => "";

    public static string GetPropInfo(PropDetail data, bool isBuyed) => "";
}
