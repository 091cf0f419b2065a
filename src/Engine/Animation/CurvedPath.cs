using System.Numerics;

namespace Engine.Animation;

/// <summary>A smooth curve through points.</summary>
sealed class CurvedPath
{
    readonly Vector3[] m_points;
    readonly float[] m_lengths;     // from the start to each point, as the crow flies

    public CurvedPath(Vector3[] points)
    {
        m_points = points;
        m_lengths = new float[points.Length];
        for (int i = 1; i < points.Length; i++)
            m_lengths[i] = m_lengths[i - 1] + Vector3.Distance(points[i - 1], points[i]);
    }

    public Vector3 At(float part)
    {
        if (part >= 1 || m_lengths[^1] == 0)
            return m_points[^1];
        float way = MathF.Max(0, part) * m_lengths[^1];
        int next = 1;
        while (m_lengths[next] < way)
            next++;
        float t = (way - m_lengths[next - 1]) / MathF.Max(1e-6f, m_lengths[next] - m_lengths[next - 1]);
        Vector3 a = m_points[Math.Max(0, next - 2)], b = m_points[next - 1], c = m_points[next], d = m_points[Math.Min(m_points.Length - 1, next + 1)];
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }
}
