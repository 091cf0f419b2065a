namespace Tests.Impatience;

/// <summary>What happens on the way to the server: nothing, requests fail, or replies are spoilt.</summary>
public enum Experiment { Plain, Lost, Garbled }
