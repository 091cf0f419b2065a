namespace Game.Core;

/// <summary>What the configurable framework remembers for the time of a scene.</summary>
public class GameRunManager : SingletonSimple<GameRunManager>
{
    // game times, for the log: the reels' last stop, the checks after the spin
    public static float AllStopStartTime, StartBridegeHandlerTime;

    /// <summary>Symbols that play an animation when they land; an id may be there several times.</summary>
    public List<int>? checkAppearIcons { get; private set; }

    public void Init() => checkAppearIcons = [];

    public void AddAppearIcons(int icon) => (checkAppearIcons ??= []).Add(icon);

    public void RemoveAppearIcons(int icon) => checkAppearIcons?.Remove(icon);

    public void CleanAppearIcons() => checkAppearIcons = null;

    public void Destroy() => CleanAppearIcons();
}
