namespace Game.Events;

/// <summary>A board's notice of coins or tokens won.</summary>
public abstract class PrizeNotice : RazizIveze_Alerrt_Sub_Base
{
    public Label txt_winCoins = null!;

    /// <summary>Stands before the amount.</summary>
    public string sign = "";

    public override void ShowCall(long data, Action? closeCallBack)
    {
        txt_winCoins.Text = $"{sign}{data:n0}";
        base.ShowCall(data, closeCallBack);
    }
}
