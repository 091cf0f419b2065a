namespace Engine;

/// <summary>For a component, or a field or method of one, that no template, scene or code uses, and that is meant to be so.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method, Inherited = false)]
public sealed class UnusedAttribute(string why) : Attribute
{
    public string Why { get; } = why;
}
