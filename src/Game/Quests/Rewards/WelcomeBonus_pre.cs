/*
 * Shows the starting balance with the welcome figures and, on closing, counts the coins up, logs
 * them and ends the player's new state.
 */
namespace Game.Quests.Rewards;

/// <summary>Hands a new player his first coins.</summary>
public class WelcomeBonus_pre : AlertBase
{
    public Label CoinLab1 = null!, CoinLab2 = null!, CoinLab3 = null!;
    public Clip? Fanfare;

    long NewCoins;

    protected override void OnStart()
    {
        base.OnStart();
        // Kept from the opening, so that the amount counted and logged is the one shown, even if
        // the balance changes meanwhile.
        NewCoins = Player.V_GetNowPoint;
        CoinLab1.Text = $" {NewCoins:n0}";
        CoinLab2.Text = $" {Player.V_WelcomeBonueAllMoney:n0}";
        CoinLab3.Text = Player.V_WelcomeBonueDay.ToString();
        Audio.AsTune(Play(Fanfare));
    }

    public override void OnClickClose()
    {
        CountWin(NewCoins);
        LogGain(CoinSource.Welcome, NewCoins);
        Player.V_isNew = false;
        Close();
    }
}
