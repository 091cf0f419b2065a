using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A symbol on its way to the wallet, with what it is worth.</summary>
public class WalletPoint_pre : FlyingPoint
{
    const float Delay = 0.5f, InFront = -5;

    public Sprite? DiamondPoint;
    public Label WalletpointValue = null!;

    public void F_Init(float fromX, float fromY, float toX, float toY)
    {
        MachineArt.Show(DiamondPoint, Slots.V_DiamondPointName);
        WalletpointValue.Text = double.TryParse(Slots.V_WalletIconBonus, out double coins) ? FunctionUtil.Exact(coins) : "";
        Fly(new(fromX, fromY, InFront), new(toX, toY, InFront), Delay, -1);
    }
}
