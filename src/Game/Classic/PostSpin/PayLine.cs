using System.Numerics;

namespace Game.Classic.PostSpin;

/// <summary>A pay line: it shoots through the cells that pay, and runs on faintly through the others.</summary>
public class PayLine : Widget
{
    const float Seconds = 0.3f;

    /// <summary>Layers from the back to the front: width and colour of the part that pays.</summary>
    static readonly (float Width, Color Color)[] s_layers =
    [
        (40, new(1, 0.55f, 0.1f, 0.10f)), (32, new(1, 0.6f, 0.1f, 0.14f)), (26, new(1, 0.65f, 0.15f, 0.2f)),
        (19, new(0.48f, 0.17f, 0)), (14, new(1, 0.79f, 0.24f)), (7, new(1, 0.98f, 0.88f)),
    ];

    /// <summary>Holds a plain white picture.</summary>
    public Atlas? Atlas;

    /// <summary>The line's number, at its beginning.</summary>
    public Node? Badge;

    readonly List<Vector2> m_points = [];
    int m_paying;
    float m_time;

    /// <param name="cells">All cells of the line, from the left.</param>
    /// <param name="paying">How many of them pay.</param>
    public void Show(int number, IReadOnlyList<int> cells, int paying)
    {
        RewardInfoConfig places = m_places;
        m_points.Clear();
        m_paying = paying;
        foreach (int cell in cells)
            m_points.Add(new(places.F_GetPosByIconIndex(cell).X, places.F_GetPosByIconIndex(cell).Y));
        if (m_points.Count > 0)
        {
            m_points.Insert(0, m_points[0] with { X = m_points[0].X - 112 });
            m_points.Add(m_points[^1] with { X = m_points[^1].X + 92 });
        }
        Badge?.SetActive(number > 0 && m_points.Count > 0);
        if (Badge is null || m_points.Count == 0)
            return;
        Badge.Position = new(m_points[0], Badge.Z);
        if (Badge.GetInChildren<Label>() is { } label)
            label.Text = number.ToString();
    }

    static RewardInfoConfig m_places => DB.m_RewardConfig;

    public override Area Box => new(-640, 360, 640, -360);

    protected override void OnEnable() => m_time = 0;

    protected override void OnAnimate() => m_time += World.Delta;

    protected override void Draw(Brush brush)
    {
        if (Atlas?.Find("white") is not { } white || Atlas.Texture is not { } texture || m_points.Count == 0)
            return;
        float middleX = white.X + white.Width / 2f, middleY = white.Y + white.Height / 2f;
        var part = new Area(middleX, middleY, middleX, middleY);
        float reach = Math.Min(1, m_time / Seconds) * (m_points.Count - 1);
        float glow = 0.8f + 0.2f * MathF.Sin(m_time * 6);

        for (int i = m_paying; i < m_points.Count - 1; i++)
            Strip(i, 5, new(1, 0.76f, 0.24f, 0.55f));
        for (int layer = 0; layer < s_layers.Length; layer++)
            for (int i = 0; i < m_paying; i++)
                Strip(i, s_layers[layer].Width, layer < 3 ? s_layers[layer].Color.WithAlpha(s_layers[layer].Color.A * glow) : s_layers[layer].Color);

        void Strip(int from, float width, Color color)
        {
            float share = Math.Clamp(reach - from, 0, 1);
            Vector2 way = (m_points[from + 1] - m_points[from]) * share;
            if (share == 0)
            {
                brush.Piece++;      // it comes later, and the others keep their numbers
                return;
            }
            Vector2 across = Vector2.Normalize(new Vector2(-way.Y, way.X)) * width;
            brush.Add(texture, m_points[from] + across / 2, way, -across, part, color);
        }
    }
}
