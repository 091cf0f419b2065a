namespace Game.Social.Gifts;

/// <summary>The bonus of a post that has led the player into the game.</summary>
public class FaceBookBonus_pre : AlertBase
{
    public Node Main = null!, LoadingObj = null!, BonusObj = null!, GiftExpired = null!;
    public Label FBBTitle = null!, FBBCoins = null!;

    /// <summary>Seconds that the coins fly before the popup closes.</summary>
    public float m_DelayTime3 = 3;

    // the back button does nothing here, so the base, which listens to it, isn't called
    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.FacebookBonusEvent);
        Settings.F_StartFacebookBonus();
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (Parameter1)
        {
            case "0":
                (FBBTitle.Text, FBBCoins.Text) = (Settings.V_FacebookBonusDesc, $"${Number(Settings.V_FacebookBonusCoins):n0}");
                Show(BonusObj);
                CloseInAutoSpins(nameof(OnClickCollect));
                break;
            case "1":
                Show(GiftExpired);
                CloseInAutoSpins();
                break;
            case "2":
                Main.SetActive(false);
                Popups.F_SetAlertBackAlpha(0.2f);
                CountWin(Settings.V_FacebookBonusAddCoins);
                LogGain(CoinSource.FacebookBonus, Settings.V_FacebookBonusAddCoins);
                Invoke(nameof(OnClickClose), m_DelayTime3);
                break;
            case "3":
                Close();
                break;
        }
    }

    void Show(Node shown)
    {
        foreach (Node view in (Node[])[LoadingObj, BonusObj, GiftExpired])
            view.SetActive(view == shown);
    }

    public void OnClickCollect()
    {
        if (!BonusObj.ActiveSelf)
            return;
        Show(LoadingObj);
        Settings.F_GetFacebookBonus();
    }
}
