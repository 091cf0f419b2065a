using System.Reflection;

namespace Engine.Content;

/// <summary>What all templates and scenes use of the code: which classes stand in them, which fields they set, which methods they call.</summary>
public sealed class ContentUses
{
    public HashSet<Type> Components { get; } = [];

    /// <summary>Fields and properties that get a value somewhere.</summary>
    public HashSet<MemberInfo> Members { get; } = [];

    /// <summary>Methods that are called, with the class of the component that hears it.</summary>
    public HashSet<(Type Type, string Method)> Calls { get; } = [];

    /// <summary>Texts that may name a method of somebody who isn't in the template, or a class.</summary>
    public HashSet<string> Names { get; } = [];
}
