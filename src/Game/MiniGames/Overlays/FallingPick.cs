using System.Numerics;

namespace Game.MiniGames.Overlays;

/// <summary>One thing of a <see cref="Rain"/>. Caught, it flies to its counter with what it held; at the game's end it bursts.</summary>
public class FallingPick : Listening
{
    /// <summary>Pixels a second, and how far below the screen it is out of sight.</summary>
    const float MoveSpeed = 252, Below = 90;

    const float FlightTime = 1;

    public PickCover cover = null!;

    /// <summary>It is one of these, and turned by up to so many degrees.</summary>
    public List<string> sprites = [];
    public int tilt;

    bool Stop;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.AllAlightIconBoom);
        Sprite face = cover.lid.Get<Sprite>()!;
        face.SpriteName = sprites[World.Random.Next(sprites.Count)];
        face.FlipX = World.Random.Next(2) == 0;
        face.Node.Rotation = new(0, 0, World.Random.Next(-tilt, tilt));
    }

    protected override void OnFrame()
    {
        if (!Stop && (Node.Y -= MoveSpeed * World.Delta) <= -World.ScreenSize.Y / 2 - Below)
            Node.Destroy();
    }

    public void Fly(string text, string picture, Vector3 counter)
    {
        Stop = true;
        cover.Open(text, picture);
        Node.Z = counter.Z;
        Node.MoveTo(counter, FlightTime, Ease.InCubic, () =>
        {
            Send(EM_GAMEEVENT.CheckAlightIconBoom);
            Node.Destroy(0.1f);
        });
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        cover.Lift();
        Node.Destroy(0.5f);
    }
}
