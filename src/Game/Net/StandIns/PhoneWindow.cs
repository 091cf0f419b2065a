namespace Game.Net.StandIns;

/// <summary>A window that a phone's service would open over the game. It stands above everything, and the back key is for it alone.</summary>
public abstract class PhoneWindow : Component
{
    const float InFront = -900;

    protected static T? Create<T>(string template, Node? parent = null) where T : PhoneWindow
    {
        Node? window = Assets.Template(template)?.Create(parent);
        if (window is null)
            Log.Error($"The window {template} is missing");
        else
            window.Z = InFront;
        return window?.GetInChildren<T>();
    }

    protected override void OnCreate() => World.Input.BackTakers.Add(GoBack);

    protected override void OnDestroy() => World.Input.BackTakers.Remove(GoBack);

    protected abstract void GoBack();
}
