namespace Game.Framework.Engine;

/// <summary>What a spin's result says to one play type, decoded.</summary>
public abstract class PlayTypeParseBase
{
    /// <summary>The record knows nothing of the cell.</summary>
    public const long LableValueNoneDefault = -99999;

    public PlayType playType;

    /// <summary>The decoded record, or null for a play type that reads its text itself.</summary>
    public static PlayTypeParseBase? ParseData(int type, string data) => (PlayType)type switch
    {
        PlayType.Type_155_ZoredovOdir2_JiaSu => new PlayType155Parse(data),
        PlayType.Type_212_VuvaZizid => new PlayType212Parse(data),
        _ => null,
    };

    /// <summary>What a symbol is worth: coins, or -1 to -4 for a jackpot.</summary>
    public virtual long GetIconLableValue(int slotIndex) => LableValueNoneDefault;

    /// <summary>What is written on a symbol, or null.</summary>
    public string? GetIconLableStr(int slotIndex) =>
        GetIconLableValue(slotIndex) is var value && value == LableValueNoneDefault ? null : ConvertReword2Str(value);

    public static string? ConvertReword2Str(long value) => value switch
    {
        0 => null,
        -1 => "Mini",
        -2 => "Minor",
        -3 => "Major",
        -4 => "Grand",
        _ => FunctionUtil.MomeyConvert2(value),
    };
}
