using System.Globalization;

namespace Game.Lobby.Bonuses;

/// <summary>All timed bonuses at a glance: what each may bring, when it is ready, and a button for those that are.</summary>
public class TimeTurntableAlert_pre : AlertBase
{
    /// <summary>Captions, and the countdowns below them: daily wheel, instant reward, collect box, slot of every third day.</summary>
    public Label TimeTitle1 = null!, TimeTitle2 = null!, TimeTitle3 = null!, TimeTitle4 = null!;
    public Label TimeTitle11 = null!, TimeTitle22 = null!, TimeTitle33 = null!, TimeTitle44 = null!;

    /// <summary>The most that the first three can bring.</summary>
    public Label RewardTitle1 = null!, RewardTitle2 = null!, RewardTitle3 = null!;

    public Node Collect1 = null!, Collect2 = null!, Collect3 = null!, Collect4 = null!;

    /// <summary>The days towards the slot, with a mark for each.</summary>
    public Node jindu = null!;
    public Node[] AmazingSlotJindu = [];

    public CollectBox_pre? TimeTurntable1;

    readonly Countdown m_daily = new(), m_instant = new();
    bool CanClick1 = true, CanClick2 = true, CanClick3 = true;

    protected override void OnStart()
    {
        base.OnStart();
        TimeTurntable1 = World.Find("TimeTurntable2")?.Get<TimeTurntable2_pre>()?.TimeTurntable1;
        RewardTitle1.Text = $"{Player.signDaysBonus:n0}";
        RewardTitle2.Text = $"{Vip.V_VipInfo.PaidHourly(Most(Player.instantOptions.Split(','), 3)):n0}";
        RewardTitle3.Text = $"{Most(Player.V_PlayerDayPayBonus.dayBonus, 15):n0}";
        foreach (Node button in new[] { Collect1, Collect2, Collect3 })
            button.SetActive(false);
        ShowSlot(Player.AmazingSlotDay, Player.AmazingSlotStatus == 1);
    }

    static long Most(IEnumerable<string> amounts, int first) =>
        amounts.Take(first).Select(text => long.TryParse(text, CultureInfo.InvariantCulture, out long coins) ? coins : 0).Append(0).Max();

    void ShowSlot(int day, bool ready)
    {
        Collect4.SetActive(ready);
        jindu.SetActive(ready || day != 3);
        for (int i = 0; i < AmazingSlotJindu.Length; i++)
            AmazingSlotJindu[i].SetActive(day is >= 1 and <= 3 && i < day);
        if (day is < 1 or > 3)
            return;
        bool empty = ready && day == 3;
        TimeTitle4.Text = empty ? "" : "READY IN";
        TimeTitle44.Text = empty ? "" : day switch { 3 => "3 Days", 2 => "1 Day", _ => "2 Days" };
    }

    protected override void OnFrame()
    {
        Count(ref CanClick1, m_daily.Of(Player.signDaysLeftTime), TimeTitle1, TimeTitle11, Collect1);
        Count(ref CanClick2, m_instant.Of(Player.instantLeftTime), TimeTitle2, TimeTitle22, Collect2);
        if (TimeTurntable1.Exists())
            Count(ref CanClick3, TimeTurntable1.m_CoolStr, TimeTitle3, TimeTitle33, Collect3);
    }

    static void Count(ref bool counts, string left, Label caption, Label countdown, Node collect)
    {
        if (!counts)
            return;
        countdown.Text = left;
        if (left != TimeTurntable_pre.Ready)
            return;
        collect.SetActive(true);
        caption.Text = countdown.Text = "";
        counts = false;
    }

    /// <summary>The daily wheel comes with the lobby's news, so those are asked for as soon as this window is gone.</summary>
    public void OnClick1()
    {
        ScenceView.AskSoon();
        OnClickClose();
    }

    public void OnClick2()
    {
        Popups.F_ShowAlert(EM_AlertStyle.InstantReward);
        OnClickClose();
    }

    public void OnClick3()
    {
        if (TimeTurntable1.Exists())
            TimeTurntable1.OnClick();
        OnClickClose();
    }

    public void OnClick4()
    {
        Popups.F_ShowAlert(EM_AlertStyle.AmazingSlot);
        OnClickClose();
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
