using System.Numerics;

namespace Game.Lobby.Widgets;

/// <summary>Makes a row of buttons as large as its room allows and keeps it in the middle; when there are too many the row can be dragged.</summary>
public class FitRow : Component
{
    public Grid Row = null!;
    public ScrollPanel Panel = null!;
    public float Least = 0.62f, Most = 0.9f;

    (int Count, float Cell) m_shown;

    protected override void OnFrame()
    {
        (int Count, float Cell) now = (Row.Node.Children.Count(child => child.ActiveSelf), Row.CellSize.X);
        if (now == m_shown || now.Count == 0)
            return;
        m_shown = now;
        float room = Panel.ClipSize.X, scale = Math.Clamp(room / (now.Count * now.Cell), Least, Most), length = now.Count * now.Cell * scale;
        bool fits = length <= room + 1;
        Panel.Dragging = !fits;
        Row.Node.Scale = new Vector3(scale, scale, 1);
        Row.Node.X = (now.Cell * scale - (fits ? length : room)) / 2;
    }
}
