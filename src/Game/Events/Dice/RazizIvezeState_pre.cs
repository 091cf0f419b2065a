/*
 * Ties the shared token widget to the dice event.
 */
namespace Game.Events.Dice;

public class RazizIvezeState_pre : TokenWidget
{
    protected override TokenEvent Event => TokenEvent.Dice;
}
