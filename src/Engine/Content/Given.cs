namespace Engine.Content;

/// <summary>An attribute with its parameters filled in.</summary>
readonly record struct Given(string Name, string Text, Place Place);
