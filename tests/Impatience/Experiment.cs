namespace Tests.Impatience;

/// <summary>
/// What happens on the way to the server: nothing, requests fail, replies are spoilt, or for a time all requests fail. A walk is no
/// sitting, but one of the <see cref="Whole.WanderTests"/>; in a meeting all rounds of a machine follow each other closely.
/// </summary>
public enum Experiment { Plain, Lost, Garbled, Walk, Meet, Outage }
