/*
 * Ties the shared notice of tokens to the pairs event.
 */
namespace Game.Events.Pairs;

public class VezazevOdevi_GetDice_pre : TokenNotice
{
    protected override TokenEvent Event => TokenEvent.Pairs;
}
