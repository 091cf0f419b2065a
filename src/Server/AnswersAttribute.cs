namespace Server;

/// <summary>The method answers these actions: it gets the <see cref="Request"/> and fills its reply, or returns one of its own.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AnswersAttribute(params string[] actions) : Attribute
{
    public string[] Actions { get; } = actions;
}

/// <summary>
/// The method adds its part to the replies of these actions, after the answer itself: many replies carry the news of several subjects.
/// Nobody may rely on their order: a part that needs another before it is called by that one.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsToAttribute(params string[] actions) : Attribute
{
    public string[] Actions { get; } = actions;
}
