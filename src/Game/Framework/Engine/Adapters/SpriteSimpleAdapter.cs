namespace Game.Framework.Engine.Adapters;

/// <summary>A sprite as large as the screen.</summary>
public class SpriteSimpleAdapter : Component
{
    protected override void OnStart()
    {
        if (Node.Get<Sprite>() is { } sprite)
            sprite.Size = World.ScreenSize;
    }
}
