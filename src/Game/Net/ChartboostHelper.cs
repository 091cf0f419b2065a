namespace Game.Net;

/// <summary>A second ad network that only ever serves through the first.</summary>
public class ChartboostHelper : ViewBase
{
    public void Init() => Log.Info("Chartboost SDK Init ...");
}
