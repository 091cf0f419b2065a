namespace Engine.Widgets;

/// <summary>One axis of a picture, from left to right or from top to bottom, cut into pieces.</summary>
ref struct Stretches(Span<Stretch> room)
{
    readonly Span<Stretch> m_room = room;
    int m_count;

    public readonly ReadOnlySpan<Stretch> All => m_room[..m_count];

    public void Add(float p0, float p1, float u0, float u1)
    {
        if (m_count < m_room.Length && p1 > p0 && u1 > u0)
            m_room[m_count++] = new(p0, p1, u0, u1);
    }

    /// <summary>Keeps what lies between two layout pixels.</summary>
    public void KeepPixels(float from, float to)
    {
        int kept = 0;
        foreach (Stretch s in All)
        {
            float p0 = MathF.Max(s.P0, from), p1 = MathF.Min(s.P1, to), scale = (s.U1 - s.U0) / (s.P1 - s.P0);
            if (p1 > p0)
                m_room[kept++] = new(p0, p1, s.U0 + (p0 - s.P0) * scale, s.U1 + (p1 - s.P1) * scale);
        }
        m_count = kept;
    }

    /// <summary>Keeps what shows a part of the texture.</summary>
    public void KeepTexture(float from, float to)
    {
        int kept = 0;
        foreach (Stretch s in All)
        {
            float u0 = MathF.Max(s.U0, from), u1 = MathF.Min(s.U1, to), scale = (s.P1 - s.P0) / (s.U1 - s.U0);
            if (u1 > u0)
                m_room[kept++] = new(s.P0 + (u0 - s.U0) * scale, s.P1 + (u1 - s.U1) * scale, u0, u1);
        }
        m_count = kept;
    }

    /// <summary>Turns the axis around, between 0 and its length.</summary>
    public readonly void Mirror(float length)
    {
        foreach (ref Stretch s in m_room[..m_count])
            s = new(length - s.P1, length - s.P0, s.U1, s.U0);
    }
}
