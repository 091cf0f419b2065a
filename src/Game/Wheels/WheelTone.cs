namespace Game.Wheels;

/// <summary>The colours that a segment can have.</summary>
public enum WheelTone { Coral, Indigo, Teal, Violet, Gold, Blue, Green, Amber, Ice, Night }
