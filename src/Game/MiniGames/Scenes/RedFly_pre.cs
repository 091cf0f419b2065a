using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>A light that flies from a box to the label which its find changes.</summary>
public class RedFly_pre : PickPiece
{
    const float Front = -25;

    public Sprite Picture = null!;

    Vector2 m_target = new(400, -400);

    /// <param name="picture">Flies in place of the template's own, if there is one of that name.</param>
    public static void Launch(Template template, Node box, Vector2 target, string picture)
    {
        Node marker = template.Create(box.Parent);
        (marker.Name, marker.Position) = ("Fly", box.Position with { Z = Front });
        RedFly_pre fly = marker.Get<RedFly_pre>()!;
        fly.Init(target);
        ShowPicture(fly.Picture, picture, 0.6f);
    }

    public void Init(Vector2 target) => m_target = target;

    protected override void OnStart()
    {
        Play("MiniGameFly");
        Node.MoveTo(new(m_target, Front), 0.6f, Ease.InOutQuad, MoveEnd);
    }

    void MoveEnd()
    {
        Play("MiniGameFlyComplete");
        Node.FadeTo(0, 0.3f, end: () => Node.Destroy());
    }
}
