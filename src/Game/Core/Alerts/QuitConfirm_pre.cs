namespace Game.Core.Alerts;

/// <summary>Asks before the game ends, and tells what the player has won so far.</summary>
public class QuitConfirm_pre : AlertBase
{
    /// <summary>The plain buttons, and what takes their place when a video is offered.</summary>
    public Node Quit = null!, ADQuit = null!, QuitMini = null!, FreeCoins = null!;

    public Node LabelMainTf = null!;
    public Label YouWon = null!, YouCashBack = null!;

    static bool OffersVideo => Player.HasFirstNoOffersYesAD && Phone.IsADExit == "true";

    protected override void OnStart()
    {
        base.OnStart();
        YouWon.Text = $"Free Spins: [ffee00]{Player.ExitFreespin}[-]   Big Wins: [ffee00]{Player.ExitBigWin}[-]"
            + $"   Badges: [ffee00]{Player.ExitBadges}[-]   VIP Points: [ffee00]{Player.ExitVp}[-]";
        YouCashBack.Text = $"Cash Back Earned [ffee00]  {Player.ExitCashBack:n0}  [-]";
        bool video = OffersVideo;
        LabelMainTf.Position = new(0, video ? 5 : -25, 0);
        Quit.SetActive(!video);
        ADQuit.SetActive(video);
        QuitMini.SetActive(video);
        FreeCoins.SetActive(video);
    }

    public void OnClickYes() => Phone.OutApp();

    public void OnClickAd()
    {
        if (OffersVideo)
            Popups.F_ShowAlert(EM_AlertStyle.BackToLobbyAd, "exit");
        Close();
    }
}
