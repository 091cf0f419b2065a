namespace Game.PlayTypes;

/// <summary>Something that fills the screen for a while, with a sound that ends with it.</summary>
public static class ScreenEffect
{
    public const float InFront = -400;

    /// <summary>Shows an effect over the whole screen; it stays until it is destroyed.</summary>
    public static Node? Show(Template? effect, float z = InFront, float scale = 1) =>
        FunctionUtil.PlayEft(effect, World.Current.Find("Camera") ?? World.Current.Root, new(0, 0, z), new(scale), autoDestroy: false);

    public static void Play(Template? effect, float seconds, string sound, float z = InFront)
    {
        Show(effect, z)?.Destroy(seconds);
        FunctionUtil.PlaySound(sound, seconds, needStopPreClip: false);
    }
}
