/*
 * Ties the shared token widget to the scratch event and overrides two of its settings.
 */
namespace Game.Events.ScratchCards;

public class ScratchState_pre : TokenWidget
{
    protected override TokenEvent Event => TokenEvent.Scratch;
    protected override bool SaysCollectTwice => true;
    protected override float Flight => 1.2f;
}
