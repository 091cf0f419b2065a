namespace Game.Quests.Rewards;

/// <summary>A present of coins from the house.</summary>
public class SendCoins_pre : AlertBase
{
    public Label InfoLab1 = null!, InfoLab2 = null!, InfoLab3 = null!;

    protected override void OnStart()
    {
        base.OnStart();
        var present = new Fields(Web.V_SendCoinStr, ',', "sendCoin");      // amount, its number, how many there are
        InfoLab1.Text = Text(10211);
        InfoLab2.Text = Text(10212, present[0]);
        InfoLab3.Text = Text(10213, present[1], present[2]);
        CloseInAutoSpins(nameof(OnClickCollect));
    }

    public void OnClickCollect()
    {
        Player.F_SendCoin();
        OnClickClose();
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
