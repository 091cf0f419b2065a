namespace Engine;

/// <summary>Marks a component, or a field or method of one, that nothing uses on purpose, so that the content check doesn't report it.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method, Inherited = false)]
public sealed class UnusedAttribute(string why) : Attribute
{
    public string Why { get; } = why;
}
