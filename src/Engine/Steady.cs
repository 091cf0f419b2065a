namespace Engine;

/// <summary>Walks a list that may change on the way: what is added at its end is visited, what goes makes it skip nothing.</summary>
struct Steady<T>(List<T> list) where T : class
{
    int m_at = -1;

    public T Current { get; private set; } = null!;

    public readonly Steady<T> GetEnumerator() => this;

    public bool MoveNext()
    {
        if (m_at >= 0 && (m_at >= list.Count || list[m_at] != Current))
            m_at = Math.Min(m_at, list.Count) is > 0 and var end && list.LastIndexOf(Current, end - 1, end) is >= 0 and var place ? place : m_at - 1;
        if (++m_at >= list.Count)
            return false;
        Current = list[m_at];
        return true;
    }
}
