using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>What a spin's result says to one play type, decoded. A text that can't be read throws.</summary>
public abstract class PlayTypeParseBase(PlayType playType)
{
    /// <summary>The record knows nothing of the cell.</summary>
    public const long LableValueNoneDefault = -99999;

    static readonly Color
        s_grand = Style.Rgb(246, 52, 52), s_major = Style.Rgb(210, 17, 227),
        s_minor = Style.Rgb(45, 169, 245), s_mini = Style.Rgb(64, 224, 3);

    public PlayType playType = playType;

    /// <summary>The decoded record, or null for a play type that reads its text itself.</summary>
    public static PlayTypeParseBase? ParseData(int type, string data) => type switch
    {
        127 => new PlayType127Parse(data),
        140 => new PlayType140Parse(data),
        141 => new PlayType141Parse(data),
        147 => new PlayType147Parse(data),
        151 => new PlayType151Parse(data),
        152 => new PlayType152Parse(data),
        153 => new PlayType153Parse(data),
        154 => new PlayType154Parse(data),
        155 => new PlayType155Parse(data),
        156 => new PlayType156Parse(data),
        157 => new PlayType157Parse(data),
        158 => new PlayType158Parse(data),
        159 => new PlayType159Parse(data),
        171 => new PlayType171Parse(data),
        172 => new PlayType172Parse(data),
        173 => new PlayType173Parse(data),
        174 => new PlayType174Parse(data),
        175 => new PlayType175Parse(data),
        176 => new PlayType176Parse(data),
        177 => new PlayType177Parse(data),
        178 => new PlayType178Parse(data),
        179 => new PlayType179Parse(data),
        180 => new PlayType180Parse(data),
        181 => new PlayType181Parse(data),
        182 => new PlayType182Parse(data),
        183 => new PlayType183Parse(data),
        187 => new PlayType187Parse(data),
        189 => new PlayType189Parse(data),
        190 => new PlayType190Parse(data),
        192 => new PlayType192Parse(data),
        198 => new PlayType198Parse(data),
        202 => new PlayType202Parse(data),
        203 => new PlayType203Parse(data),
        210 => new PlayType210Parse(data),
        211 => new PlayType211Parse(data),
        212 => new PlayType212Parse(data),
        213 => new PlayType213Parse(data),
        214 => new PlayType214Parse(data),
        215 => new PlayType215Parse(data),
        _ => null,
    };

    /// <summary>The spin has won a jackpot.</summary>
    public virtual bool WonJackpot => false;

    /// <summary>Respins left and all, if the play type has any; below 0 none are running.</summary>
    public virtual (int left, int total)? Respins => null;

    /// <summary>What a symbol is worth: coins, or -1 Mini to -4 Grand.</summary>
    public virtual long GetIconLableValue(int slotIndex) => LableValueNoneDefault;

    /// <summary>What is written on a symbol, or null.</summary>
    public string? GetIconLableStr(int slotIndex) =>
        GetIconLableValue(slotIndex) is var value && value == LableValueNoneDefault ? null : ConvertReword2Str(value);

    public string? GetIconLableStr(int slotIndex, out Color color) => ConvertReword2Str(GetIconLableValue(slotIndex), out color);

    public static string? ConvertReword2Str(long value) => ConvertReword2Str(value, out _);

    public static string? ConvertReword2Str(long value, out Color color)
    {
        (string? text, color) = value switch
        {
            0 => (null, Color.White),
            -1 => ("Mini", s_mini),
            -2 => ("Minor", s_minor),
            -3 => ("Major", s_major),
            -4 => ("Grand", s_grand),
            _ => (FunctionUtil.MomeyConvert2(value), Color.White),
        };
        return text;
    }

    /// <summary>The first of some items, joined by "~", that begins with a cell's number; or an empty text.</summary>
    protected static string FindItem(List<string>? items, int slotIndex) =>
        items?.Find(item => new PlayText(item).Cut('~')[0].Int() == slotIndex) ?? "";

    /// <summary>A cell that has to exist.</summary>
    internal static GridLocation Cell(int slotIndex) =>
        NewSlotModel.Instance.FindIconColIndex(slotIndex) ?? throw new FormatException($"There is no cell {slotIndex}");
}
