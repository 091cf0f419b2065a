namespace Game.Features.Jackpots;

/// <summary>What a cell has collected for the jackpot bar, on its way to the bar's head.</summary>
public class OneJackPotPoint_pre : FlyingPoint
{
    public void F_Init(float fromX, float fromY, float toX, float toY) =>
        Fly(new(fromX, fromY, -5), new(toX, toY, -5), 1, Slots.V_OneJackPotType);
}
