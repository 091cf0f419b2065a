namespace Game.PlayTypes.First.Prizes;

/// <summary>Takes the colour that a prize is written in for the plate below it: white letters can be read on every symbol.</summary>
public class PrizePlate : Component
{
    public Sprite plate = null!;
    public Label words = null!;

    protected override void OnLateFrame()
    {
        if (words.Color != Color.White)
            (plate.Color, words.Color) = (words.Color, Color.White);
    }
}
