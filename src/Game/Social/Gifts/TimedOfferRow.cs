namespace Game.Social.Gifts;

/// <summary>An offer that counts its seconds down.</summary>
public abstract class TimedOfferRow : OfferRow
{
    public Label Title = null!, Time = null!;

    protected long lastTime;

    protected override void OnStart() => Tick();

    void Tick()
    {
        lastTime = Math.Max(0, lastTime - 1);
        Time.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(lastTime);
        Invoke(nameof(Tick), 1);
    }
}
