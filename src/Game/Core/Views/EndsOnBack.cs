namespace Game.Core.Views;

/// <summary>Part of a popup that the back button may end before the popup itself.</summary>
public interface EndsOnBack
{
    /// <summary>False when there is nothing to end.</summary>
    bool End();
}
