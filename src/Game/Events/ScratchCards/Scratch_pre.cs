/*
 * Runs the scratch card board from the record in Global.scratchData. FlipCardCallback reads the
 * reply to a scratch, keeps the coins in _getBonus and starts PlayScratch, which uncovers the
 * prize and offers either collecting or the slot. Both ways pay through PayCard and then schedule
 * CheckReset, which covers the next card. Leaving early pays through the same method, which
 * empties _getBonus so that no sum is counted twice.
 */
using System.Xml;

namespace Game.Events.ScratchCards;

/// <summary>The scratch cards. Under the cover lie coins, more cards or a turn on a small slot.</summary>
public class Scratch_pre : EventBoard
{
    const int Coins = 1, MoreCards = 2, SlotTurn = 3;
    const float Scratching = 1.2f;
    const string PrizeSound = "3日登陆发奖音效";

    /// <summary>The card, its cover, and the coin that scratches it.</summary>
    public Node Eft_normal = null!, Eft_normal_scratchmask = null!, Eft_guajiang = null!;

    public Node Eft_win_type_golden = null!, Eft_win_type_addTime = null!, Eft_win_type_slot = null!, Eft_win_type_none = null!;
    public Label labelBonus = null!, labelWinCount = null!;
    public Node go_timeGroupObj = null!, Eft_resetNum = null!;
    public Node Btn_scratch = null!, Btn_collect = null!, Btn_spinNow = null!;
    public ScratchSlot Eft_miniSlot = null!;

    /// <summary>Coins of this card that don't show in the balance yet.</summary>
    long _getBonus;

    protected override TokenEvent Event => TokenEvent.Scratch;

    static ScratchData Record => Global.scratchData;

    protected override void ShowAlert(string Parameter)
    {
        base.ShowAlert(Parameter);
        Popups.F_SetAlertBackAlpha(0.7f);
    }

    protected override void Init()
    {
        base.Init();
        matchTips.SetActive(Event.Tokens > 0);
    }

    public void OnClickScratch()
    {
        // The button stays hidden until CheckReset; the action passed to Spend shows it again
        // before that.
        if (Spend("scratchResult", "FlipCardClip", FlipCardCallback, () => Btn_scratch.SetActive(true)))
            Btn_scratch.SetActive(false);
    }

    void FlipCardCallback(string xml, XmlDocument? document)
    {
        // Cleared so that the last card's result can't be read again if the update leaves the
        // field alone.
        Record.scratchResult = "";
        Record.UpdateByFlipCardRespond(xml, document);
        SetCanClick(true);
        var result = new Fields(Record.scratchResult ?? "", '-', "scratchRes");
        // "1-5000" gives 5000 coins. For a slot turn, field 1 is a list of its own and field 2 the
        // index of the win in it. More cards bring no coins, so they give 0.
        _getBonus = result.Int(0) switch { Coins => result.Long(1), SlotTurn => result.Split(1).Long(result.Int(2)), _ => 0 };
        // The coins are taken in now, but PayCard counts them only when the player collects,
        // leaves or has seen the slot's win.
        TakeIn(_getBonus);
        StartRoutine(PlayScratch(result));
    }

    IEnumerator<Wait> PlayScratch(Fields result)
    {
        int kind = result.Int(0);
        (labelBonus.Text, labelWinCount.Text) = ($"{_getBonus:n0}", $"+{result[1]}");
        Reveal(kind switch { Coins => Eft_win_type_golden, MoreCards => Eft_win_type_addTime, SlotTurn => Eft_win_type_slot, _ => Eft_win_type_none });
        Eft_guajiang.SetActive(true);
        moduleTextureHelper.Play("ScratchCard");
        // The button appears after 1.2 seconds, while the coin goes on scratching until 2 seconds
        // are over.
        yield return Wait.Seconds(Scratching);
        (kind == SlotTurn ? Btn_spinNow : Btn_collect).SetActive(true);
        yield return Wait.Seconds(2 - Scratching);
        Eft_guajiang.SetActive(false);
    }

    /// <param name="prize">Null covers the card.</param>
    void Reveal(Node? prize)
    {
        // At most one prize shows; with null none does, and the cover is back.
        Eft_normal_scratchmask.SetActive(prize is null);
        foreach (Node one in (Node[])[Eft_win_type_golden, Eft_win_type_addTime, Eft_win_type_slot, Eft_win_type_none])
            one.SetActive(one == prize);
    }

    public void OnClickCollect()
    {
        Btn_collect.SetActive(false);
        // Leaves 4 seconds if there are coins to count, otherwise 1.2. Must come before PayCard,
        // which sets _getBonus to 0.
        Invoke(nameof(CheckReset), _getBonus > 0 ? 4 : 1.2f);
        // The prize still uncovered tells whether the card held more cards.
        Eft_resetNum.SetActive(Eft_win_type_addTime.ActiveSelf);
        UpdateCount();
        PayCard();
    }

    /// <summary>Pays a card, once, however the player leaves it.</summary>
    void PayCard()
    {
        if (_getBonus < 1)
            return;
        Play(PrizeSound);
        CountCoins(_getBonus);
        _getBonus = 0;
    }

    /// <summary>Ready for the next card.</summary>
    void CheckReset()
    {
        // DoClose calls this directly as well, so a call still pending is dropped before it can
        // reset the next card too early.
        CancelInvoke(nameof(CheckReset));
        // Pays a slot win whose count was cut short by closing; after a normal end _getBonus is 0
        // and nothing happens.
        PayCard();
        Reveal(null);
        ShowSlot(false);
        Eft_resetNum.SetActive(false);
        Btn_scratch.SetActive(true);
        matchTips.SetActive(Event.Tokens > 0);
        CheckTokens();
    }

    public void OnClickSpinNow()
    {
        Btn_spinNow.SetActive(false);
        ShowSlot(true);
    }

    /// <summary>
    /// Showing the slot's node also resets it, and hiding it stops a spin, through its OnEnable and
    /// OnDisable. The music is turned down to 0.4 meanwhile.
    /// </summary>
    void ShowSlot(bool shown)
    {
        Eft_miniSlot.Node.SetActive(shown);
        Eft_normal.SetActive(!shown);
        go_timeGroupObj.SetActive(!shown);
        m_music?.Volume = shown ? 0.4f : 1;
    }

    /// <summary>
    /// The slot is told the win fixed by the reply. The card is paid when the slot has counted it,
    /// and 5 seconds later the next card is made ready.
    /// </summary>
    public void OnClickSpin() => Eft_miniSlot.Spin(_getBonus, () =>
    {
        PayCard();
        Invoke(nameof(CheckReset), 5);
    });

    protected override void NoDiceClosed()
    {
        if (_costStep)
            DoClose();
    }

    /// <summary>
    /// While the slot shows, closing only leads back to a fresh card, with the win paid; the board
    /// itself closes at the next attempt.
    /// </summary>
    protected override void DoClose()
    {
        if (Eft_miniSlot.Node.ActiveSelf)
        {
            CheckReset();
            return;
        }
        // Pays coins that were uncovered but not collected, before the board goes.
        PayCard();
        base.DoClose();
    }
}
