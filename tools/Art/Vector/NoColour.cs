namespace Art.Vector;

/// <summary>A text that stands where a colour should.</summary>
public sealed class NoColour(string text) : Exception($"\"{text}\" is no colour like #FFA81E");
