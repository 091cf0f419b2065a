using Art.Sheets;

namespace Art.Kit;

/// <summary>Pictures that belong together; an atlas names the set it wants by its class name.</summary>
interface ISpriteSet
{
    static abstract IEnumerable<Sprite> Sprites { get; }
}
