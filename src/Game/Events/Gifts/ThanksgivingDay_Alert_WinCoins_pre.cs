namespace Game.Events.Gifts;

/// <summary>Coins out of a gift, or those at the end of all levels.</summary>
public class ThanksgivingDay_Alert_WinCoins_pre : PrizeNotice
{
    /// <summary>The sound in the event's second theme.</summary>
    public Clip? secondSound;

    protected override void OnStart()
    {
        if (Settings.thanksgivingData.type == 1)
            sound = secondSound ?? sound;
        base.OnStart();
        Audio.PlaySound("GetMatchBoxClip");
    }
}
