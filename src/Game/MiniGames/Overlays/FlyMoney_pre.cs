namespace Game.MiniGames.Overlays;

/// <summary>Money that rains down, and flies to the counter of what it holds.</summary>
public class FlyMoney_pre : FallingPick
{
    public void ClickIcon((AskedPicksPopup.Kind Kind, string Text, string Picture) found) => Fly(found.Text, found.Picture,
        new(found.Kind switch { AskedPicksPopup.Kind.Picks => -330, AskedPicksPopup.Kind.Multiplier => 330, _ => 0 }, 280, -20));
}
