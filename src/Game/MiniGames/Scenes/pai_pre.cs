namespace Game.MiniGames.Scenes;

/// <summary>A card that has been drawn. Those that were guessed right pile up to the left.</summary>
public class pai_pre : ViewBase
{
    public Sprite Face = null!;
    public TweenPosition MoveTween = null!;
    public TweenScale ScaleTween = null!;

    /// <param name="number">How many cards came before it.</param>
    public void F_Init(int card, bool isRight, int number)
    {
        Face.SpriteName = $"{card}";
        if (!isRight)
            return;
        (MoveTween.From, MoveTween.To) = (Node.Position, Node.Position with { X = -280 - 30 * number });
        MoveTween.PlayForward();
        ScaleTween.PlayForward();
    }
}
