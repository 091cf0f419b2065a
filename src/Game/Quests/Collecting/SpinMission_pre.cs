using System.Xml;
using Game.Lobby.Widgets;

namespace Game.Quests.Collecting;

/// <summary>Beside the reels: win so much within some spins, and collect a bonus.</summary>
public class SpinMission_pre : Listening, IGift
{
    /// <summary>The part of the whole bar that fills in a second.</summary>
    const float Speed = 0.2f;

    public Node FatherObj = null!, bonusCollect = null!;

    /// <summary>What the small display says: the goal, or that it is reached.</summary>
    public Node Goal = null!, Reached = null!;
    public Label spinsAllowed = null!, reachedBonus = null!;

    /// <summary>Opens and closes the panel with the bonus.</summary>
    public TweenScale bonusMainTs = null!;

    public Label targetCount1 = null!, targetCount2 = null!, targetWin = null!, bonus = null!, Details = null!;
    public Slider sliderObj = null!;

    /// <summary>Between two spins the bar moves, and the words change: they must not tell the result before the reels do.</summary>
    bool canAddSliderValue, m_isSpinning;

    /// <summary>How full the last spin has made the bar; the answer to the next one may come while it still moves.</summary>
    float NowWinsliderValue;

    public bool IsWaiting => Settings is { SpinMission_targetWin: not 0, SpinMission_canCollect: "true" };

    protected override void OnStart() => Hear(EM_GAMEEVENT.HasCheckSpinMission, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.CanSpin3, EM_GAMEEVENT.StartSpin);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.HasCheckSpinMission)
            CheckSpinMission();
        else if (EventId == EM_GAMEEVENT.StartSpin)
        {
            m_isSpinning = true;
            OnClickClose();
        }
        else if (Slots.StartRewardTopCollectNum == 0)
        {
            m_isSpinning = false;
            ShowBonus();
            if (IsDue)
                OnClickOpen();
            else
                OnClickClose();
        }
    }

    /// <summary>The bonus can be collected; not among free spins, where the coins rest.</summary>
    static bool IsDue => Settings.SpinMission_canCollect == "true"
        && (!FunctionUtil.IsInNewFrameworkFreespin() || FunctionUtil.IsOuterNewFrameworkFreespin());

    void CheckSpinMission()
    {
        FatherObj.SetActive(Settings.SpinMission_targetWin != 0);
        string count = $"{Settings.SpinMission_spinCount}/{Settings.SpinMission_targetCount}";
        string goal = FunctionUtil.ChangeKM(Settings.SpinMission_targetWin, "M");
        bool beginsNow = Settings.SpinMission_spinCount == 1 && (count, goal) != (targetCount1.Text, targetWin.Text);
        targetCount1.Text = targetCount2.Text = count;
        spinsAllowed.Text = $"{Settings.SpinMission_targetCount}";
        targetWin.Text = goal;
        if (!m_isSpinning)
            ShowBonus();
        else if (beginsNow)
            ShowMissing(Settings.SpinMission_targetWin);
    }

    /// <summary>The prize, or what is missing.</summary>
    void ShowBonus()
    {
        (canAddSliderValue, NowWinsliderValue) = (true, Share(Settings.SpinMission_win, Settings.SpinMission_targetWin));
        bonus.Text = reachedBonus.Text = IsDue ? $"{Settings.SpinMission_bonus:n0}" : "0";
        Goal.SetActive(!IsDue);
        Reached.SetActive(IsDue);
        ShowMissing(Math.Max(0, Settings.SpinMission_targetWin - Settings.SpinMission_win));
        Details.Node.SetActive(!IsDue);
        bonusCollect.SetActive(IsDue);
    }

    void ShowMissing(long coins) => Details.Text = $"Win another {coins:n0} to add {Settings.SpinMission_bonus:n0} to your prize";

    protected override void OnFrame()
    {
        if (!canAddSliderValue || Settings.SpinMission_targetWin == 0)
            return;
        canAddSliderValue = sliderObj.Value < Math.Min(1, NowWinsliderValue);
        sliderObj.Value = canAddSliderValue ? sliderObj.Value + Speed * World.Delta : NowWinsliderValue + 0.01f;
    }

    public void OnClickOpen()
    {
        CancelInvoke(nameof(OnClickClose));
        bonusMainTs.PlayForward();
        Invoke(nameof(OnClickClose), 5);
    }

    public void OnClickClose()
    {
        CancelInvoke(nameof(OnClickClose));
        bonusMainTs.PlayReverse();
    }

    public void OnClickBonus()
    {
        OnClickClose();
        bonusMainTs.JumpToEnd();        // it would go on closing when the next mission shows
        FatherObj.SetActive(false);
        long coins = Settings.SpinMission_bonus;
        Post("getTargetBonus", (xml, document) => TakeNextMission(xml, document, coins), ("sid", Machine.Id));
    }

    void TakeNextMission(string xml, XmlDocument? document, long coins)
    {
        if (Reply.Open(xml, document, out _))
            GainCoins(coins);
        else
            TellIfLost();
        Settings.SpinMission(xml, document);
        if (!this.Exists())
            return;
        sliderObj.Value = NowWinsliderValue = 0;
        CheckSpinMission();
    }
}
