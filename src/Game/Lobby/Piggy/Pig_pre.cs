using System.Numerics;

namespace Game.Lobby.Piggy;

/// <summary>The piggy bank's button. It hops at each spin, and looks grander while a booster feeds the pig.</summary>
public class Pig_pre : Listening
{
    public Node normal = null!;
    public Node? super;

    /// <summary>Plays when a spin starts.</summary>
    public Node? spinEft;
    public bool addSpinListenEvent = true;

    /// <summary>Shows how long the booster runs.</summary>
    public Label? superPigCd;

    public StateAnimation? superPigAnimator;

    /// <summary>Lets the grander pig pop up again after its popup.</summary>
    public TweenScale? tws;

    readonly Countdown m_countdown = new(Countdown.DaysBegun);
    Vector3 oldZ;
    bool m_leaps;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.PigCoinsClose);
        if (addSpinListenEvent)
            TimerUtil.Instance.StartTimer(1, HearSpins);
    }

    void HearSpins()
    {
        if (!this.Exists())
            return;
        Hear(EM_GAMEEVENT.SlotFramework_Spin_1, EM_GAMEEVENT.StartSpin);
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId == EM_GAMEEVENT.PigCoinsClose)
            Land();
        else
            PlaySpinEft();
    }

    protected override void OnFrame()
    {
        PropDetail? booster = Boosters.GetLoginPropDetail((int)PropType.Superpiggy);
        bool isSuper = booster != null && super != null;
        if (normal.ActiveSelf == isSuper)
        {
            normal.SetActive(!isSuper);
            super?.SetActive(isSuper);
        }
        if (isSuper && superPigCd.Exists())
            superPigCd.Text = m_countdown.Of(booster!.leftTime);
    }

    public void PlaySpinEft()
    {
        if (spinEft is null)
            return;
        spinEft.SetActive(true);
        CancelInvoke(nameof(EndSpinEft));
        Invoke(nameof(EndSpinEft), 1.5f);
    }

    void EndSpinEft() => spinEft?.SetActive(false);

    public void OnClickPig()
    {
        if (m_leaps)
            return;
        if (!Global.IsSuperPigActive || super is null)
        {
            OpenPig();
            return;
        }
        m_leaps = true;
        oldZ = super.Position;
        super.Z = -300;
        superPigAnimator?.Play("pig02");
        superPigCd?.Node.SetActive(false);
        Invoke(nameof(OpenPig), 1.5f);
    }

    void OpenPig()
    {
        Popups.F_ShowAlert(EM_AlertStyle.PigCoins);
        Phone.CallZumiAnalysislog("T06", "07");
    }

    void Land()
    {
        if (!m_leaps || super is null)
            return;
        m_leaps = false;
        super.Position = oldZ;
        superPigCd?.Node.SetActive(true);
        superPigAnimator?.Play("");
        superPigAnimator?.Play("pig");
        if (!tws.Exists())
            return;
        tws.Enabled = false;
        tws.ResetToStart();
        (tws.From, tws.To) = (Vector3.Zero, new(DB.IsMirethvaleReel ? 1.8f : 1));
        tws.PlayForward();
    }
}
