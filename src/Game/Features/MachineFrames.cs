namespace Game.Features;

/// <summary>Animations that a machine's package brings along as pictures.</summary>
public static class MachineFrames
{
    /// <summary>The scatter that is worth more.</summary>
    public const int GoldScatter = 20;

    /// <summary>The picture with the frames of a symbol.</summary>
    public static string NameOf(int symbol) => symbol switch { 11 => "WildAnim", 12 => "BonusAnim", 13 => "ScatterAnim", _ => $"icon_{symbol}_Anim" };

    /// <summary>The frames of a picture; null when the machine has none of that name.</summary>
    /// <param name="layout">An atlas whose sprites lie as the frames do.</param>
    public static Atlas? InitWildAnimRes(string picture, Atlas? layout, bool optional = false)
    {
        if (picture == "")
            return null;
        if (Atlases.F_IsResInResDic(picture) is { } known)
            return known;
        Texture? texture = Files.F_GetTextureInResPack(Machine.name, picture, optional: optional);
        return texture is null ? null : Atlases.F_ChangeAnimFromTexture2d(texture, picture, layout);
    }

    public const float SymbolSize = 184, LargeSymbolSize = 220;

    /// <summary>The machine has symbols that reach into their neighbours' cells.</summary>
    public static bool HasLargeSymbols => Slots.V_SlotIcon.Count > 0 && Slots.V_SlotPanel != EM_SlotPanelType.ThreeThreeThree;

    static string LargeSheet => Slots.V_SlotIcon.Contains("1") ? "slots3" : "slots_2";

    /// <summary>Large symbols may be on a sheet of their own, with the same places.</summary>
    public static Atlas? FindLargeSymbols(Atlas? usual) => InitWildAnimRes(LargeSheet, usual, optional: true) ?? usual;

    /// <summary>How large a symbol stands on the reels: on the usual sheet only those that the machine lists need more room.</summary>
    public static float SizeOf(int symbol) => HasLargeSymbols
        && (Slots.V_SlotsIconNumHigh.Contains(symbol) || Slots.V_SlotsIconNumLow.Contains(symbol) || Atlases.F_IsResInResDic(LargeSheet) != null)
        ? LargeSymbolSize : SymbolSize;

    /// <summary>Lets a sprite show the first frame in its natural size, and an animator go on from there.</summary>
    public static void Load(this AnimHandle animator, Sprite sprite, Atlas? frames)
    {
        sprite.Atlas = frames;
        sprite.SpriteName = "01";
        sprite.MakePixelPerfect();
        animator.F_AddAnimAtlas(frames);
        animator.F_SetPlayAnimObj(sprite);
    }
}
