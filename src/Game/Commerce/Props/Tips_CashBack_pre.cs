namespace Game.Commerce.Props;

/// <summary>The cash back that has gathered, and its factor.</summary>
public class Tips_CashBack_pre : PropTipsDescBase
{
    public Label desc0 = null!, desc1 = null!;

    public override void Refresh()
    {
        PropDB boosters = m_ControlMgr.m_DBMgr.m_PropDB;
        desc0.Text = $"{boosters.cashBackCoins:n0}";
        desc1.Text = $"X{boosters.cashBackRate:n0}";
    }
}
