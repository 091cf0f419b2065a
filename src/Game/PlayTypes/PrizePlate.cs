namespace Game.PlayTypes;

/// <summary>Takes the colour that a prize is written in for the plate below it: white letters can be read on every symbol.</summary>
public class PrizePlate : Component
{
    /// <summary>Deepens the colour, or white would be lost on yellow and green.</summary>
    static readonly Color s_shade = new(0.72f, 0.46f, 0.8f);

    public Sprite plate = null!;
    public Label words = null!;

    protected override void OnLateFrame()
    {
        if (words.Color != Color.White)
            (plate.Color, words.Color) = (words.Color * s_shade, Color.White);
    }
}
