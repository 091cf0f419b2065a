namespace Game.Framework.Reels;

/// <summary>Pictures of the machine's package. Each has its sprites in the places of a built-in atlas.</summary>
static class PackageArt
{
    /// <summary>Where the atlases of animations are. Those that aren't there lie like all the others.</summary>
    public const string Animations = "slots/AtlasRes/";
    const string UsualFrames = "Frames";

    /// <summary>Shows such a picture; false, and nothing changes, when the machine has none of that name.</summary>
    /// <param name="spriteName">Null keeps the sprite's.</param>
    public static bool Dress(this Sprite sprite, string atlasPath, string textureName, string? spriteName)
    {
        if (Find(atlasPath, textureName) is not { } atlas)
            return false;
        sprite.Atlas = atlas;
        sprite.SpriteName = spriteName ?? sprite.SpriteName;
        return true;
    }

    /// <summary>The machine's own atlas of that name, or a built-in one drawn on the machine's texture; null without either.</summary>
    public static Atlas? Find(string atlasPath, string textureName)
    {
        if (Files.Package is not { } package)
            return null;
        if (package.Atlas(textureName) is { } own)
            return own;
        if (package.Texture(textureName) is not { } texture)
            return null;
        Atlas? places = Assets.Atlas(atlasPath)
            ?? (atlasPath.StartsWith(Animations, StringComparison.Ordinal) ? Assets.Atlas(UsualFrames) : null);
        if (places is null)
            Log.Error(" txture Empty:" + textureName);
        return places is null ? null : Atlases.F_ChangeAnimFromTexture2d(texture, $"{atlasPath}:{textureName}", places);
    }
}
