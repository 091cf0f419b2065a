/*
 * Plays a slot whose win is known before it starts, so the reels only illustrate the amount.
 * Enabling the node puts everything back to rest, and Spin then starts Turn, which works through
 * lever, reels, symbols and count in timed steps. RamdonSp picks the symbol for the amount and
 * ShowReel builds a reel around it. Disabling the node stops the routine, so a slot that is hidden
 * midway doesn't call won.
 */
namespace Game.Events.ScratchCards;

/// <summary>The small slot of a scratch card. Its middle row always wins; the symbol tells how much.</summary>
public class ScratchSlot : ViewBase
{
    /// <summary>
    /// The order matters: RamdonSp picks by index, and higher wins from 10,000 on take later
    /// symbols.
    /// </summary>
    static readonly string[] winSp = ["jinbi", "linmen", "mei", "yingtao"];

    public Node Btn_spin = null!, Eft_miniSlot_panelLight = null!, Eft_miniSlot_bonusLight = null!;

    /// <summary>Points at the lever until it is pulled.</summary>
    public Node animator_slot_spinTips = null!;

    /// <summary>The reels, and the lever.</summary>
    public StateAnimation animator_slot = null!, animator_slot_spin = null!;

    /// <summary>The rows from the top, each with a sprite for each reel.</summary>
    public Sprite[] row0 = [], row1 = [], row2 = [];

    public Label slotWin = null!;

    AudioSourceItem? m_sound;
    Move? m_count;

    protected override void OnEnable()
    {
        Btn_spin.SetActive(true);
        animator_slot_spinTips.SetActive(true);
        Eft_miniSlot_panelLight.SetActive(false);
        Eft_miniSlot_bonusLight.SetActive(false);
        animator_slot.Play("rest");
        animator_slot_spin.Play("up");
        slotWin.Text = "0";
        // At rest each reel has another symbol in the middle, its own index in winSp, so there can
        // be at most four reels.
        for (int reel = 0; reel < row1.Length; reel++)
            ShowReel(reel, reel);
    }

    protected override void OnDisable()
    {
        StopAllRoutines();
        m_count?.Stop();
        // The sound of the reels loops and would go on after the slot is hidden.
        m_sound?.Stop();
    }

    /// <param name="won">Called when the win has been counted.</param>
    public void Spin(long win, Action won) => StartRoutine(Turn(win, won));

    IEnumerator<Wait> Turn(long win, Action won)
    {
        Btn_spin.SetActive(false);
        animator_slot_spinTips.SetActive(false);
        animator_slot_spin.Play("effects_yaogan_down");
        yield return Wait.Seconds(1.2f);
        m_sound = Audio.PlaySound("3日登陆老虎机转动音效", isLoop: true);
        animator_slot.Play("zhuandong");
        yield return Wait.Seconds(2.5f);
        // The symbols are set while the reels still turn, 3 seconds before the stop, so they are
        // in place when it comes.
        RamdonSp(win);
        yield return Wait.Seconds(3);
        animator_slot.Play("stop");
        Audio.StopAndReleaseSound(ref m_sound);
        yield return Wait.Seconds(0.8f);
        Eft_miniSlot_panelLight.SetActive(true);
        if (win == 0)
            yield break;
        // The count and the wait share the clip's length, so they end with the sound; without a
        // clip the wait is 0 seconds.
        float seconds = Audio.GetAudioClip("SmallWin")?.Seconds ?? 0;
        Audio.PlaySound("SmallWin");
        m_count = Counter.Roll(slotWin, win, seconds);
        yield return Wait.Seconds(seconds);
        Eft_miniSlot_bonusLight.SetActive(true);
        yield return Wait.Seconds(0.8f);
        won();
    }

    void RamdonSp(long win)
    {
        // 9,999 gives index 0, 10,000 gives 1, 2,000,000 gives 2, and 5,000,000 or more gives 3.
        int middle = win switch { < 1 => 1, < 10_000 => 0, < 2_000_000 => 1, < 5_000_000 => 2, _ => 3 };
        for (int reel = 0; reel < row1.Length; reel++)
            ShowReel(reel, middle);
    }

    /// <summary>
    /// The outer rows take the next two symbols, with fixed ones past the end of the list. Middle 2
    /// gives 3 above and 1 below, middle 3 gives 0 and 1, so the three rows of a reel differ for
    /// each middle.
    /// </summary>
    void ShowReel(int reel, int middle)
    {
        row0[reel].SpriteName = winSp.ElementAtOrDefault(middle + 1) ?? winSp[0];
        row1[reel].SpriteName = winSp[middle];
        row2[reel].SpriteName = winSp.ElementAtOrDefault(middle + 2) ?? winSp[1];
    }
}
