namespace Engine.Scripting;

/// <summary>Something that the pilot was to find or do isn't there.</summary>
public sealed class PilotException(string message) : Exception(message);
