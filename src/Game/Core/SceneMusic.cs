namespace Game.Core;

/// <summary>The music of the lobby or the machine, which makes room for what has music of its own.</summary>
public static class SceneMusic
{
    public static void Pause() => Send(EM_GAMEEVENT.ChangeSound, "0");

    public static void GoOn() => Send(EM_GAMEEVENT.ChangeSound, "1");

    /// <summary>Of a machine only: a game within it is heard above its music.</summary>
    /// <param name="tenths">10 is as loud as usual.</param>
    public static void SetVolume(int tenths) => Send(EM_GAMEEVENT.SpinSound, tenths.ToString());
}
