using System.Globalization;
using Game.Resources.Startup;

namespace Game.Lobby.Guides;

/// <summary>The host of edition 900: comes up, says what a control is for, lifts it above a dark cover, and goes at a tap.</summary>
public class MirethGuide_pre : Listening
{
    const float BubbleComes = 1.05f, WordsCome = 1, CoverComes = 0.9f, Patience = 4;

    /// <summary>How a step is shown.</summary>
    /// <param name="Cover">Darkens the scene.</param>
    /// <param name="Taps">A tap anywhere ends it.</param>
    /// <param name="Uses">The control itself can be tapped.</param>
    /// <param name="Time">Seconds after which it ends by itself, 0 for never.</param>
    /// <param name="Next">The walk goes on afterwards; null leaves that as it is.</param>
    sealed record Step(Node? Speech, Node? Control, bool Cover = true, bool Taps = true, bool Uses = false, float Time = 0, bool? Next = true);

    /// <summary>Holds all speeches, one for each step.</summary>
    public Node guides = null!;

    public Node mask = null!, maskClickArea = null!;

    /// <summary>Fades in before the cocktail is shown.</summary>
    public TweenAlpha? sp_mask;

    /// <summary>Depths for the control that is spoken of: behind the area that takes all taps, and before it.</summary>
    public Node guideTargetNoClickLayer = null!, guideTargetCanClickLayer = null!;

    public Node? missionUnLockGuide, zpGuide, taskGuide, spinGuide, JWJGuide, maxBetGuide, increaseBetGuide, decreaseBetGuide, infoBtnGuide, levelGuide;
    public Node? obj_Spin, obj_JWJ, obj_maxBet, obj_increaseBet, obj_decreaseBet, obj_info, obj_level;

    Dictionary<EM_GAMEEVENT, Step> m_steps = [];
    Step? m_step;
    Node? m_lifted;
    float m_liftedZ;
    bool canClickMask, autoCheckNext = true, m_canHide;

    /// <summary>What the player has seen; only edition 900 keeps it.</summary>
    static MirethVersionDB? Seen => DB.m_MirethVersionDB;

    protected override void OnCreate()
    {
        m_steps = new()
        {
            [EM_GAMEEVENT.MirethGuide_UNLockMission] = new(missionUnLockGuide, null, Cover: false, Taps: false, Next: null),
            [EM_GAMEEVENT.MirethGuide_Zp] = new(zpGuide, null, Cover: false, Time: 2.5f, Next: null),
            [EM_GAMEEVENT.MirethGuide_Task] = new(taskGuide, null, Cover: false, Next: false),
            [EM_GAMEEVENT.MirethGuide_SPin] = new(spinGuide, obj_Spin),
            [EM_GAMEEVENT.MirethGuide_JWJ] = new(JWJGuide, obj_JWJ, Taps: false, Uses: true),
            [EM_GAMEEVENT.MirethGuide_MaxBet] = new(maxBetGuide, obj_maxBet),
            [EM_GAMEEVENT.MirethGuide_IncreaseBet] = new(increaseBetGuide, obj_increaseBet),
            [EM_GAMEEVENT.MirethGuide_DecreaseBet] = new(decreaseBetGuide, obj_decreaseBet),
            [EM_GAMEEVENT.MirethGuide_InfoBtn] = new(infoBtnGuide, obj_info),
            [EM_GAMEEVENT.MirethGuide_LevelBet] = new(levelGuide, obj_level),
        };
        Hide();
    }

    protected override void OnStart()
    {
        if (Seen is null)
            return;
        Hear([.. m_steps.Keys, EM_GAMEEVENT.MirethGuide_Hide]);
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (Global.IsSpinRolling)
            return;
        if (eventId == EM_GAMEEVENT.MirethGuide_Hide)
            OnHide(Parameter1);
        else if (m_steps.TryGetValue(eventId, out Step? step) && step.Speech != null)
            Begin(eventId, step, Parameter1);
    }

    void Begin(EM_GAMEEVENT id, Step step, string? depth)
    {
        bool always = id == EM_GAMEEVENT.MirethGuide_UNLockMission;
        if (!always && Seen!.CheckHadGuide(id))
            return;
        autoCheckNext = step.Next ?? autoCheckNext;
        End();
        m_step = step;
        Seen!.MirethGuid_State_Ing = true;
        if (float.TryParse(depth, CultureInfo.InvariantCulture, out float z))
            Node.Z = z;
        if (id == EM_GAMEEVENT.MirethGuide_JWJ && sp_mask.Exists())
        {
            sp_mask.Node.SetActive(true);
            sp_mask.Duration = CoverComes;
            sp_mask.PlayForward();
            maskClickArea.SetActive(true);
            Invoke(nameof(ShowGuide), CoverComes);
        }
        else
            ShowGuide();
        if (!always)
            Seen!.SetHadGuide(id);
    }

    void ShowGuide()
    {
        Lift(guideTargetNoClickLayer);
        guides.SetActive(true);
        mask.SetActive(m_step!.Cover);
        sp_mask?.Node.SetActive(false);
        maskClickArea.SetActive(m_step.Cover || m_step.Taps);
        m_step.Speech!.SetActive(true);
        Bubble?.SetActive(false);
        Host?.Play("effects_UImireth_start");
        Invoke(nameof(ShowBubble), BubbleComes);
    }

    StateAnimation? Host => m_step?.Speech?.Find<StateAnimation>("Mireth/effects_UImireth");

    Node? Bubble => m_step?.Speech?.Find("word/Paopao/effects_UImirethpaopao");

    void ShowBubble()
    {
        Bubble?.SetActive(true);
        Invoke(nameof(Speak), WordsCome);
    }

    void Speak()
    {
        Step? speaking = m_step;
        speaking?.Speech?.GetInChildren<LabelWriterGroup>(hiddenToo: true)?.Play(() =>
        {
            if (speaking == m_step)
                AllowToGo();
        });
    }

    void AllowToGo()
    {
        canClickMask = m_step!.Taps;
        m_canHide = true;
        if (m_step.Uses)
        {
            Lift(guideTargetCanClickLayer);
            Invoke(nameof(AllowTaps), Patience);
        }
        if (m_step.Time > 0)
            Invoke(nameof(Leave), m_step.Time);
    }

    /// <summary>The control may have gone, or wait for something itself.</summary>
    void AllowTaps() => canClickMask = true;

    void Lift(Node layer)
    {
        if (m_step?.Control is not { } control)
            return;
        if (m_lifted is null)
            (m_lifted, m_liftedZ) = (control, control.Z);
        control.Z += layer.WorldZ - control.WorldZ;
    }

    public void OnClickMask()
    {
        if (!canClickMask)
            return;
        FunctionUtil.Log("MirethGuide_pre OnClickMask ... ");
        OnHide("");
        if (autoCheckNext)
            Send(EM_GAMEEVENT.MirethGuide_Flow_CheckNext);
    }

    /// <param name="way">"direct" doesn't wait for the end of the speech.</param>
    public void OnHide(string? way)
    {
        if (way == "direct" || Host is null)
            Hide();
        else if (m_canHide)
            Leave();
    }

    void Leave()
    {
        canClickMask = m_canHide = false;
        Host?.Play("effects_UImireth_end");
        Invoke(nameof(Hide), 0.3f);
    }

    public void Hide()
    {
        End();
        guides.SetActive(false);
        mask.SetActive(false);
        maskClickArea.SetActive(false);
        sp_mask?.Node.SetActive(false);
    }

    /// <summary>Nothing of the step before may reach into the next.</summary>
    void End()
    {
        CancelInvoke();
        canClickMask = m_canHide = false;
        if (m_lifted.Exists())
            m_lifted.Z = m_liftedZ;
        m_lifted = null;
        m_step?.Speech?.SetActive(false);
        m_step = null;
        Seen?.MirethGuid_State_Ing = false;
    }
}
