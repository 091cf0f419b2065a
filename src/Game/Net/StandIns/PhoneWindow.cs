namespace Game.Net.StandIns;

/// <summary>A window that a phone's service would open over the game. It stands above everything, and the back key is for it alone.</summary>
public abstract class PhoneWindow : Component
{
    const float InFront = -900;

    Action? m_below;

    protected static T? Create<T>(string template) where T : PhoneWindow
    {
        Node? window = Assets.Template(template)?.Create();
        if (window is null)
            Log.Error($"The window {template} is missing");
        else
            window.Z = InFront;
        return window?.GetInChildren<T>();
    }

    protected override void OnCreate() => (m_below, World.Input.BackTaker) = (World.Input.BackTaker, GoBack);

    protected override void OnDestroy() => World.Input.BackTaker = m_below;

    protected abstract void GoBack();
}
