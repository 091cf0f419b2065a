namespace Game.Lobby.Guides;

/// <summary>
/// Takes a first player through a spin: to the spin button, through the result, and to the way back. In other visits it may
/// tell of the machine's feature bar instead.
/// </summary>
public class NoviceTipsGame_pre : Listening
{
    const float Step = 5, AfterResult = 4;

    // depths in the console: what the player shall press comes before the cover
    const float InFront = -130, Resting = -1;

    /// <summary>Dims the scene while a hint is read.</summary>
    public Node NoviceBG = null!;

    /// <summary>Hints: spin, watch, go home.</summary>
    public Node SpinLab = null!, SpiningLab = null!, HomeLab = null!;

    public Node? DiamondNotice, TellersNotice, EnterSound;

    /// <summary>Pointers at the spin button and at the way back.</summary>
    public Node Anim1 = null!, Anim2 = null!;

    /// <summary>The cover; its first sprite is the dark.</summary>
    public Node Background = null!;

    public Node SpinBox = null!, BackHome = null!;

    bool m_IfNewNotice, m_ended;

    Sprite? Dark => Background.GetInChildren<Sprite>(hiddenToo: true);

    protected override void OnStart()
    {
        if (Settings.V_NoviceTips == 0)
            F_Init();
        if (m_IfNewNotice)
            return;
        switch (Slots.V_DiamondBarName)
        {
            case "DiamondBar":
                DiamondNotice?.SetActive(true);
                break;
            case "TellersBar":
                TellersNotice?.SetActive(true);
                break;
            case "ArcticBar" when TellersNotice != null:
                TellersNotice.X += 70;
                TellersNotice.SetActive(true);
                break;
        }
        EnterSound?.SetActive(Slots.V_EnterSound != "");
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId == EM_GAMEEVENT.StartSpin)
            OnSpin();
        else
            OnSpinOK();
    }

    public void F_Init()
    {
        m_IfNewNotice = true;
        Hear(EM_GAMEEVENT.StartSpin);
        Cover(-80, 0.3f);
        NoviceBG.SetActive(true);
        SpinLab.SetActive(true);
        Invoke(nameof(EndSpinHint), Step);
    }

    void Cover(float depth, float alpha)
    {
        Background.SetActive(true);
        Background.Z = depth;
        if (Dark is { } dark)
            dark.Color = dark.Color with { A = alpha };
    }

    void EndSpinHint()
    {
        NoviceBG.SetActive(false);
        SpinLab.SetActive(false);
        OnMinusOK();
    }

    public void OnMinusOK()
    {
        if (m_ended)
            return;
        SpinBox.Z = InFront;
        Anim1.SetActive(true);
        Track("9_ClickSpin", "9_ClickSpinCoins");
    }

    [Unused("the tutorial goes on by itself")]
    public void OnAddOK() => OnMinusOK();

    public void OnSpin()
    {
        if (m_ended)
            return;
        Hear(EM_GAMEEVENT.SpinEnd);     // not before: reels also come to rest when some machines open
        CancelInvoke(nameof(EndSpinHint));
        NoviceBG.SetActive(false);
        SpinLab.SetActive(false);
        SpinBox.Z = Resting;
        Anim1.SetActive(false);
    }

    public void OnSpinOK()
    {
        if (!m_ended && !IsInvoking(nameof(TellOfResult)))
            Invoke(nameof(TellOfResult), AfterResult);
    }

    void TellOfResult()
    {
        Cover(Background.Z, 0.3f);
        NoviceBG.SetActive(true);
        SpiningLab.SetActive(true);
        Invoke(nameof(EndBigWin), Step);
        Track("10_SpinResult", "10_SpinResultCoins");
    }

    public void EndBigWin()
    {
        NoviceBG.SetActive(false);
        SpiningLab.SetActive(false);
        HomeLab.SetActive(true);
        Invoke(nameof(EndHome), Step);
    }

    /// <summary>The lesson is over. The way back stays lit until the player has taken a spin or left.</summary>
    public void EndHome()
    {
        CancelInvoke();
        m_ended = true;
        Cover(-60, 0.5f);
        (BackHome.Z, SpinBox.Z) = (-70, Resting);
        HomeLab.SetActive(false);
        SpinLab.SetActive(false);
        SpiningLab.SetActive(false);
        NoviceBG.SetActive(false);
        Anim1.SetActive(false);
        Anim2.SetActive(true);
        Settings.V_NoviceTips = 1;
        Settings.V_IfNoviceTipsThird = Settings.V_IfNoviceTipsFourth = 0;
    }

    public void OnClickOK() => EndHome();

    /// <summary>A tap beside the notice: the player would rather go on playing than go home.</summary>
    public void OnClickCover()
    {
        if (!m_ended)
            return;
        Background.SetActive(false);
        Anim2.SetActive(false);
        BackHome.Z = 0;
    }

    static void Track(string step, string coins)
    {
        if (Settings.V_NoviceTips != 0 || Player.V_Level != 1)
            return;
        Phone.GetEventTrack(step, "TutorialStep", "Tutorial", 1);
        Phone.GetEventTrack(coins, "TutorialCoins", "Tutorial", Player.V_GetNowPoint);
    }
}
