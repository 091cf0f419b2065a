using System.Globalization;

namespace Engine.Animation;

/// <summary>A value that changes over time, written as times with their values: "0:0 0.3:1.2 1:1".</summary>
sealed class Keys
{
    readonly float[] m_times, m_values;

    /// <exception cref="FormatException">It isn't a list of times and values.</exception>
    public Keys(string text)
    {
        float[][] keys = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(key => key.Split(':').Select(ReadNumber).ToArray())];
        if (keys.Length == 0 || keys.Any(key => key.Length != 2))
            throw new FormatException($"'{text}' isn't a list like 0:0 0.3:1.2 1:1");
        m_times = [.. keys.Select(key => key[0])];
        m_values = [.. keys.Select(key => key[1])];
    }

    public float End => m_times[^1];

    public float At(float time, Ease ease = Ease.Linear)
    {
        int next = 0;
        while (next < m_times.Length && m_times[next] <= time)
            next++;
        if (next == 0 || next == m_times.Length)
            return m_values[Math.Max(0, next - 1)];
        float part = (time - m_times[next - 1]) / (m_times[next] - m_times[next - 1]);
        return m_values[next - 1] + (m_values[next] - m_values[next - 1]) * ease.At(part);
    }

    /// <summary>The value of the last key, without a way to the next one.</summary>
    public float HeldAt(float time)
    {
        int key = m_times.Length - 1;
        while (key > 0 && m_times[key] > time)
            key--;
        return m_values[key];
    }

    static float ReadNumber(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
            ? number
            : throw new FormatException($"'{text}' isn't a number");
}
