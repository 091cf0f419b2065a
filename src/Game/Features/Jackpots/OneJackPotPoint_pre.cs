namespace Game.Features.Jackpots;

/// <summary>What a cell has collected for the jackpot bar, on its way to the bar's head.</summary>
public class OneJackPotPoint_pre : FlyingPoint
{
    public void F_Init(float fromX, float fromY, float toX, float toY)
    {
        int kind = Slots.V_OneJackPotType;
        Fly(new(fromX, fromY, -5), new(toX - (kind == 1 ? 410 : 430), toY, -5), 1, kind);
    }
}
