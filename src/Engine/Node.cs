using System.Numerics;

namespace Engine;

/// <summary>An object of the scene: a name, a place, children and components.</summary>
public sealed partial class Node : Living
{
    readonly List<Node> m_children = [];
    readonly List<Component> m_components = [];
    string m_name;

    /// <summary>Its neighbours among the active nodes of the same name.</summary>
    internal Node Before = null!, After = null!;

    public Node(string name = "Node") => m_name = name;

    public string Name
    {
        get => m_name;
        set
        {
            if (Active)
                World.Current.Names.Remove(this);
            m_name = value;
            if (Active)
                World.Current.Names.Add(this);
        }
    }

    public string Tag { get; set; } = "";
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => m_children;
    public IReadOnlyList<Component> Components => m_components;
    internal List<Node> ChildList => m_children;
    internal List<Component> ComponentList => m_components;

    /// <summary>The node's own switch; it is only active when its parents are, too.</summary>
    public bool ActiveSelf { get; private set; } = true;

    public bool Active { get; private set; }

    /// <summary>Names from the top of the scene down to this node, for log lines.</summary>
    public string Path => Parent is null or { Parent: null } ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Makes this a child of another node; null puts it at the top of the scene.</summary>
    /// <param name="keepPlace">Stay at the same place, size and angle on the screen.</param>
    public void SetParent(Node? parent, bool keepPlace = false)
    {
        parent ??= World.Current.Root;
        if (parent == Parent || IsDestroyed)
            return;
        for (Node? above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"{Path} can't become a child of its own child {parent.Path}");

        if (parent.IsDestroyed)
        {
            Destroy();      // nothing outlives what it hangs on
            return;
        }
        Matrix3x2 place = WorldMatrix;
        float depth = WorldZ;
        Attach(parent);
        if (keepPlace)
            SetWorldMatrix(place, depth);
        RefreshActive();
    }

    /// <summary>Takes over nodes that may look for each other while their components are created.</summary>
    internal void Adopt(IReadOnlyList<Node> nodes)
    {
        foreach (Node node in nodes)
            node.Attach(this);
        List<Node> changed = World.Current.Borrow();
        foreach (Node node in nodes)
            node.MarkActive(changed);
        RefreshLife(changed);
    }

    void Attach(Node parent)
    {
        Parent?.m_children.Remove(this);
        Parent = parent;
        parent.m_children.Add(this);
        MarkMoved();
        World.Current.Reorder();
    }

    /// <summary>Moves this node behind (0) or before its brothers.</summary>
    public void SetSiblingIndex(int index)
    {
        if (Parent is not { } parent || !parent.m_children.Remove(this))
            return;
        parent.m_children.Insert(Math.Clamp(index, 0, parent.m_children.Count), this);
        World.Current.Reorder();
    }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active)
            return;
        ActiveSelf = active;
        RefreshActive();
    }

    internal void RefreshActive()
    {
        List<Node> changed = World.Current.Borrow();
        MarkActive(changed);
        RefreshLife(changed);
    }

    /// <summary>The whole branch changes before any component hears of it, so that they find each other.</summary>
    void MarkActive(List<Node> changed)
    {
        bool active = ActiveSelf && !IsDestroyed && (Parent?.Active ?? IsWorldRoot);
        if (active == Active)
            return;
        Active = active;
        if (active)
            World.Current.Names.Add(this);
        else
            World.Current.Names.Remove(this);
        changed.Add(this);
        foreach (Node child in m_children)
            child.MarkActive(changed);
    }

    static void RefreshLife(List<Node> changed)
    {
        foreach (Node node in changed)
            foreach (Component component in new Steady<Component>(node.m_components))
                component.RefreshLife();
        World.Current.GiveBack(changed);
    }

    internal bool IsWorldRoot { get; init; }

    public T Add<T>() where T : Component, new() => Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    /// <summary>Adds a component that was made with its fields already set; it is created at once when the node is active.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Node != null)
            throw new InvalidOperationException($"{component.GetType().Name} already belongs to {component.Node.Path}");
        component.Node = this;
        component.IsDestroyed = IsDestroyed;
        m_components.Add(component);
        component.RefreshLife();
        return component;
    }

    internal void Forget(Component component) => m_components.Remove(component);

    public T? Get<T>() where T : class
    {
        foreach (Component component in m_components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    /// <summary>The first such component on this node or, depth first, below it; hidden ones only on request.</summary>
    public T? GetInChildren<T>(bool hiddenToo = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (Node child in m_children)
            if ((hiddenToo || child.ActiveSelf) && child.GetInChildren<T>(hiddenToo) is { } found)
                return found;
        return null;
    }

    /// <summary>All such components on this node and below it, hidden ones too.</summary>
    public List<T> GetAllInChildren<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    void Collect<T>(List<T> found) where T : class
    {
        foreach (Component component in m_components)
            if (component is T match && !component.IsDestroyed)
                found.Add(match);
        foreach (Node child in m_children)
            child.Collect(found);
    }

    public T? GetInParent<T>() where T : class => Get<T>() ?? Parent?.GetInParent<T>();

    /// <summary>A child by name, or a descendant by path ("Main/Close"); hidden ones count. Null when there is none.</summary>
    public Node? Find(ReadOnlySpan<char> path)
    {
        foreach (Node child in m_children)
        {
            if (!path.StartsWith(child.Name))
                continue;
            ReadOnlySpan<char> rest = path[child.Name.Length..];
            if (rest.Length == 0)
                return child;
            if (rest[0] == '/' && child.Find(rest[1..]) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>A component of a child found by path.</summary>
    public T? Find<T>(string path) where T : class => Find(path)?.Get<T>();

    /// <summary>Calls a method by name on every component of this node that has it; false when none has.</summary>
    public bool Send(string method, object? value = null)
    {
        if (IsDestroyed || method.Length == 0)
            return false;
        bool received = false;
        foreach (Component component in new Steady<Component>(m_components))
            received |= !component.IsDestroyed && Calls.Call(component, method, value);
        return received;
    }

    /// <summary>Removes the node with all below it. It no longer exists for others at once; its components are told at the end of the frame.</summary>
    public void Destroy(float seconds = 0)
    {
        if (IsDestroyed)
            return;
        if (seconds > 0)
        {
            World.Current.DestroyLater(this, seconds);
            return;
        }
        Parent?.m_children.Remove(this);
        MarkDestroyed();
        World.Current.Reorder();
        World.Current.Bury(this);
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (Component component in m_components)
            component.IsDestroyed = true;
        foreach (Node child in m_children)
            child.MarkDestroyed();
    }

    /// <summary>The last calls of every component, from the top down.</summary>
    internal void TellDestroyed()
    {
        if (Active)
            World.Current.Names.Remove(this);
        Active = false;
        foreach (Component component in new Steady<Component>(m_components))
            component.End();
        foreach (Node child in new Steady<Node>(m_children))
            child.TellDestroyed();
    }
}
