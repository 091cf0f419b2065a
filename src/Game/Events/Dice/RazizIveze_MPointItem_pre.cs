using System.Numerics;

namespace Game.Events.Dice;

/// <summary>A point of the dice board's path. Its mark is a promise only: the server says what a landing brings.</summary>
public class RazizIveze_MPointItem_pre : RazizIveze_MP_Check_pre
{
    public Node go_keng = null!, go_box = null!, go_jinbi = null!;
    public Label number = null!;

    /// <summary>The way on to the next point, and what stands beside the path.</summary>
    public Sprite trail = null!, scenery = null!;

    protected override void OnCreate() => myWidth = myHeight = 40;

    public void SetShowType(int type)
    {
        go_jinbi.SetActive(type == 1);
        go_box.SetActive(type == 2);
        go_keng.SetActive(type is not (1 or 2));
    }

    public void Lay(int index, Vector3? toNext, string? beside)
    {
        number.Text = index switch { 0 => "GO", DicePath.Last => "END", _ => $"{index}" };
        trail.Node.SetActive(toNext != null);
        if (toNext is { } way)
            (trail.Width, trail.Node.Rotation) = (way.Length(), new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X))));
        scenery.Node.SetActive(beside != null);
        scenery.SpriteName = beside ?? "";
        scenery.Node.Y *= Node.Y > 0 ? -1 : 1;
    }
}
