namespace Game.Core.Views;

/// <summary>Part of a popup or of the lobby that the back button may end before these themselves.</summary>
public interface EndsOnBack
{
    /// <summary>False when there is nothing to end.</summary>
    bool End();
}
