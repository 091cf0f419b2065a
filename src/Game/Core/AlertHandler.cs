namespace Game.Core;

/// <summary>A popup. It is shown before it starts, and again each time it comes back on top.</summary>
public interface AlertHandler
{
    void F_ShowAlert(string Parameter);
}
