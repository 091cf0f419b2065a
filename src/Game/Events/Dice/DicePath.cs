using System.Numerics;

namespace Game.Events.Dice;

/// <summary>The winding path of the dice board, on the content of its scroll panel.</summary>
public class DicePath : Component
{
    public const int Last = 260;

    /// <summary>Places on the screen, as parts of its width.</summary>
    public const float Left = 0.15f, Middle = 0.5f;

    const float Pitch = 104, Screen = 1280, Margin = 190;

    public ScrollPanel draggablePanel = null!;
    public Template point = null!;

    /// <summary>What stands beside the path, in turn.</summary>
    public List<string> scenery = [];

    Node Content => draggablePanel.Content!;

    public static Vector3 PlaceOf(int index) => new(Margin - Screen / 2 + index * Pitch, 80 * MathF.Sin(index * 0.62f) + 26 * MathF.Sin(index * 0.23f), 0);

    /// <param name="marks">Position-kind for the points that have one, joined by commas.</param>
    public void Build(string marks)
    {
        ILookup<int, int> kinds = new Fields(marks, ',', "awardInterval").Each('-').ToLookup(mark => mark.Int(0), mark => mark.Int(1));
        for (int i = 0; i <= Last; i++)
        {
            Node made = point.Create(Node);
            (made.Name, made.Position) = (i == 0 ? "point_start" : $"point{i - 1}", PlaceOf(i));
            var item = made.Get<RazizIveze_MPointItem_pre>()!;
            item.SetShowType(kinds[i].LastOrDefault());
            item.Lay(i, i < Last ? PlaceOf(i + 1) - PlaceOf(i) : null, i % 3 == 2 ? scenery[i / 3 % scenery.Count] : null);
        }
    }

    /// <summary>Pans only to a point that is at the screen's edge or beyond.</summary>
    public Wait BringIntoView(int index) => ScreenX(index) is > 0 and < Screen - 100 ? Wait.Frame : Pan(index, Middle);

    /// <summary>Pans unless the point is near its place already.</summary>
    public Wait PanTo(int index, float place) => Math.Abs(ScreenX(index) - place * Screen) < 200 ? Wait.Frame : Pan(index, place);

    float ScreenX(int index) => PlaceOf(index).X + Content.X + Screen / 2;

    Wait Pan(int index, float place)
    {
        draggablePanel.StopMoving();
        float target = Math.Clamp(Content.X + place * Screen - ScreenX(index), Screen - 2 * Margin - Last * Pitch, 0);
        Move pan = Content.Vary(Content.X, target, 1, x => Content.X = x, Ease.InOutQuad);
        return Wait.Until(() => pan.Done);
    }
}
