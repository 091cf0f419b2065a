/*
 * Ties the shared token widget to the pairs event.
 */
namespace Game.Events.Pairs;

public class VezazevOdeviState_pre : TokenWidget
{
    protected override TokenEvent Event => TokenEvent.Pairs;
}
