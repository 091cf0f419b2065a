namespace Game.Lobby.Profile;

/// <summary>Three cards that pay coins for some days, bought with diamonds; and the one that the player holds.</summary>
public class CardInfo_pre : AlertBase
{
    /// <summary>What the server is asked for.</summary>
    const int Buy = 0, Collect = 1, Ask = 3;

    /// <summary>Sprites of a button that can be pressed, and of one that can't.</summary>
    public string CanBuy = "Collect1", CantBuy = "Collect2";

    public Node BeforeBuy = null!, AfterBuy = null!, WaitAnim = null!;

    /// <summary>Says that the diamonds don't reach, and grows.</summary>
    public Node NotEnoughDiam = null!;
    public TweenScale? NotEnoughDiamScale;

    /// <summary>The cards' buttons with their touch areas and lights.</summary>
    public Sprite Buy1001 = null!, Buy1002 = null!, Buy1003 = null!;
    public TouchArea Box1001 = null!, Box1002 = null!, Box1003 = null!;
    public Node? BuyEff1001, BuyEff1002, BuyEff1003;

    /// <summary>The card that the player holds.</summary>
    public Sprite CollectCard = null!, ButtonSprite = null!;
    public Label CollectCoins = null!, CollectDay = null!;
    public TouchArea BottinBox = null!;
    public Node? BottunEff;

    bool m_IfBeforeBuy, m_IfAlertWait;
    int m_NowCard;

    /// <param name="Parameter">"1" shows the card that the player holds.</param>
    protected override void ShowAlert(string Parameter)
    {
        if (Parameter == "1")
        {
            m_IfBeforeBuy = false;
            ShowHeld(false);
            return;
        }
        m_IfAlertWait = true;
        Player.F_GetCard(Ask, 1001);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.GetCardResultt);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId != EM_GAMEEVENT.GetCardResultt)
            return;
        if (m_IfAlertWait)
        {
            if (Parameter1 != "2")
                return;
            (m_IfBeforeBuy, m_IfAlertWait) = (true, false);
            ShowOffer();
            return;
        }
        switch (Parameter1)
        {
            case "0" when m_IfBeforeBuy:
                ShowOffer();
                break;
            case "0":
                ShowHeld(false);
                break;
            case "1":
                OnClickClose();
                break;
            case "2":
                m_IfBeforeBuy = false;
                ShowHeld(!Player.V_IfCanCollectCard);
                break;
        }
    }

    void ShowOffer()
    {
        WaitAnim.SetActive(false);
        m_NowCard = Player.V_BuyCardId;
        int held = m_NowCard == 0 ? 0 : Player.V_CardIndexList.IndexOf(m_NowCard);
        if (held is >= 0 and <= 2)
        {
            // a card replaces those below it
            Show(Buy1001, Box1001, BuyEff1001, held < 1);
            Show(Buy1002, Box1002, BuyEff1002, held < 2);
            Show(Buy1003, Box1003, BuyEff1003, true);
        }
        BeforeBuy.SetActive(true);
    }

    void Show(Sprite button, TouchArea area, Node? light, bool open)
    {
        button.SpriteName = open ? CanBuy : CantBuy;
        area.Enabled = open;
        if (!open)
            light?.SetActive(false);
    }

    void ShowHeld(bool collected)
    {
        WaitAnim.SetActive(false);
        m_NowCard = Player.V_BuyCardId;
        CollectCard.SpriteName = m_NowCard.ToString();
        CollectCoins.Text = $"{Player.F_GetCardDic(m_NowCard)?.Cardbonus ?? 0:n0}";
        CollectDay.Text = Text(10232, Player.V_BuyCardDuration);
        if (collected)
        {
            ButtonSprite.SpriteName = CantBuy;
            BottinBox.Enabled = false;
            BottunEff?.SetActive(false);
        }
        AfterBuy.SetActive(true);
    }

    public void OnClickBuy1() => BuyCard(0);

    public void OnClickBuy2() => BuyCard(1);

    public void OnClickBuy3() => BuyCard(2);

    void BuyCard(int place)
    {
        if (place >= Player.V_CardIndexList.Count || Player.F_GetCardDic(Player.V_CardIndexList[place]) is not { } card)
            return;
        if (Player.V_GetNowDaim < card.CardDiam)
        {
            NotEnoughDiam.SetActive(true);
            NotEnoughDiamScale?.ResetToStart();
            NotEnoughDiamScale?.PlayForward();
            return;
        }
        Player.F_GetCard(Buy, Player.V_CardIndexList[place]);
        BeforeBuy.SetActive(false);
        WaitAnim.SetActive(true);
    }

    public void OnClickCollect()
    {
        Player.F_GetCard(Collect, m_NowCard);
        AfterBuy.SetActive(false);
        WaitAnim.SetActive(true);
    }

    public void OnclickCloseBuyDiam() => NotEnoughDiam.SetActive(false);

    [Unused("cards cost coins")]
    public void OnclickBuyDiam() => OnClickClose();
}
