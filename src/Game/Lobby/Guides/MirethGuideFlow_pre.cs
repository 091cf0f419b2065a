namespace Game.Lobby.Guides;

/// <summary>Leads new players of edition 900 through the keys of a machine, one after another, each once for ever.</summary>
public class MirethGuideFlow_pre : Listening
{
    const float FirstStep = 0.5f, NextStep = 1;

    static readonly EM_GAMEEVENT[] s_keys =
        [EM_GAMEEVENT.MirethGuide_InfoBtn, EM_GAMEEVENT.MirethGuide_IncreaseBet, EM_GAMEEVENT.MirethGuide_DecreaseBet, EM_GAMEEVENT.MirethGuide_MaxBet,
            EM_GAMEEVENT.MirethGuide_SPin];

    readonly Queue<EM_GAMEEVENT> guideLs = [];

    /// <summary>What the player has seen; only edition 900 keeps it.</summary>
    static MirethVersionDB? Seen => DB.m_MirethVersionDB;

    protected override void OnStart()
    {
        if (Seen is null)
            return;
        Hear(EM_GAMEEVENT.MirethGuide_Flow_CheckNext);
        GuideActionsBatchCheck();
        TimerUtil.Instance.StartTimer(FirstStep, ExcuteGuideAction);
    }

    public void GuideActionsBatchCheck()
    {
        foreach (EM_GAMEEVENT step in s_keys)
            AddGuideAction(step);
        if (DB.IsCanTapJWJ)
            AddGuideAction(EM_GAMEEVENT.MirethGuide_JWJ);
    }

    void AddGuideAction(EM_GAMEEVENT step)
    {
        if (!Seen!.CheckHadGuide(step) && !guideLs.Contains(step))
            guideLs.Enqueue(step);
    }

    public void ExcuteGuideAction()
    {
        if (!this.Exists() || !guideLs.TryDequeue(out EM_GAMEEVENT step))
            return;
        Send(step);
        Seen!.SetHadGuide(step);
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId == EM_GAMEEVENT.MirethGuide_Flow_CheckNext && !Seen!.IsGameGuideOver)
            TimerUtil.Instance.StartTimer(NextStep, ExcuteGuideAction);
    }
}
