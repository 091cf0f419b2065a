using System.Xml;

namespace Game.Lobby.Bonuses;

/// <summary>The shell that fills with coins part by part. It counts down to the next part and gives what is ready.</summary>
public class CollectBox_pre : Listening
{
    /// <summary>How far the row of collects has come when the next one is a spin of the wheel.</summary>
    const float WheelIsNext = 0.8f;

    const float Preview = 0.6f;

    /// <summary>Seconds after the coins in which a tap still means them, and not the shop.</summary>
    const float DoubleTap = 3;

    /// <summary>Looks: counting down, ready, ready to collect, ready to spin, and a pair for the collect before last.</summary>
    public Node? Eff1, Eff2;

    [Unused("the clam shows its states by itself")]
    public Node? Eff3, Eff4, Eff5, Eff6;

    /// <summary>Shown while extra gold is offered.</summary>
    [Unused("the clam shows its states by itself")]
    public Node? TimeObjs1;

    /// <summary>The countdown, and what the button says when a part is ready.</summary>
    public Label ContionNum = null!, ContionNumNew = null!;

    public Clip? GetCollectAudioClip;
    public TouchArea GetBonus = null!;

    /// <summary>The countdown as text, for the hub of all bonuses.</summary>
    public string m_CoolStr = "";

    LevelDB.PlayerPay? m_PayInfo;
    int m_NextPassTime, m_GetPart;
    float m_PassTime;
    bool m_IsRecvInfo = true, m_notBtn, m_IfEngBonus;

    /// <summary>The player has tapped for coins, and waits for them.</summary>
    bool m_collects;

    double m_paidAt = double.NegativeInfinity;

    bool SpinsNext => m_PayInfo!.m_Progress == WheelIsNext;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.CollectOk, EM_GAMEEVENT.CollectNotOk);
        m_PayInfo = Player.V_PlayerPay;
    }

    protected override void OnFrame()
    {
        if (!m_IsRecvInfo || m_PayInfo is null || (m_PassTime += World.Delta) < 1)
            return;
        m_PassTime--;
        m_PayInfo.m_PassTime++;
        if (!m_notBtn)
            ShowDayImg();
    }

    public void ShowDayImg()
    {
        if (m_NextPassTime > 0)
            m_CoolStr = Countdown.Clock(--m_NextPassTime % Countdown.Day);
        TimeObjs1?.SetActive(m_IfEngBonus);
        CountParts();
        bool ready = m_GetPart > 0;
        Eff1?.SetActive(!ready);
        Eff2?.SetActive(ready);
        ContionNum.Enabled = !ready;
        ContionNumNew.Enabled = ready;
        if (!ready)
        {
            ContionNum.Text = Text(10033, m_CoolStr);
            m_NextPassTime = m_PayInfo!.m_PayInterval - m_PayInfo.m_PassTime;
            return;
        }
        ContionNumNew.Text = SpinsNext ? "SPIN" : "COLLECT";
        Eff3?.SetActive(!SpinsNext);
        Eff4?.SetActive(SpinsNext);
        m_NextPassTime = 0;
        m_CoolStr = "00:00:00";
    }

    void CountParts()
    {
        if (m_PayInfo!.m_PayInterval != 0)
            m_GetPart = m_PayInfo.m_PassTime / m_PayInfo.m_PayInterval;
    }

    void ShowPreview(bool first)
    {
        if (Eff5 is null)
            return;
        Eff5.SetActive(first);
        Eff6?.SetActive(!first);
    }

    void SetButton(bool on)
    {
        m_notBtn = !on;
        GetBonus.Enabled = on;
        CancelInvoke(nameof(SayWait));
        if (!on)
            Invoke(nameof(SayWait), 0.5f);      // most answers come sooner
    }

    void SayWait() => ContionNumNew.Text = "WAIT";

    public void OnClick()
    {
        SetButton(false);
        Phone.CallZumiAnalysislog("T06", "04");
        if (!m_IsRecvInfo || m_PayInfo is null)
            return;
        if (m_PayInfo.m_Progress == Preview)
            ShowPreview(false);
        CountParts();
        if (m_GetPart == 0)
        {
            if (World.Now > m_paidAt + DoubleTap)
                Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "0");
            SetButton(true);
        }
        else if (SpinsNext)
        {
            m_IsRecvInfo = false;
            Post("getSlotClaim", CanOpenDayBonus, ("stu", 0));
        }
        else
        {
            ShowPreview(true);
            m_collects = true;
            Player.F_GetUserCollect(1);
        }
    }

    /// <summary>The server has confirmed that the wheel may be turned.</summary>
    public void CanOpenDayBonus(string reply, XmlDocument? document)
    {
        Player.UserCollect_CallBack(reply, document);
        if (!this.Exists())
            return;
        CancelInvoke(nameof(SayWait));
        CountParts();
        if (m_GetPart == 0)
            CloseDayBonus();
        else if (!Popups.F_ShowAlert(EM_AlertStyle.DayBonusNew8, "", Node, nameof(CloseDayBonus)))
            Player.F_GetUserCollect(1);
    }

    public void CloseDayBonus()
    {
        m_IsRecvInfo = true;
        SetButton(true);
        ShowDayImg();
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        bool collects = m_collects;
        m_collects &= eventId == EM_GAMEEVENT.CollectOk && !m_PayInfo!.m_stu;       // other news may come before the answer
        if (eventId == EM_GAMEEVENT.CollectNotOk)
        {
            if (collects && Parameter1 is null)
                TellIfLost();
            m_NextPassTime = m_PayInfo!.m_PayInterval - m_PayInfo.m_PassTime;
            CloseDayBonus();        // nothing came, so the player may try again
            return;
        }
        m_PassTime = 0;
        m_NextPassTime = m_PayInfo!.m_PayInterval - m_PayInfo.m_PassTime;       // a part of it may have passed in a machine
        if (Parameter1 is "1" or "2")
            m_IfEngBonus = true;
        else if (Parameter1 == "0")
        {
            TakeCoins(m_PayInfo.m_GetPay);
            m_IfEngBonus = false;
        }
        if (collects && Parameter1 == "2")      // the server has paid a spin of the wheel, whose turn had come in another window
            TakeCoins((long)(m_PayInfo.m_GetPay * (decimal)Player.V_PlayerDayPayBonus.VipBonus));
        else if (collects)
            SetButton(true);        // also after other news: the question may have been dropped
        m_IsRecvInfo = true;
        ShowDayImg();
    }

    void TakeCoins(long coins)
    {
        if (coins <= 0)
            return;
        Log.Info("OnlyAddCoinAdmin4");
        CountCoins(coins);
        Audio.F_PlayNewAudioClip(GetCollectAudioClip);
        m_paidAt = World.Now;
        CloseDayBonus();
    }
}
