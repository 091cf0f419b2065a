namespace Game.Lobby.Profile;

/// <summary>Who the player is: his picture, what his VIP level brings, his badges, and a page of help.</summary>
public partial class VipShowInfo_pre : AlertBase, EndsOnBack
{
    const int Badges = 2;
    const float LeastProgress = 0.1f;

    /// <summary>Light up the open tab.</summary>
    public Sprite HidePersonal = null!, HideVip = null!, HideFaq = null!;

    /// <summary>The pages; <see cref="VipObj"/> holds the badges.</summary>
    public Node PersonalObj = null!, VipObj = null!, Faq = null!;

    [Unused("the bar tells both, on one page")]
    public Node? PersonalMainBg, PersonalMain, InformationMain;

    /// <summary>Everything but the show of a new VIP level. Its tween lets it grow after that.</summary>
    public TweenScale InformationObj = null!;

    public Node VipLvUp = null!;
    public Sprite BeforVipCardEff = null!, NowVipCardEff = null!;

    /// <summary>The way to the next level; the highest has none.</summary>
    public Node VipExpObj = null!;
    public Slider VipExpSlider = null!;
    public Label vipExpProgessTxt = null!;

    [Unused("the bar tells both, on one page")]
    public Label? NowVipExp, NextVipExp;
    public Sprite NowVipCard = null!, NextVipCard = null!;

    /// <summary>Logs in to Facebook, with what that brings.</summary>
    public Node FBButton = null!;
    public Label FBCoins = null!;

    public VIPDB.VIPInfo m_NowVip = null!;
    public bool m_IsLvUp;
    public int OpenId;

    /// <param name="Parameter">"1" begins with the new VIP level, "2" with the badges.</param>
    protected override void ShowAlert(string Parameter)
    {
        m_IsLvUp = Parameter == "1";
        OpenId = Parameter == "2" ? Badges : 0;
        if (m_IsLvUp && !Vip.HasNewLevel)       // a purchase and the spin that offered it both ask for it
            Close();
    }

    protected override void OnStart()
    {
        base.OnStart();
        m_NowVip = Vip.V_VipInfo;
        SetPersonal();
        if (m_IsLvUp)
        {
            ShowCard(BeforVipCardEff, Vip.TakeNewLevel());
            ShowCard(NowVipCardEff, m_NowVip.VipLevel);
            InformationObj.Node.SetActive(false);
            VipLvUp.SetActive(true);
            Invoke(nameof(AfterVipLvUp), 5);
            return;
        }
        InformationObj.Node.SetActive(true);
        if (OpenId == Badges)
            OnClickBadges();
        else
            OnClickProfile();
    }

    public void AfterVipLvUp()
    {
        VipLvUp.SetActive(false);
        InformationMain?.SetActive(false);
        PersonalMain?.SetActive(false);
        InformationObj.Enabled = true;
        InformationObj.Node.SetActive(true);
        OnClickProfile();
        CloseInAutoSpins();
    }

    static void ShowCard(Sprite card, int level) => Atlases.SetVipIcon(card, $"VIP_{level + 1}");

    public void OnClickProfile()
    {
        if (!HidePersonal.Enabled)
            OpenTab(HidePersonal, PersonalObj);
        page = 0;
        InfoIcon();
    }

    public void OnClickBadges()
    {
        if (HideVip.Enabled)
            return;
        SetBadge();
        OpenTab(HideVip, VipObj);
    }

    public void OnClickFaq()
    {
        if (!HideFaq.Enabled)
            OpenTab(HideFaq, Faq);
    }

    void OpenTab(Sprite tab, Node content)
    {
        foreach (Sprite other in new[] { HidePersonal, HideVip, HideFaq })
            other.Enabled = other == tab;
        foreach (Node other in new[] { PersonalObj, VipObj, Faq })
            other.SetActive(other == content);
        PersonalMainBg?.SetActive(tab != HidePersonal);
    }

    void SetPersonal()
    {
        FBButton.SetActive(!Player.V_IsFbLogin && Phone.showFbLogin);
        FBCoins.Text = Player.FacebookGift;
        FBCoins.Node.SetActive(FunctionUtil.Grouped(Player.V_fbShowBonus) is not ("" or "0"));       // it is paid once
        ShowBenefits();
        ShowWayUp();
    }

    void ShowWayUp()
    {
        int next = m_NowVip.VipLevel + 1;
        VipExpObj.SetActive(next < m_NowVip.VipLevelUpExp.Length);
        if (!VipExpObj.ActiveSelf)
            return;
        foreach (Label? label in new[] { NowVipExp, NextVipExp })
            if (label.Exists())
                label.Text = "";
        int needed = m_NowVip.VipLevelUpExp[next];
        vipExpProgessTxt.Text = $"{m_NowVip.VipPoint}/{needed}";
        int reached = m_NowVip.VipLevelUpExp[m_NowVip.VipLevel];
        float progress = needed > reached ? (m_NowVip.VipPoint - reached) / (float)(needed - reached) : 0;
        VipExpSlider.Value = progress is > 0 and < LeastProgress ? LeastProgress : progress;
        ShowCard(NowVipCard, m_NowVip.VipLevel);
        ShowCard(NextVipCard, next);
    }

    public void OnClickFb() => Facebook.FB_CallFBLogin(null);

    public void OnClickOpenShop()
    {
        Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "0");
        OnClickClose();
    }
}
