namespace Game.Commerce.Props;

/// <summary>The cash back that has gathered, and its factor.</summary>
public class Tips_CashBack_pre : PropTipsDescBase
{
    public Label desc0 = null!, desc1 = null!;

    public override void Refresh()
    {
        desc0.Text = $"{Boosters.cashBackCoins:n0}";
        desc1.Text = $"X{Boosters.cashBackRate:n0}";
    }
}
