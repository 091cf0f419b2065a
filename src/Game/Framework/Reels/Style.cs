using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>How the configurable framework writes amounts; a machine's configuration may change the last three.</summary>
public static class Style
{
    public static readonly Color
        Label_Normal_Color_Blue = Rgb(24, 83, 255),
        Label_Normal_Color_Purple = Rgb(241, 0, 255),
        Label_Normal_Color_Yellow = Rgb(255, 216, 0),
        Label_Mini_Color_Green = Rgb(18, 140, 55),
        Label_Minor_Color_Blue = Rgb(24, 83, 204),
        Label_Major_Color_Purple = Rgb(190, 10, 154),
        Label_Grand_Color_Red = Rgb(181, 42, 15);

    public const float DefaultScale = 1.8f;

    public static string LabelPrefabPath { get; set; } = "";
    public static Vector3 SlotIconLabelScale { get; set; } = new(DefaultScale);
    public static bool UseNormalColorFilter { get; set; }

    internal static Color Rgb(int r, int g, int b) => new(r / 255f, g / 255f, b / 255f);
}
