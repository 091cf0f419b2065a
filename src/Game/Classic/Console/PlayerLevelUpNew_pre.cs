using System.Numerics;

namespace Game.Classic.Console;

/// <summary>Tells of a new level and what it brings; in two editions in a frame that is animated.</summary>
public class PlayerLevelUpNew_pre : Listening, AlertHandler
{
    const int NewBetText = 10050;

    public Label LvNum2 = null!, BonusNum2 = null!, VipRate = null!, VipPointNUm2 = null!, BetNUm2 = null!;
    public Node? Collect;
    public Clip? LevelSoundEff;
    public StateAnimation? MirethvaleAnim;
    public Node? DailyContent;

    public Vector3 updatePosition = new(0, 0, -600);

    AudioSourceItem? m_EffSource;

    static bool IsFramed => DB.IsMirethvaleReel || DB.IsBrassBellVersion_IOS;

    protected override void OnCreate()
    {
        if (!FunctionUtil.IsVerticalVersion() && DB.GameId is "400" or "401")
            updatePosition.Y = -9.98f;
    }

    protected override void OnStart()
    {
        m_EffSource = LevelSoundEff is null ? null : Audio.F_PlayNewAudioClip(LevelSoundEff);
        Hear(EM_GAMEEVENT.EscCloseAlert);
        Send(EM_GAMEEVENT.PlayerInfoChange);
    }

    /// <summary>The back button leaves it open.</summary>
    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) { }

    public void F_ShowAlert(string Parameter)
    {
        if (IsFramed)
        {
            OpenFrame();
            this.TapInAutoSpins(nameof(OnClickclose));
        }
        else
            Invoke(nameof(OnClickclose), 5);
        LvNum2.Text = Player.V_Level.ToString();
        BonusNum2.Text = $"{Player.V_LvUpGetBonus:n0}";
        VipRate.Text = $"{Player.V_LvUpGetBonusVipMult}X";
        VipPointNUm2.Text = $"+{Player.V_LevelVipPoint}";
        BetNUm2.Text = Text(NewBetText, $"{(Player.V_NewBet > 0 ? Player.V_NewBet : Player.V_MaxBet):n0}");
        if (Player.HasFirstNoOffersYesAD && Phone.IsADlvlup == "true")
            Collect?.SetActive(false);
    }

    void OpenFrame()
    {
        Popups.F_SetAlertBackAlpha(0.75f);
        if (MirethvaleAnim is not { } frame)
            return;
        frame.State = "effects_levelup_start";
        Invoke(nameof(LoopFrame), 1.2f);
    }

    void LoopFrame() => MirethvaleAnim!.Play("effects_levelup_loop");

    protected override void OnFrame() => Node.Position = updatePosition;

    public void OnClickclose()
    {
        CancelInvoke(nameof(OnClickclose));
        CancelInvoke(nameof(LoopFrame));
        bool afterBigWin = Slots.V_LastWin != 0 && Slots.V_PlayCost * 10f <= Slots.V_LastWin;
        Send(EM_GAMEEVENT.LevelUpAddCoinAinm, afterBigWin ? "2" : "1");
        m_EffSource?.Stop();
        if (!IsFramed)
        {
            OnClickClose2();
            return;
        }
        MirethvaleAnim?.Play("effects_levelup_end");
        Popups.F_SetAlertBackAlpha(0);      // the reels are seen again while the frame closes
        Node.Find("Close")?.SetActive(false);
        TimerUtil.Instance.StartTimer(0.5f, HideContent);
        TimerUtil.Instance.StartTimer(3, OnClickClose2);
    }

    void HideContent() => DailyContent.OrNull()?.SetActive(false);

    public void OnClickClose2()
    {
        if (!Node.Exists())
            return;
        if (Player.V_Level <= 19)
            Send(EM_GAMEEVENT.UpdatePlayerTargetProgess, "lvUp");
        UnregisterObjEvent(this);
        Popups.F_CloseAlert(Node, EM_AlertRetVal.forgo);
    }
}
