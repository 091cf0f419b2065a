/*
 * Plays a round on two boards of 15 cells that share one cell numbering. Layout copies the winning
 * diamonds from the first board to the second, or settles those of a saved round. Each spin's
 * record is taken in ShowResultPre, and the counts follow when the columns stop or, if there is a
 * pick, through UpdateTime. OnLocked watches for full boards, and at the end PayOut sends the
 * second board's diamonds and then the first's into the win before the round is left.
 */
using System.Numerics;
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Twins;

/// <summary>Respins on two boards: the diamonds that won them stand on the first and are copied to the second. A full board pays double.</summary>
public class PlayType_RiduvovIzuzede2_Respin_pre : RespinBoard
{
    public const float CopyStep = CopyTime + 0.1f;
    const float CopyTime = 0.6f, FirstCopy = 1.7f, TipsTime = 1.2f;
    /// <summary>
    /// Three cells make a column, so cell / Rows is the column, counted through both boards, and
    /// cell % Rows the row. Cells 0 to 14 are the second board and 15 to 29 the first.
    /// </summary>
    const int Reels = 5, Rows = 3, Cells = Reels * Rows;

    /// <summary>The first cell of each board.</summary>
    const int Panel1 = Cells, Panel2 = 0;

    public Label leftCountLabel = null!, totalCountLabel = null!;

    /// <summary>Say that a board pays double.</summary>
    public Node game1DoubleTips = null!, game2DoubleTips = null!;

    public Node winObj = null!;

    /// <summary>The light where a copy arrives.</summary>
    public Template? eft_fly_baozha;

    PlayType157Parse? _playType157Parse;
    int totalTime;

    protected override IEnumerable<int> Listed => _playType157Parse?.bonusInfoLs?.Select(entry => new Fields(entry, '~', "play 157").Int(0)) ?? [];

    protected override long PrizeOf(int cell) => ReadPrize(_playType157Parse?.GetLockReword(cell));

    public override void Layout()
    {
        BeginRound();
        ShowResultPre();
        if (_playType157Parse is { } record)
            CopyDiamonds(record.flyFromTo ?? []);
        else
        {
            _playType157Parse = new("") { respinLeftTime = Machine.New_RespinLeftTime, respinTotalTime = Machine.New_RespinTotalTime };
            if (Machine.new_Filed2 is { Length: > 0 } saved)
                _playType157Parse.ParseBonus(saved);
            Array.ForEach(NewCells(), Settle);
        }
        TakeCounts();
    }

    /// <summary>Reel by reel, each from the top.</summary>
    void CopyDiamonds(Dictionary<int, int> copies)
    {
        float time = FirstCopy;
        // Keys 15, 17 and 20 give the order 17, 15, 20, with copies starting at 1.7, 2.4 and 3.1
        // seconds. The diamonds they come from are settled at once.
        foreach ((int from, int to) in copies.Where(copy => copy.Key >= Panel1).OrderBy(copy => copy.Key / Rows).ThenByDescending(copy => copy.Key))
        {
            Settle(from);
            After(time, () => FlyCopy(from, to));
            time += CopyStep;
        }
    }

    void FlyCopy(int from, int to)
    {
        Sound("CopyDiamondClip");
        if (Put(flyIcon, from, Layer200, -10, "copy_") is { } copy)
        {
            copy.Scale = new(3);
            copy.ScaleTo(Vector3.One, CopyTime);
            copy.MoveTo(copy.Position - new Vector3(0, 40, 0), CopyTime * 0.4f,
                end: () => copy.MoveTo(Place(to, Layer200) with { Z = copy.Z }, CopyTime * 0.6f));
            copy.Destroy(CopyTime);
        }
        // Runs when the flight of 0.24 + 0.36 seconds is over, and also if no flying icon was
        // made, so the target cell gets its diamond either way.
        After(CopyTime, () =>
        {
            Put(eft_fly_baozha, to, Layer200, -1, "burst_")?.Destroy(0.5f);
            Settle(to);
        });
    }

    void Settle(int cell)
    {
        slotView.ChangeSlotIcon(cell, PrizeSymbol);
        LockAtOnce(cell);
    }

    public override float ShowResultPre()
    {
        // Without a result the restored record stays. A result without this play clears it, and
        // TakeCounts then keeps the old numbers.
        if (Result is { } result)
            _playType157Parse = result.Play<PlayType157Parse>();
        return 0;
    }

    /// <summary>The counts don't give away what a pick will bring.</summary>
    public override float AllStopCallBackExtendStart()
    {
        if (_playType157Parse?.pickInfo is not { Length: > 0 })
            TakeCounts();
        return 0;
    }

    /// <summary>A pick has added respins.</summary>
    public void UpdateTime()
    {
        TakeCounts();
        Play_Eft_CiShu();
    }

    void TakeCounts()
    {
        if (_playType157Parse is { } record)
            (leftTime, totalTime) = (record.respinLeftTime, record.respinTotalTime);
        UpdateTimeInfo();
    }

    /// <summary>
    /// The first label counts upwards: with 8 respins in total and 5 left it shows 3.
    /// </summary>
    protected override void UpdateTimeInfo() => (leftCountLabel.Text, totalCountLabel.Text) = ((totalTime - leftTime).ToString(), totalTime.ToString());

    public bool CheckGamePanelLockFull(int first) => _lockMap.Keys.Count(cell => cell >= first && cell < first + Cells) == Cells;

    protected override void OnLocked()
    {
        // The single | makes Announce run for both boards, even if the first one is new. Once both
        // tips show, they are restarted together to move in step.
        bool isNew = Announce(Panel1, game1DoubleTips, "diamondlife-5-gametwoallwinstimestwo")
            | Announce(Panel2, game2DoubleTips, "diamondlife-4-game1allwinstimestwo");
        if (!isNew || !game1DoubleTips.ActiveSelf || !game2DoubleTips.ActiveSelf)
            return;
        Restart(game1DoubleTips);
        Restart(game2DoubleTips);

        bool Announce(int panel, Node tips, string sound)
        {
            if (tips.ActiveSelf || !CheckGamePanelLockFull(panel))
                return false;
            tips.SetActive(true);
            Sound(sound);
            return true;
        }
    }

    public override float HandlerInBridgeFlow_EventType_One()
    {
        CheckFullCovers();
        return Respins.IsOutterRespin ? PayOut() : RestorePause;
    }

    public override float HandlerInBridgeFlow_EventType_Two() => Respins.IsOutterRespin ? 2 : 0;

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (!Respins.IsOutterRespin)
            return 0;
        Send(EM_GAMEEVENT.RezezoReSpinEnd, "false");
        Leave(1, CostTime_RespinDuodu - 1);
        return CostTime_RespinDuodu;
    }

    /// <summary>Every diamond flies into the win as often as its board pays it; returns the seconds that takes.</summary>
    float PayOut()
    {
        winObj.SetActive(true);
        float start = RateOf(2) > 1 ? TipsTime : 0;
        ShowTips(game2DoubleTips, RateOf(2), start);
        // Begins when the second board's tip goes. The first board's tip stays until middle, when
        // its own diamonds begin to fly.
        float middle = FlyPanel(Panel2, RateOf(2), start);
        ShowTips(game1DoubleTips, RateOf(1), middle);
        float end = FlyPanel(Panel1, RateOf(1), middle);
        if (end > start && _playType157Parse is { totalWin: >= 0 and var total })
            After(start, () => winNumberAni.PlayNumChange(total, end - start));
        return end > 0 ? end + 0.5f : 0;
    }

    /// <summary>
    /// Entries such as 1-2,2-1 give board 1 the rate 2 and board 2 the rate 1. The last match
    /// counts, and without one the 0 is raised to 1.
    /// </summary>
    int RateOf(int panel) => Math.Max(1, new Fields(_playType157Parse?.panelRateInfo ?? "", ',', "panel rates").Each('-')
        .Where(entry => entry.Int(0) == panel).Select(entry => entry.Int(1)).LastOrDefault());

    void ShowTips(Node tips, int rate, float seconds)
    {
        tips.SetActive(rate > 1);
        After(seconds, () => tips.SetActive(false));
    }

    /// <summary>Row by row from the top; returns when the last one is through.</summary>
    float FlyPanel(int first, int rate, float time)
    {
        // The sort is stable, so within a row the cells keep their order from the first column to
        // the last.
        foreach (int cell in Enumerable.Range(first, Cells).Where(CheckAdded).OrderByDescending(cell => cell % Rows))
        {
            for (int i = 0; i < rate; i++)
            {
                // Dividing by the rate keeps the time per cell: two flights at half length take as
                // long as one, apart from the extra 0.2 seconds below.
                float seconds = duration_flyIcon / rate;
                After(time, () => FlyOneLock(cell, seconds));
                time += seconds + duration_AddCoin / rate;
            }
            time += rate > 1 ? 0.2f : 0;
        }
        return time;
    }
}
