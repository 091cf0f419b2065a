using Game.Framework.Reels;

namespace Game.Framework.Engine;

/// <summary>Here: sounds and pictures by name, from the machine's package or built in.</summary>
public partial class NewSlotCtrl
{
    static AudioSourceItem? _speedUpAs;

    /// <summary>Plays a clip, else the machine's or a built-in one of that name.</summary>
    /// <param name="needStopPreClip">Stop the running spin sounds first.</param>
    public static AudioSourceItem? PlaySound(string clipName, bool isLoop = false, Clip? targetClip = null, bool needStopPreClip = true)
    {
        AudioSourceItem? player = Audio.PlaySound(clipName, isLoop, targetClip, needStopPreClip);
        if (clipName == "SpcSpeedUp")
            _speedUpAs = player;
        return player;
    }

    public static Clip? SearchDefaultAudioClip(string clipName) => Audio.SearchDefaultAudioClip(clipName);

    public static void StopSpinSound() => Audio.StopSpinSound();

    public static void StopSpeedUpSound() => Audio.StopAndReleaseSound(ref _speedUpAs);

    /// <summary>Ends every sound of the rolling reels.</summary>
    public static void CleanSounds()
    {
        Audio.CleanSounds();
        _speedUpAs = null;
    }

    public static void StopOldWinSound() => Audio.StopOldWinSound();

    public static Texture? LoadTexture(string resName, bool isCacha = true) =>
        Files.Package is { } package ? package.Texture(resName) ?? package.Atlas(resName)?.Texture : null;

    public static bool CheckTextureExist(string resName, bool isCacha = true) => LoadTexture(resName) != null;

    /// <summary>A built-in atlas drawn on a texture of the machine; null without either.</summary>
    public static Atlas? LoadAtlas(string atlasPrePath, string textureName) => PackageArt.Find(atlasPrePath, textureName);
}
