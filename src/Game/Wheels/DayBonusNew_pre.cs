using Game.Commerce.Props;

namespace Game.Wheels;

/// <summary>The wheel that every fifth hourly bonus is; then a richer one is offered, and offered once more to who declines.</summary>
public class DayBonusNew_pre : LobbyWheelPopup
{
    const float m_DelaySecondTime = 3;

    /// <summary>The free wheel, the offer, the last chance.</summary>
    public Node First = null!, Second = null!, Third = null!;

    /// <summary>The title that comes first, and the wheel after it.</summary>
    public Node FirstPre = null!, SecondPre = null!;

    public FortuneWheel TurntablePre = null!, TurntablePre2 = null!;
    public WheelSum EndTween = null!, EndTween2 = null!;

    /// <summary>What starts each wheel; it goes when the wheel turns.</summary>
    public List<Node> SpinBox = [], SpinBox2B = [];

    public BonusLadder VipValueList = null!;
    public TouchArea VipBonusButton = null!;
    public Label Best = null!, Best2 = null!, Price2B = null!, ThirdLab1 = null!, ThirdLab2 = null!;
    public Till amin = null!;

    /// <summary>The block for the boosters that come with the bought spin, and its place on both pages of the offer.</summary>
    public Template? propMoreCompomentPrefab;
    public Node secondProp = null!, thirdProp = null!;

    bool m_IfStart, m_IfStart2;
    long m_won, m_MaxNum;

    /// <summary>Kept from the claim, as the lobby's next sync no longer names them.</summary>
    List<PropDetail>? m_boosters;

    static LevelDB.DayBonusPay Record => Player.V_PlayerDayPayBonus;

    protected override void ShowAlert(string Parameter)
    {
        int level = 0;
        foreach (string text in Player.V_VipWheel.Values)
        {
            _ = float.TryParse(text, out float factor);
            VipValueList.AddRung(level, Player.V_VipWheel.Count, $"X{factor:#,0.##}", level++ == Vip.V_VipInfo.VipLevel);
        }
        Best.Text = $"{Fill(TurntablePre, Record.dayBonus):n0}";
    }

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.CollectOk, EM_GAMEEVENT.CollectNotOk, EM_GAMEEVENT.CheckPay);
        if (DB.IsMirethvaleReel)
            Invoke(nameof(CallGuide), 1.5f);
    }

    void CallGuide() => Send(EM_GAMEEVENT.MirethGuide_Zp);

    /// <summary>Seconds until the wheel has to know where to stop.</summary>
    const float Patience = 20;

    public void OnDelayWheel()
    {
        ShowOnly(SecondPre, FirstPre, SecondPre);
        Play("WheelApearClip");
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.CheckPay)
            SpinSecond();
        else if (EventId == EM_GAMEEVENT.CollectNotOk)
        {
            if (Parameter1 == "0")
                TellCollected();
            else if (IsInvoking(nameof(GiveUp)))
                TellIfLost();
            OnClickClose();
        }
        else if (Parameter1 == "2" && m_IfStart)
            SpinFirst();
        else if (Parameter1 == "0" && IsInvoking(nameof(GiveUp)) && Player.V_PlayerPay.m_stu)
            OnClickClose();     // the wheel was turned in another window, and the shell has filled again: it counts in its coins
        else if (Parameter1 == "1" && amin.IsWaiting)
        {
            amin.DisableLoading();
            InitSecond();
        }
    }

    /// <returns>The highest amount.</returns>
    static long Fill(FortuneWheel wheel, List<string> amounts)
    {
        wheel.Show(Amounts(amounts).Select(coins => $"{coins:n0}"));
        return Amounts(amounts).DefaultIfEmpty().Max();
    }

    void Turn(FortuneWheel wheel, List<string> amounts, long won, WheelSum sum)
    {
        LowerMusic();
        wheel.Turn(Math.Max(0, amounts.IndexOf(won.ToString())), sum.Show, EasedTurn.Long());
    }

    public void OnClickSpin()
    {
        m_IfStart = true;
        SpinBox.ForEach(control => control.SetActive(false));
        VipBonusButton.Enabled = false;
        Play("WheelClickClip");
        Player.F_GetUserCollect(1);
        Invoke(nameof(GiveUp), Patience);
    }

    /// <summary>The server hasn't told what the wheel brings.</summary>
    void GiveUp()
    {
        TellLost();
        OnClickClose();
    }

    void SpinFirst()
    {
        CancelInvoke(nameof(GiveUp));
        decimal factor = Math.Truncate((decimal)Record.VipBonus * 100) / 100;
        (m_won, m_boosters) = ((long)(Record.Bonus * factor), Player.V_PlayerPay.propDetails);
        EndTween.Write(Record.Bonus, factor.ToString(factor % 1 == 0 ? "n0" : "n2"), m_won);
        Turn(TurntablePre, Record.dayBonus, Record.Bonus, EndTween);
    }

    public void OnClickCollect()
    {
        if (!Once())
            return;
        First.SetActive(false);
        Invoke(nameof(InitSecond), m_DelaySecondTime);
        CountWin(m_won);
        Player.V_PlayerPay.m_GetPay = 0;
    }

    void InitSecond()
    {
        Phone.SendDesc(PurchaseKind.DailyWheel);
        Invoke(nameof(CancelSendDesc2), 5);
        ShowOnly(Second, Second, Third);
        ShowProp(secondProp);
        Play("WheelUpgradeClip");
        m_MaxNum = Fill(TurntablePre2, Record.dayBonus2);
        Best2.Text = $"{m_MaxNum:n0}";
        Price2B.Text = Text(10140, Price);
        Till.Prepare(Record.Pid2);
    }

    static string Price => "$" + Record.Price2;

    void ShowProp(Node place)
    {
        if (place.Children.Count == 0)
            PropMoreCompoment_pre.Show(this, propMoreCompomentPrefab, m_boosters, default, parent: place);
    }

    void CancelSendDesc2() => Phone.CancelCloseShop();

    public void OnClickCloseSecond()
    {
        ShowOnly(Third, Second, Third);
        ShowProp(thirdProp);
        ThirdLab1.Text = Text(10281, $"{m_MaxNum:n0}");
        ThirdLab2.Text = Text(10280, Price);
    }

    public void OnClick299()
    {
        m_IfStart2 = true;
        amin.Buy(Record.Pid2, PurchaseKind.DailyWheel);
    }

    void SpinSecond()
    {
        if (Shop.V_GetGold < 1)
        {
            OnClickClose();
            return;
        }
        if (!m_IfStart2)        // an older purchase has been settled
            return;
        ShowOnly(Second, Second, Third);
        SpinBox2B.ForEach(control => control.SetActive(false));
        m_won = Shop.V_GetGold;
        long segment = Shop.V_VipBonus == 0 ? 0 : m_won / Shop.V_VipBonus;
        EndTween2.Write(segment, Shop.V_VipBonus > 1 ? $"{Shop.V_VipBonus:n0}" : "INCLUDED", m_won);
        Turn(TurntablePre2, Record.dayBonus2, segment, EndTween2);
    }

    public void OnClickCollect2()
    {
        if (!Once())
            return;
        OnClickClose();
        CountWin(m_won);
    }

    public void OnClickCloseForgo() => Leave();
}
