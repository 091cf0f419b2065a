namespace Game.Core;

/// <summary>
/// The one call that the popup manager makes to a popup: with its parameter, before it starts, and again each time it comes back on top.
/// </summary>
public interface AlertHandler
{
    void F_ShowAlert(string Parameter);
}
