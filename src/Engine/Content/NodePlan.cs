using System.Numerics;

namespace Engine.Content;

/// <summary>How one node is made, with all below it.</summary>
sealed class NodePlan(string name, Place place, NodePlan? parent)
{
    public string Name { get; set; } = name;
    public Place Place { get; } = place;
    public NodePlan? Parent { get; } = parent;
    public string Tag { get; set; } = "";
    public bool Active { get; set; } = true;
    public float? Alpha { get; set; }
    public Vector3 Position { get; set; }
    public Vector3 Scale { get; set; } = Vector3.One;
    public Vector3 Rotation { get; set; }
    public Edges Edge { get; set; }
    public List<PartPlan> Parts { get; } = [];
    public List<NodePlan> Children { get; } = [];

    /// <summary>How many nodes stand above it.</summary>
    public int Depth { get; } = parent is null ? 0 : parent.Depth + 1;

    /// <summary>Its place among all nodes of the template.</summary>
    public int Number { get; set; }

    /// <summary>All below this one, the nearest first.</summary>
    public IEnumerable<NodePlan> Below()
    {
        var queue = new Queue<NodePlan>(Children);
        while (queue.TryDequeue(out NodePlan? node))
        {
            yield return node;
            foreach (NodePlan child in node.Children)
                queue.Enqueue(child);
        }
    }

    /// <summary>What this node and all below it are drawn with.</summary>
    /// <param name="hidden">Also what is switched off at first.</param>
    public IEnumerable<Texture> Pictures(bool hidden) =>
        Active || hidden ? Parts.SelectMany(part => part.Pictures).Concat(Children.SelectMany(child => child.Pictures(hidden))) : [];

    /// <summary>Whether this node stands at the end of such a path of names, which may leave out what lies between.</summary>
    public bool Ends(ReadOnlySpan<char> path)
    {
        int slash = path.LastIndexOf('/');
        if (!path[(slash + 1)..].SequenceEqual(Name))
            return false;
        bool ends = slash < 0;
        for (NodePlan? above = Parent; above != null && !ends; above = above.Parent)
            ends = above.Ends(path[..slash]);
        return ends;
    }

    public Node Make(Node[] nodes)
    {
        Node node = nodes[Number] = new Node(Name) { Tag = Tag, Position = Position, Scale = Scale, Rotation = Rotation, Edge = Edge };
        node.SetActive(Active);
        foreach (PartPlan part in Parts)
            node.Add(part.Make());
        foreach (NodePlan child in Children)
            child.Make(nodes).SetParent(node);
        return node;
    }

    /// <summary>Gives the components their values, once all nodes that they may refer to are there.</summary>
    public void Set(Node[] nodes)
    {
        Node node = nodes[Number];
        for (int i = 0; i < Parts.Count; i++)
            Parts[i].Set(node.Components[i], nodes);
        if (Alpha is { } alpha)
            node.Alpha = alpha;
        foreach (NodePlan child in Children)
            child.Set(nodes);
    }
}
