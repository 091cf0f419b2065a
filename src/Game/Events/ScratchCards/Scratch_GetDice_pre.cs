/*
 * Ties the shared notice of tokens to the scratch event.
 */
namespace Game.Events.ScratchCards;

public class Scratch_GetDice_pre : TokenNotice
{
    protected override TokenEvent Event => TokenEvent.Scratch;
}
