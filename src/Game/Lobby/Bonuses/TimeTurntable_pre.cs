namespace Game.Lobby.Bonuses;

/// <summary>One button for all bonuses that come with time. Its caption goes through their countdowns, its badge counts those that are ready.</summary>
public class TimeTurntable_pre : Listening
{
    /// <summary>Seconds for each caption.</summary>
    const float Turns = 10;

    public const string Ready = "00:00:00";

    /// <summary>The captions; they go once something is ready.</summary>
    public Node AllLabel = null!;
    public Label TimeTitle1 = null!, TimeTitle2 = null!, TimeTitle3 = null!;

    /// <summary>How many are ready.</summary>
    public Label Tips = null!;

    /// <summary>The daily wheel is ready.</summary>
    public TweenAlpha Turn = null!;

    /// <summary>The instant reward or the collect box is ready.</summary>
    public Node Collect = null!;

    public CollectBox_pre? TimeTurntable1;

    /// <summary>Daily wheel, instant reward and collect box still count.</summary>
    public bool CanClick1, CanClick2, CanClick3;

    readonly Countdown m_daily = new(), m_instant = new();
    float m_PassTime1;
    int ChangeIndex1;

    /// <summary>There are new times: the next frame counts anew, and shows at once what is ready.</summary>
    bool m_isNews;

    protected override void OnStart() => Hear(EM_GAMEEVENT.TimeTurntableOk);

    /// <summary>Also when the lobby has begun in one of its rooms, and the news came without it.</summary>
    protected override void OnEnable() => Init();

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2) =>
        m_isNews |= eventId == EM_GAMEEVENT.TimeTurntableOk;

    public void Init()
    {
        AllLabel.SetActive(true);
        Turn.Node.SetActive(false);
        Collect.SetActive(false);
        CanClick1 = CanClick2 = CanClick3 = true;
        CheckTips();
    }

    protected override void OnFrame()
    {
        if (Take(ref m_isNews))
            Init();
        if ((m_PassTime1 += World.Delta) >= Turns)
            TurnCaption();
        if (CanClick1 && Count(TimeTitle1, "DAILY ", m_daily.Of(Player.signDaysLeftTime)))
        {
            CanClick1 = false;
            Turn.ResetToStart();
            Turn.PlayForward();
            ShowReady(Turn.Node);
        }
        if (CanClick2 && Count(TimeTitle2, "INSTANT ", m_instant.Of(Player.instantLeftTime)))
        {
            CanClick2 = false;
            ShowReady(Collect);
        }
        if (CanClick3 && Count(TimeTitle3, "TURBO ", TimeTurntable1?.m_CoolStr ?? ""))
        {
            CanClick3 = false;
            ShowReady(Collect);
            Invoke(nameof(CreateAmazingTipsLate), 1);
        }
    }

    void TurnCaption()
    {
        m_PassTime1 = 0;
        foreach ((int index, Label caption) in new[] { TimeTitle1, TimeTitle2, TimeTitle3 }.Index())
            caption.Node.SetActive(index == ChangeIndex1);
        ChangeIndex1 = (ChangeIndex1 + 1) % 3;
        CheckTips();
    }

    static bool Count(Label caption, string name, string left)
    {
        caption.Text = name + left;
        return left == Ready;
    }

    void ShowReady(Node sign)
    {
        AllLabel.SetActive(false);
        sign.SetActive(true);
        CheckTips();
    }

    public void CheckTips()
    {
        int ready = new[] { CanClick1, CanClick2, CanClick3 }.Count(counts => !counts) + (Player.AmazingSlotStatus == 1 ? 1 : 0);
        Tips.Text = ready.ToString();
        Tips.Node.Parent!.SetActive(ready > 0);
    }

    public void CreateAmazingTipsLate() => Send(EM_GAMEEVENT.CreateAmazingTips, "1", DB.IsBrassBellVersion ? "2" : "3");

    public void OnClickTimeTurntable()
    {
        Send(EM_GAMEEVENT.ClickAmazingTips);
        Popups.F_ShowAlert(EM_AlertStyle.TimeTurntableAlert);
    }
}
