namespace Game.Social.Gifts;

/// <summary>An offer that counts its seconds down, if it ends.</summary>
public abstract class TimedOfferRow : OfferRow
{
    public Label Title = null!, Time = null!;

    long lastTime;

    protected void CountDown(string? time)
    {
        Time.Node.SetActive(!string.IsNullOrEmpty(time));
        lastTime = Number(time);
    }

    protected override void OnStart() => Tick();

    void Tick()
    {
        lastTime = Math.Max(0, lastTime - 1);
        Time.Text = FunctionUtil.FormatTime_Day_Or_HHMMSS(lastTime);
        Invoke(nameof(Tick), 1);
    }
}
