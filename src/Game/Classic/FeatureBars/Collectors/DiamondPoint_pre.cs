using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A symbol on its way to the collect bar. It sets out at once.</summary>
public class DiamondPoint_pre : FlyingPoint
{
    public Sprite? DiamondPoint;

    public void F_Init(float fromX, float fromY, float toX, float toY, float z)
    {
        MachineArt.Show(DiamondPoint, Slots.V_DiamondPointName);
        Fly(new(fromX, fromY, z), new(toX, toY, z), 0, -1);
    }
}
