namespace Engine.Content;

/// <summary>A value for a member; the nodes of the instance are those of the plan, by their numbers.</summary>
delegate object? Supply(Node[] nodes);

/// <summary>A member of a component and the value that it gets.</summary>
sealed record Setting(Member Member, Supply Value, Place Place)
{
    public void Apply(Component component, Node[] nodes)
    {
        try
        {
            Member.Set(component, Value(nodes));
        }
        catch (Exception error)
        {
            Log.Error($"{Place}: {component.GetType().Name}.{Member.Name}", error.InnerException ?? error);
        }
    }
}
