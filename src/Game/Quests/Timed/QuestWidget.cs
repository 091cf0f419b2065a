using Game.Lobby;

namespace Game.Quests.Timed;

/// <summary>Shows a running quest in the lobby and beside the reels, counts its time down, and ends it when that is over.</summary>
public abstract class QuestWidget(Quest quest) : Listening
{
    /// <summary>Hidden until there is something to show.</summary>
    public Node Main = null!;

    public Sprite Picture = null!;
    public Label TimeToUnLock = null!;

    /// <summary>A frame with more to tell, which slides in for a while; not every widget has one.</summary>
    public TweenPosition? KuangTP;

    public TouchArea? IconBottom;

    /// <summary>Seconds after which the frame slides in by itself.</summary>
    public float m_GoTime = 40;

    readonly Countdown m_countdown = new();
    readonly Suspense m_suspense = new();
    float m_PassTime, m_left;

    /// <summary>The countdown runs.</summary>
    bool CanClick;

    /// <summary>After another's turn its frame is aside again.</summary>
    protected override void OnEnable()
    {
        CancelInvoke(nameof(IconPlayEndLate));
        IconPlayEndLate();
        KuangTP?.JumpToEnd();
    }

    protected override void OnStart()
    {
        Hear([quest.News, .. Suspense.Events]);
        Fill();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (m_suspense.MayTell(EventId))
            Fill();
    }

    void Fill()
    {
        if (!InitQusetData())
            return;
        Main.SetActive(true);
        CanClick = true;
    }

    /// <summary>False while the quest has nothing to show.</summary>
    protected virtual bool InitQusetData() => true;

    protected override void OnFrame()
    {
        if (!CanClick)
            return;
        TimeToUnLock.Text = m_countdown.Of(quest.LeftTime());
        if (quest.LeftTime() <= 0)
        {
            QuestEnd();
            if (m_left is > 0 and <= 1)
                ScenceView.AskSoon();       // its clock has run out: there is a new one
        }
        else if (KuangTP != null && (m_PassTime += World.Delta) >= m_GoTime && Node.GetInParent<QuestSlot>() is { FatherTP.Progress: 0 })
            SlideByItself();
        m_left = quest.LeftTime();
    }

    void QuestEnd()
    {
        CanClick = false;
        quest.Clear();
        Node.GetInParent<QuestMgr>()?.InitQuest();
    }

    protected virtual void SlideByItself() => Slide();

    protected void Slide()
    {
        CancelInvoke(nameof(IconPlayEndLate));
        IconBottom?.Enabled = false;
        m_PassTime = 0;
        KuangTP?.PlayForward();
    }

    public void IconPlayEnd()
    {
        if (KuangTP is { Forward: true })
            Invoke(nameof(IconPlayEndLate), 5);
    }

    void IconPlayEndLate()
    {
        IconBottom?.Enabled = true;
        KuangTP?.PlayReverse();
    }
}
