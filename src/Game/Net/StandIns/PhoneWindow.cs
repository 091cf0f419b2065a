namespace Game.Net.StandIns;

/// <summary>Windows that a phone's services would open over the game.</summary>
static class PhoneWindow
{
    const float InFront = -900;

    public static Node? Create(string template)
    {
        Node? window = Assets.Template(template)?.Create();
        if (window is null)
            Log.Error($"The window {template} is missing");
        else
            window.Z = InFront;
        return window;
    }
}
