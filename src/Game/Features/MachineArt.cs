namespace Game.Features;

/// <summary>Pictures and sounds that a machine's package brings along for its features.</summary>
public static class MachineArt
{
    /// <summary>Shows a picture of the machine in its natural size; false, and nothing changes, when it has none of that name.</summary>
    public static bool Show(Sprite? sprite, string picture)
    {
        if (Find(picture) is not { } texture)
            return false;
        Atlases.F_ChangeImageFromTexture2d(sprite, texture, picture);
        return true;
    }

    /// <summary>Gives a sprite of a popup a picture of the machine, which is let go of with the popup.</summary>
    public static bool ShowInPopup(Sprite? sprite, string picture)
    {
        if (!sprite.Exists() || Find(picture) is not { } texture)
            return false;
        Atlases.F_ChangeImageAtlasFromResPack(sprite, picture, texture);
        Popups.AddToCloseCallBack(() => Atlases.RemoveResCache(picture));
        return true;
    }

    /// <summary>Shows the picture that the lobby has of the machine.</summary>
    public static void ShowMachine(Sprite? icon)
    {
        if (icon is null || Assets.Texture($"MissionIcon/1/{Machine.name}_1") is not { } picture)
            return;
        icon.Whole = picture;
        icon.Size = new(250, 250);
    }

    /// <summary>Shows the machine in its dress for free spins while they run, else in its usual one.</summary>
    public static void ShowSheet()
    {
        if (Slots.V_FreeSpinResName != "")
            ShowSheet(Slots.V_FreeSpinNum > 0);
    }

    public static void ShowSheet(bool inFreeSpins)
    {
        if (FindSheet(inFreeSpins) is { } sheet)
            Assets.Atlas("Slots")?.Texture = sheet;
    }

    /// <summary>The machine will change its dress in a moment, and large as the pictures are, the game would stop for them.</summary>
    public static void ExpectSheets() => World.Current.Expect([FindSheet(false), FindSheet(true)]);

    /// <summary>
    /// The machine's own pictures, wilds, wheels, animals, wins and the words of STOP, AUTO and DOUBLE come at once, in the middle of play. The pages
    /// of its pay table are small, and its dress for free spins is large and only comes with them.
    /// </summary>
    public static void ExpectPictures()
    {
        IEnumerable<Texture?> letters = new[] { "Button-coral", "Button-gold", "Button-violet", "Jackpot", "Win" }.Select(style => Assets.Font(style)?.Texture);
        IEnumerable<Texture?> own = Files.Package is { } package
            ? package.Names("texture").Where(name => !name.StartsWith("pay-") && !name.StartsWith("freeSlot"))
                .OrderBy(name => name.EndsWith("Anim")).Select(package.Texture)     // the scenery shows at once
                .Concat(package.Names("atlas").Select(name => package.Atlas(name)?.Texture)) : [];
        IEnumerable<Texture?> ofFeatures = new[] { "Wilds", "Fortune", "Figures" }.Select(atlas => Assets.Atlas(atlas)?.Texture);
        World.Current.Expect(own.Concat(letters).Concat(ofFeatures));
    }

    static Texture? FindSheet(bool inFreeSpins) => (inFreeSpins ? (string[])["freeSlot2", "freeSlot"] : ["slots3", "slots2", "slots"])
        .Select(static name => Files.Package?.Texture(name)).FirstOrDefault(static sheet => sheet != null);

    static Texture? Find(string picture) => picture == "" ? null
        : Files.F_GetTextureInResPack(Machine.name, picture, optional: true);

    /// <summary>Plays the machine's own sound of that name, else the built-in one.</summary>
    public static AudioSourceItem? Play(string sound, bool loop = false) => Audio.PlaySound(sound, loop, needStopPreClip: false);

    /// <summary>Plays the first of two sounds, unless the machine itself has only the second.</summary>
    public static AudioSourceItem? PlayEither(string sound, string other) => Play(!HasSound(sound) && HasSound(other) ? other : sound);

    static bool HasSound(string sound) => Files.F_GetAudioClipInResPack(Machine.name, sound, optional: true) != null;

    /// <summary>Places written as "x,y" or "x,y,z" in a machine's configuration.</summary>
    public static void Place(Node node, string place, float z)
    {
        string[] parts = place.Split(',');
        if (parts.Length >= 2 && float.TryParse(parts[0], out float x) && float.TryParse(parts[1], out float y))
            node.Position = new(x, y, z);
    }
}
