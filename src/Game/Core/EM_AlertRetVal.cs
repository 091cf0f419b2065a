namespace Game.Core;

/// <summary>How a popup was closed.</summary>
public enum EM_AlertRetVal
{
    OK,
    Cancel,

    /// <summary>Dismissed by its close cross or the back button, or handing over to another popup.</summary>
    forgo,
}
