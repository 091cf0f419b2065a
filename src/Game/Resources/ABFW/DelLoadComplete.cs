namespace Game.Resources.ABFW;

/// <summary>A package is open (empty text) or could not be opened (its name).</summary>
public delegate void DelLoadComplete(string abName);
