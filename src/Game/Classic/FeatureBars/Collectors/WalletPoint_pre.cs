namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A symbol on its way to the wallet, with what it is worth.</summary>
public class WalletPoint_pre : FlyingPoint
{
    const float Delay = 0.5f, InFront = -5;

    public Sprite? DiamondPoint;
    public Label WalletpointValue = null!;

    public void F_Init(float fromX, float fromY, float toX, float toY)
    {
        SlotsMachineDB slots = m_ControlMgr.m_DBMgr.m_slotsDB;
        MachineArt.Show(DiamondPoint, slots.V_DiamondPointName);
        WalletpointValue.Text = double.TryParse(slots.V_WalletIconBonus, out double coins) ? FunctionUtil.Exact(coins) : "";
        Fly(new(fromX, fromY, InFront), new(toX, toY, InFront), Delay, -1);
    }
}
