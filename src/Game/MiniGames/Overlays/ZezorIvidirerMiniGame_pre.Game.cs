/*
 * Plays one BoxPage in the server's order. SetUpGame stores the page and works out what the
 * jackpots pay, OnStartMiniGame unlocks the board, and ClickIcon runs as a routine of its own for
 * each box, so several finds may be in flight together. Land books a find when its trail arrives.
 * Once nothing is in flight and nothing is left to pick, EndGame shows the rest, moves the step on
 * and multiplies the win.
 */
using Game.Framework.Reels;

namespace Game.MiniGames.Overlays;

/// <summary>Here: the game on a full page. Each pick finds the next of the server's order, which flies to its counter.</summary>
public partial class ZezorIvidirerMiniGame_pre
{
    const int Picks = 7;
    const float TrailTime = 0.8f;

    public Node startObj = null!, EndMain = null!;
    public Label endlb = null!;
    public Template tuowei = null!;

    readonly HashSet<JackpotTier> m_jackpotsWon = [];
    BoxPage m_page;

    /// <summary>What its jackpots pay, in the order in which they are found.</summary>
    Queue<long> m_jackpots = new();

    long clickWinValue, clickWinRate = 1, leftClickTime = Picks;
    int curClickIndex, m_flying;

    /// <summary>From now on there is no way out but through the game.</summary>
    IEnumerator<Wait> SetUpGame(BoxPage page)
    {
        (m_page, m_jackpots) = (page, new(ShareJackpots(page)));
        PageBtns.SetActive(false);
        btnOut.SetActive(false);
        yield return Wait.Seconds(playNewBoxFallDown ? 0.9f : 0);
        (NumberLabel.Text, DoubleLabel.Text, WinLabel.Text) = (Picks.ToString(), "x1", "0");
        ShowOnly(settermentObj, settermentObj, tipsGroup);
        yield return Wait.Seconds(0.3f);
        startObj.SetActive(true);
    }

    public void OnStartMiniGame()
    {
        Play("button_click");
        startObj.SetActive(false);
        (safeBoxGos.Picked, safeBoxGos.IsLocked) = (box => StartRoutine(ClickIcon(safeBoxGos[box])), false);
    }

    IEnumerator<Wait> ClickIcon(PickCover box)
    {
        Play("MiniGameHitItem");
        Play("ClickBoxClip");
        NumberLabel.Text = (--leftClickTime).ToString();
        // An order that has run out gives -1, which becomes a jackpot worth 0, so the click still
        // runs through.
        int entry = curClickIndex < m_page.Order.Count ? m_page.Order[curClickIndex++] : -1;
        (BoxPage.Kind Kind, long Value) content = entry >= 0 && entry < m_page.Boxes.Length ? m_page.Boxes[entry] : (BoxPage.Kind.Jackpot, 0);
        box.button.Enabled = false;
        // Extra picks hold the board until Land adds them and unlocks it, even when the count had
        // gone down to 0.
        safeBoxGos.IsLocked = leftClickTime < 1 || content.Kind == BoxPage.Kind.Picks;
        if (Open(box, content))
        {
            m_flying++;
            Play("AlightMoney");
            PlayTuoWeiEft(box, content.Kind switch { BoxPage.Kind.Multiplier => DoubleLabel, BoxPage.Kind.Picks => NumberLabel, _ => WinLabel });
            yield return Wait.Seconds(TrailTime);
            m_flying--;
            // Trails all take the same time, so finds land in the order of their clicks and the
            // queue yields the matching jackpot.
            Land(content.Kind, box.Tier != null ? m_jackpots.Dequeue() : content.Value);
        }
        // Once stands last, so that it is asked only when the game is over and isn't used up by an
        // earlier landing.
        if (m_flying == 0 && (leftClickTime < 1 || !safeBoxGos.Covers.Any(cover => cover.button.Running)) && Once())
            StartRoutine(EndGame());
    }

    void PlayTuoWeiEft(PickCover box, Label counter)
    {
        Node trail = tuowei.Create(Node);
        trail.Position = Node.ToLocal(box.Node.WorldPosition) with { Z = -20 };
        trail.MoveTo(Node.ToLocal(counter.Node.WorldPosition) with { Z = -20 }, TrailTime, Ease.InQuad, () => trail.Destroy());
    }

    void Land(BoxPage.Kind kind, long value)
    {
        // The rate starts at 1 and values are added to it: finds of 2 and 3 make x6.
        if (kind == BoxPage.Kind.Multiplier)
            DoubleLabel.Text = $"x{clickWinRate += value}";
        else if (kind == BoxPage.Kind.Picks)
            (NumberLabel.Text, safeBoxGos.IsLocked) = ((leftClickTime += value).ToString(), false);
        else
            WinLabel.Text = $"{clickWinValue += value:n0}";
    }

    /// <summary>
    /// A page is played at the average bet of its roses, while the panel shows the jackpots for the bet that is set: it only tells how they
    /// share what the coins leave of the win.
    /// </summary>
    long[] ShareJackpots(BoxPage page)
    {
        var found = page.Order.Select(entry => page.Boxes.ElementAtOrDefault(entry)).ToArray();
        // Jackpot boxes hold their tier as a negative number. The array is filled at once, since
        // WorthOf notes each tier it sees and a second run would give base amounts.
        long[] shown = [.. found.Where(box => box.Kind == BoxPage.Kind.Jackpot).Select(box => TierOf((int)-box.Value)).OfType<JackpotTier>().Select(WorthOf)];
        // A win of 3000 at rate 3 is 1000; coins of 400 leave 600, so jackpots shown as 100 and
        // 200 pay 200 and 400. Fractions are cut off, and with nothing to share the shown amounts
        // stand.
        long left = page.Win / Math.Max(1, page.Rate) - found.Sum(box => box.Kind == BoxPage.Kind.Coins ? box.Value : 0);
        return left > 0 && shown.Sum() > 0 ? [.. shown.Select(worth => (long)((decimal)worth * left / shown.Sum()))] : shown;
    }

    /// <summary>A jackpot that has been won in this game begins anew from its base.</summary>
    long WorthOf(JackpotTier tier) => JackpotCtrl.Instance is not { } panel ? 0 : (tier, m_jackpotsWon.Add(tier)) switch
    {
        (JackpotTier.Mini, bool isFirst) => isFirst ? panel.MiniBonus : panel.BaseMiniBonus,
        (JackpotTier.Minor, bool isFirst) => isFirst ? panel.MinorBonus : panel.BaseMinorBonus,
        (JackpotTier.Major, bool isFirst) => isFirst ? panel.MajorBonus : panel.BaseMajorBonus,
        (_, bool isFirst) => isFirst ? panel.GrandBonus : panel.BaseGrandBonus,
    };

    IEnumerator<Wait> EndGame()
    {
        safeBoxGos.IsLocked = true;
        yield return Wait.Seconds(1.5f);
        foreach (var content in m_page.Boxes.Where((_, entry) => !m_page.Order.Take(curClickIndex).Contains(entry)))
            if (safeBoxGos.Covers.FirstOrDefault(box => box.lid.ActiveSelf) is { } box)
                Open(box, content, isMissed: true);
        // Goes round from maxPage to 1: of 5 steps, 2 leads to 3 and 5 to 1.
        pt!.curStep = curStep % maxPage + 1;
        if (curStep == maxPage)
            Array.Fill(pt.stepData, "");
        yield return Wait.Seconds(2.2f);
        // The rate is applied once, to the whole sum, so the order of finds makes no difference:
        // 500 at x6 gives 3000.
        endlb.Text = WinLabel.Text = $"{clickWinValue *= clickWinRate:n0}";
        EndMain.SetActive(true);
        PlayMusic("MiniGameSettermentClip", loop: false);
    }
}
