namespace Engine.Content;

/// <summary>A piece of scene that can be made any number of times.</summary>
public sealed class Template
{
    readonly NodePlan m_root;
    readonly int m_count;

    internal Template(NodePlan root, int count) => (m_root, m_count) = (root, count);

    public string Name => m_root.Name;

    /// <summary>Makes one, named "Name(Clone)". Its components are created inside this call when the parent is active.</summary>
    /// <param name="parent">Null puts it at the top of the scene.</param>
    public Node Create(Node? parent = null)
    {
        Node node = Make()[0];
        node.Name += "(Clone)";
        node.SetParent(parent);
        return node;
    }

    /// <summary>Makes what stands at the top of a scene, not yet part of the world.</summary>
    public IReadOnlyList<Node> CreateScene() => [.. Make()[0].Children];

    /// <summary>What it will be drawn with, as far as content says it.</summary>
    /// <param name="hidden">Also what is switched off at first.</param>
    public IEnumerable<Texture> Pictures(bool hidden = false) => m_root.Pictures(hidden).Distinct();

    /// <summary>Makes one for the check, and tells which component comes from where.</summary>
    internal IEnumerable<(PartPlan Part, Component Component)> MakeParts()
    {
        Node[] nodes = Make();
        return m_root.Below().Prepend(m_root).SelectMany(plan => plan.Parts.Zip(nodes[plan.Number].Components));
    }

    /// <summary>All its nodes, the top one first.</summary>
    Node[] Make()
    {
        var nodes = new Node[m_count];
        m_root.Make(nodes);
        m_root.Set(nodes);
        return nodes;
    }
}
