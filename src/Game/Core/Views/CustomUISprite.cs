namespace Game.Core.Views;

/// <summary>A sprite that can be hidden or switched off together with its touch area.</summary>
[Unused("for templates; none needs it now")]
public class CustomUISprite : ViewBase
{
    public Sprite sprite = null!;

    public void SetVisible(bool isVisible) => Node.Scale = new(isVisible ? 1 : 0);

    public void SetEnabled(bool isEnabled)
    {
        if (Node.Get<TouchArea>() is { } area)
            area.Enabled = isEnabled;
        sprite.Gray = !isEnabled;
    }
}
