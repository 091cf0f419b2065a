namespace Game.Wheels;

/// <summary>The board beside a wheel that reckons its win: an amount, times a factor, and what that makes.</summary>
public class WheelSum : Component
{
    public Label amount = null!, factor = null!, total = null!;

    public void Write(long coins, string times, long all) => (amount.Text, factor.Text, total.Text) = ($"{coins:n0}", times, $"{all:n0}");

    public void Show() => Node.SetActive(true);
}
