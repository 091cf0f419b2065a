namespace Game.Net.StandIns;

/// <summary>A window that a phone's service would open over the game. It stands above everything, and the back key is for it alone.</summary>
public abstract class PhoneWindow : Component
{
    const float InFront = -900;

    /// <summary>The open windows, from the lowest up; they may close in any order.</summary>
    static readonly List<PhoneWindow> s_open = [];

    protected static T? Create<T>(string template) where T : PhoneWindow
    {
        Node? window = Assets.Template(template)?.Create();
        if (window is null)
            Log.Error($"The window {template} is missing");
        else
            window.Z = InFront;
        return window?.GetInChildren<T>();
    }

    protected override void OnCreate()
    {
        s_open.Add(this);
        GiveBackKey();
    }

    protected override void OnDestroy()
    {
        s_open.Remove(this);
        GiveBackKey();
    }

    void GiveBackKey() => World.Input.BackTaker = s_open.Count > 0 ? s_open[^1].GoBack : null;

    protected abstract void GoBack();
}
