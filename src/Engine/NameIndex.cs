namespace Engine;

/// <summary>The active nodes by name, the one that has been active longest first.</summary>
sealed class NameIndex
{
    /// <summary>The first node of each name; its brothers in name follow it in a ring.</summary>
    readonly Dictionary<string, Node> m_first = [];

    public void Add(Node node)
    {
        if (m_first.TryGetValue(node.Name, out Node? first))
        {
            (node.Before, node.After) = (first.Before, first);
            first.Before.After = node;
            first.Before = node;
            return;
        }
        node.Before = node.After = node;
        m_first[node.Name] = node;
    }

    public void Remove(Node node)
    {
        if (m_first.GetValueOrDefault(node.Name) == node)
            if (node.After == node)
                m_first.Remove(node.Name);
            else
                m_first[node.Name] = node.After;
        (node.Before.After, node.After.Before) = (node.After, node.Before);
        node.Before = node.After = null!;       // who holds a destroyed node would keep all that came after it
    }

    /// <param name="rest">A path below the named node, or nothing.</param>
    public Node? Find(string name, string rest)
    {
        if (!m_first.TryGetValue(name, out Node? first))
            return null;
        Node node = first;
        do
        {
            if ((rest.Length == 0 ? node : node.Find(rest)) is { Active: true, IsDestroyed: false } found)
                return found;
            node = node.After;
        }
        while (node != first);
        return null;
    }
}
