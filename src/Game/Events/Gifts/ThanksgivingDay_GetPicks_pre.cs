/*
 * Ties the shared notice of tokens to the gifts event.
 */
namespace Game.Events.Gifts;

public class ThanksgivingDay_GetPicks_pre : TokenNotice
{
    protected override TokenEvent Event => TokenEvent.Gifts;
}
