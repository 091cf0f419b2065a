using Art.Rendering;

namespace Art.Sheets;

/// <summary>One whole picture.</summary>
sealed class TextureJob(Sprite sprite) : Job
{
    public override string Id => $"texture/{sprite.Name}";

    protected internal override string Description => sprite.Description;

    protected override IReadOnlyList<Entry> Make()
    {
        using var bitmap = Renderer.Draw(sprite.Svg, sprite.Zoom, sprite.Tint);
        return [new Entry($"{Id}.png", Png.Encode(bitmap))];
    }
}
