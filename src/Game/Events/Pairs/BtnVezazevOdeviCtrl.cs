/*
 * Gives the pairs event's button skin its module names, read from TokenEvent.Pairs at each access.
 */
namespace Game.Events.Pairs;

public class BtnVezazevOdeviCtrl : EventButtonSkin
{
    protected override string Module => TokenEvent.Pairs.ButtonModule;
    protected override string BoardModule => TokenEvent.Pairs.Module;
}
