namespace Engine.Content;

/// <summary>The kinds of things that a text field may name.</summary>
public enum Named { Method, Sprite, Style, Clip, Texture, Atlas, Text, Template, Scene }

/// <summary>Marks a text field that content fills with the name of something, so that the content check looks whether it exists.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NamesAttribute(Named what) : Attribute
{
    public Named What { get; } = what;
}
