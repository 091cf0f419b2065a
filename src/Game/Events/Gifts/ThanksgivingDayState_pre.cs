/*
 * Ties the shared token widget to the gifts event.
 */
namespace Game.Events.Gifts;

public class ThanksgivingDayState_pre : TokenWidget
{
    protected override TokenEvent Event => TokenEvent.Gifts;
}
