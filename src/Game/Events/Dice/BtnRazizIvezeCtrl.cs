/*
 * Dresses the dice event's lobby button, waiting for the board's module too.
 */
namespace Game.Events.Dice;

public class BtnRazizIvezeCtrl : EventButtonSkin
{
    protected override string Module => TokenEvent.Dice.ButtonModule;
    protected override string BoardModule => TokenEvent.Dice.Module;
}
