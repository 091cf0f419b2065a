/*
 * Gives the gifts event's button skin its module names, read from TokenEvent.Gifts at each access.
 */
namespace Game.Events.Gifts;

public class BtnThanksgivingDayCtrl : EventButtonSkin
{
    protected override string Module => TokenEvent.Gifts.ButtonModule;
    protected override string BoardModule => TokenEvent.Gifts.Module;
}
