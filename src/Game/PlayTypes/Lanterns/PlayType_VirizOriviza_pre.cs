/*
 * Builds up a bonus for each reel from the lanterns that land on it, and shows it as a board of
 * columns. InitExtendStart restores the kept board. After that a spin stores its bet, takes the
 * new record in ShowResultPre, labels the lanterns as the reels stop, and lets
 * AllStopCallBackExtendStart time the flights that raise the bonuses. _playType213Parse holds what
 * to draw, and _lastSpinBet the bet at which it may be drawn. ResetAfterJackpot, called from the
 * flow here and by the win popup on closing, puts the columns back to their starting values.
 */
using System.Numerics;
using Game.Features;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Lanterns;

/// <summary>Lanterns mark their cells and fly to the bonus of their reel; the board belongs to the bet at which it was built.</summary>
public partial class PlayType_VirizOriviza_pre : ShowPlayType
{
    const int Lantern = 20, TopRow = 4;

    /// <summary>The columns from the left.</summary>
    public List<LanternColumn> columns = [];
    public JackpotLock go_GrandJackpotLock = null!;
    public Template eft_Icon_20 = null!, eft_Icon_30 = null!, eft_activeGrandCol = null!, pfb_grandBonusActive = null!, eft_bonusFly = null!,
        eft_bonusFly2 = null!;
    [Names(Named.Template)] public string LabelPrefabPath = "SlotFrameworkProject/Compoments/Labels/LabelWrap_3";

    /// <summary>The last spin's, or what the machine has kept.</summary>
    PlayType213Parse? _playType213Parse;

    /// <summary>What each reel's bonus begins with, in bets.</summary>
    List<int> colRewordBaseRate = [];
    /// <summary>
    /// Comes from field 2 of the saved text, or 0 when that is absent; both the record's parser and
    /// the Grand lock are given it.
    /// </summary>
    float grandUnLockBet;

    /// <summary>The total bet that the board belongs to; 0 after it was won.</summary>
    long _lastSpinBet;

    public override float InitExtendStart()
    {
        // The fields are separated by '_', and each is checked before it is read, so a short or
        // missing text gives 0 or an empty list.
        var saved = new Fields(Machine.new_Filed1 ?? "", '_', "new_Filed1");
        grandUnLockBet = saved.Has(2) ? saved.Float(2) : 0;
        colRewordBaseRate = saved.Has(3) ? saved.Split(3).Ints() : [];
        // The saved bet is multiplied by the lines because the board is compared with the total
        // bet: 200 saved with 25 lines gives 5000.
        _lastSpinBet = (saved.Has(4) ? saved.Long(4) : 0) * Model.curLineNum;
        if (saved.Has(3))
            (_playType213Parse = new()).ParsePLData(saved.Text, (long)grandUnLockBet);
        foreach ((LanternColumn column, SlotColumn reel) in columns.Zip(slotView.slotColumns))
            column.Fit(slotView, reel);
        // Must be set before ChangeViewByBet, which compares it with _lastSpinBet.
        _curBet = Model.totalBet;
        ChangeViewByBet();
        UpdateFreespinRateShow();
        return 0;
    }

    /// <summary>
    /// Draws the starting values first and lays the kept bonuses and marks over them only at the
    /// board's own bet. At another bet the record stays stored, so going back without a spin brings
    /// the board back.
    /// </summary>
    protected override void ChangeViewByBet()
    {
        ShowStart();
        if (_curBet == _lastSpinBet)
        {
            for (int column = 0; column < columns.Count; column++)
                UpdateOneColBonus(column, null);
            UpdateMarkPos();
            columns.ForEach(column => column.UpdateLight());
        }
        go_GrandJackpotLock.ShowFor(grandUnLockBet);
    }

    void ShowStart()
    {
        foreach ((int i, LanternColumn column) in columns.Index())
        {
            // A column without a rate begins at 0; a rate of 10 at a total bet of 5000 shows
            // 50,000.
            column.ShowBonus(colRewordBaseRate.ElementAtOrDefault(i) * Model.totalBet, hasJackpot: false);
            column.ShowMarks([]);
            column.UpdateLight();
        }
    }

    /// <summary>A reel has paid, and the board begins anew.</summary>
    public void ResetAfterJackpot()
    {
        // The old record is still stored, but with 0 here ChangeViewByBet does not draw it again
        // for a bet above 0 until a spin sets the bet anew.
        _lastSpinBet = 0;
        ShowStart();
    }

    /// <param name="prize">What a lantern adds to what is shown; null shows the server's sum.</param>
    void UpdateOneColBonus(int column, long? prize)
    {
        if (_playType213Parse?.colBounsLs?.ElementAtOrDefault(column) is not { } text)
            return;
        var bonus = new Fields(text, '|', "play 213");
        // A prize is added to the shown amount, and a negative one stands for a jackpot that adds
        // nothing: 50,000 with 2,000 becomes 52,000, while with -2 it stays 50,000 and the jackpot
        // flag is set. Null replaces the amount with the record's first field; a second field in
        // the record also sets the flag.
        columns[column].ShowBonus(prize is { } added ? columns[column].Bonus + Math.Max(0, added) : bonus.Long(0), bonus.Count > 1 || prize < 0);
    }

    void UpdateMarkPos()
    {
        if (_playType213Parse?.markPosLs is { } marks)
            columns.ForEach(column => column.ShowMarks(marks));
    }

    public override float StartResetExtendCallBackStart()
    {
        Clear(_iconTimeLabelLs);
        _lastSpinBet = _curBet;
        return base.StartResetExtendCallBackStart();
    }

    public override float ShowResultPre()
    {
        // Without a result the earlier record stays in use.
        if (Result is { } result)
            _playType213Parse = result.Play<PlayType213Parse>();
        return 0;
    }

    /// <summary>The lanterns with a prize that a column has brought.</summary>
    IEnumerable<(int Slot, SlotIcon Icon, long Prize)> Prizes(int colIndex) =>
        Result?.Play<PlayType213Parse>()?.lanternIconRewordInfoMap is { } prizes
            ? slotView.Cells(colIndex).Where(cell => prizes.ContainsKey(cell.Slot)).Select(cell => (cell.Slot, cell.Icon, prizes[cell.Slot])) : [];

    public override void OnePreStopCallBack(int colIndex)
    {
        // a jackpot's lantern has its name on it
        foreach ((_, SlotIcon icon, long prize) in Prizes(colIndex).Where(lantern => lantern.Prize is not (>= -3 and < 0)))
        {
            icon.RefreshIcon($"{Lantern}");
            PrizeAtBet.Follow(
                icon.ShowSimpleLabel(FunctionUtil.MomeyConvert2(prize), LabelPrefabPath, false, false, new(0.3f), new(0, 5.7f, -11), Color.White),
                prize, coins => FunctionUtil.MomeyConvert2(coins));
        }
        CheckFreespinTimeLabels(colIndex);
    }

    public override void OneStopCallBack(int colIndex)
    {
        foreach (SlotIcon icon in slotView.GetColSpinReslut(colIndex).Where(icon => icon.GetIconIndex() is Lantern or 30 or 31 or 32))
        {
            if (icon.GetIconIndex() == Lantern)
                go_IconApearEftLs.Add(eft_Icon_20, icon, -8);
            else
                go_IconApearEftLs.Add(eft_Icon_30, icon, -28, 0.8f);
            Sound("LanternApear");
        }
    }

    /// <summary>
    /// Schedules the whole show at once and returns its length. A Grand lantern and two prizes take
    /// 4.5 + 0.5 + 2 × 1.1 = 7.2 seconds.
    /// </summary>
    public override float AllStopCallBackExtendStart()
    {
        go_IconApearEftLs.Replay();
        if (Result?.Play<PlayType213Parse>() is not { } board)
            return 0;
        float seconds = CheckGrandColActive(board);
        After(seconds, UpdateMarkPos);
        if (board.lanternIconRewordInfoMap != null)
            seconds += 0.5f;
        for (int column = 0; column < columns.Count; column++)
            foreach ((int slot, _, long prize) in Prizes(column))
            {
                // Flights take 0.6 seconds and start 1.1 apart, so one has landed and changed its
                // bonus before the next leaves. From the top row null is passed, and the landing
                // then shows the record's sum instead of adding.
                After(seconds, () => PlayBonusFly(eft_bonusFly, slot, Model.FindIconColIndex(slot)!.rowIndex == TopRow ? null : prize, 0.6f));
                seconds += 1.1f;
            }
        return seconds;
    }

    /// <summary>A lantern for the Grand is lit on a cell; returns the seconds that takes.</summary>
    float CheckGrandColActive(PlayType213Parse board)
    {
        // Must cover what is scheduled below: the lantern stands from 2 to 4.5 seconds, and its
        // flight leaves at 3 and lands at 4.3.
        const float Seconds = 4.5f;
        // Expects the slot and then the bonus, so "7~50000" lights slot 7 with 50,000; with fewer
        // than two fields there is no show and no time is taken.
        if (new Fields(board.middleColActiveInfo ?? "", '~', "play 213") is not { Count: >= 2 } grand)
            return 0;
        (int slot, long bonus) = (grand.Int(0), grand.Long(1));
        (board.markPosLs ??= []).Add(slot);
        Sound("MiddleColActive");
        eft_activeGrandCol.CreateAt(Node, slotView.CellPlace(slot, Node, -150)).Destroy(2.5f);
        After(2, () =>
        {
            Node lantern = pfb_grandBonusActive.CreateAt(Node, slotView.CellPlace(slot, Node, -20));
            lantern.GetInChildren<Label>()!.Text = FunctionUtil.MomeyConvert2(bonus);
            lantern.Destroy(Seconds - 2);
        });
        After(3, () => PlayBonusFly(eft_bonusFly2, slot, bonus, 1.3f));
        return Seconds;
    }

    void PlayBonusFly(Template firework, int slot, long? prize, float seconds)
    {
        if (Model.FindIconColIndex(slot)?.colIndex is not { } column)
            return;
        Node flying = firework.CreateAt(Node, slotView.CellPlace(slot, Node, -200));
        Sound("LanternFly");
        // The bonus changes only in the landing callback, so the number rises when the lantern
        // arrives just below it.
        flying.MoveTo(columns[column].lb_bonus.Node.PlaceIn(Node, -200) - new Vector3(0, 20, 0), seconds, Ease.InQuad, () =>
        {
            Sound("LanternFlyComplete");
            flying.Send("PlayExplode");
            flying.Destroy(3);
            UpdateOneColBonus(column, prize);
        });
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        columns.ForEach(column => column.UpdateLight());
        UpdateFreespinRateShow();
        // Negative jackpot types are not reset here; for them the board begins anew when the win
        // popup closes and calls ResetAfterJackpot.
        if (Result?.Play<PlayType213Parse>() is { winJackPotType: >= 0, finalWin: > 0 })
            ResetAfterJackpot();
        return 0;
    }
}
