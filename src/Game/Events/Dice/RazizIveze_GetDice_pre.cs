/*
 * Ties the shared token notice to the dice event.
 */
namespace Game.Events.Dice;

public class RazizIveze_GetDice_pre : TokenNotice
{
    protected override TokenEvent Event => TokenEvent.Dice;
}
