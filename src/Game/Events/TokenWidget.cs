using System.Numerics;
using Game.Lobby.Widgets;
using Game.Net.Videos;

namespace Game.Events;

/// <summary>An event's place in a machine: its tokens, the way to the next ones, and a tap that leads to the board.</summary>
public abstract class TokenWidget : Listening, IActivity
{
    /// <summary>It waits beyond the screen's edge while another event has its turn.</summary>
    const float Away = 120, Sliding = 0.4f;

    /// <summary>Progress that has brought tokens.</summary>
    const float Full = 100;

    EventArt moduleTextureHelper = null!;
    TokenMeter m_meter = null!;
    Move? m_filling;
    float _curProgess, _lastProgess;

    /// <summary>The widget takes a tap; it doesn't while the reels turn, or between two automatic spins.</summary>
    static bool CanClick => !Global.IsSpinRolling && !AutoSpins.IsOn;

    protected abstract TokenEvent Event { get; }

    /// <summary>Seconds from a token's start until the bar fills.</summary>
    protected virtual float Flight => DB.IsMirethvaleReel ? 1.2f : 2;

    /// <summary>A full widget says COLLECT also in its large form.</summary>
    protected virtual bool SaysCollectTwice => false;

    bool IsFull => Event.Tokens >= TokenEvent.Cap;

    protected override void OnCreate()
    {
        (moduleTextureHelper, m_meter) = (Node.Get<EventArt>()!, Node.Get<TokenMeter>()!);
        Node.SetActive(Event.Runs && !DB.IsInVuderEzarModel);
    }

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.PlayerInfoChange, EM_GAMEEVENT.StartSpin, Event.Closed);
        moduleTextureHelper.Load(Event.Module, CheckShow);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == Event.Closed && Parameter1 == bool.TrueString && !IsFull)
            ResetProgess();
        if (EventId == EM_GAMEEVENT.StartSpin && (Slots.IsFree || AutoSpins.IsOn))
            m_meter.ShowSmall();        // unfolded it lies over the reels, and takes no tap until these spins are through
        CheckShow();
    }

    void CheckShow()
    {
        moduleTextureHelper.root.SetActive(moduleTextureHelper.IsReady && Event.IsOpen);
        m_meter.UpdateCount(Event.Prefix + Event.Tokens, IsFull, SaysCollectTwice);
        if (IsFull)
            _curProgess = _lastProgess = Full;
        UpdateProgess(_curProgess);
    }

    /// <summary>Called by the console when it starts, and with every result.</summary>
    public void RefreshView(bool isInit)
    {
        float before = _lastProgess;
        _lastProgess = Event.Progress;      // the next result may come before these tokens have arrived
        if (_lastProgess == before || _lastProgess == before - Full)        // a full bar begins anew by itself
            return;
        if (isInit || !moduleTextureHelper.root.Active)
            Fill(_lastProgess);
        else if (!m_meter.maxTips.ActiveSelf)
            StartRoutine(Receive(_lastProgess));
    }

    /// <summary>Tokens arrive where the player sees them: the widget takes its turn first.</summary>
    IEnumerator<Wait> Receive(float progress)
    {
        if (Node.GetInParent<ActivityTurnPlayCtrl>() is { } turns)
        {
            yield return Wait.Until(() => turns.Prefer(Node, Sliding + Flight + 1));
            if (Node.Position != Vector3.Zero)
                yield return Wait.Seconds(Sliding);
        }
        m_meter.PlayGetDiceAmin(Flight, () => Fill(progress));
    }

    void Fill(float progress)
    {
        m_filling?.Stop();
        m_filling = Node.Vary(_curProgess, progress, 1, UpdateProgess, end: UpdateProgessComplete);
    }

    void UpdateProgess(float progress) => m_meter.UpdateProgess(_curProgess = progress, IsFull);

    void UpdateProgessComplete()
    {
        if (!IsFull && _curProgess == Full)
            (_curProgess, Event.Progress) = (0, Event.Progress % Full);
        CheckShow();
    }

    void ResetProgess() => Event.Progress = _curProgess = _lastProgess = 0;

    public bool IsActive => Node.ActiveSelf && Event.IsOpen;

    public void CheckState() => CheckShow();

    public void ShowActivity() => Node.MoveTo(default, Sliding);

    public void HideActivity()
    {
        m_meter.ShowSmall();
        Node.MoveTo(new(Away, 0, 0), Sliding);
    }

    public void OnClickSamll()
    {
        World.PlayClick(CanClick ? "click" : "error");
        if (CanClick)
            Event.OpenBoard(fromHall: false);
    }

    public void OnClickMax()
    {
        if (CanClick)
            m_meter.ShowSmall();
    }

    public void Unfold()
    {
        if (CanClick)
            m_meter.ShowBig();
    }
}
