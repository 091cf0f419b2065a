using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The components that take part in one phase of the frame, in the order they came. They may come and go while it runs.</summary>
sealed class Phase(string method, Action<Component> call)
{
    readonly ConcurrentDictionary<Type, bool> m_takesPart = new();
    readonly List<Component?> m_members = [];
    readonly Dictionary<Component, int> m_places = [];
    int m_gaps;

    public void Add(Component component)
    {
        if (!m_takesPart.GetOrAdd(component.GetType(), Overrides) || !m_places.TryAdd(component, m_members.Count))
            return;
        m_members.Add(component);
    }

    public void Remove(Component component)
    {
        if (!m_places.Remove(component, out int place))
            return;
        m_members[place] = null;
        m_gaps++;
    }

    public void Run()
    {
        int count = m_members.Count;        // who joins now begins in the next frame
        for (int i = 0; i < count; i++)
            if (m_members[i] is { Started: true, IsDestroyed: false } component)
                component.Guard(call);
        if (m_gaps > 16 && m_gaps > m_members.Count / 4)
            Close();
    }

    void Close()
    {
        m_members.RemoveAll(static member => member is null);
        for (int i = 0; i < m_members.Count; i++)
            m_places[m_members[i]!] = i;
        m_gaps = 0;
    }

    bool Overrides(Type type) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
