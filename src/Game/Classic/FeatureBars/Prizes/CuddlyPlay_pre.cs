using Game.Classic.FeatureBars.Wilds;
using Game.Wheels;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>In free spins a wheel multiplies a win or pays a jackpot, and gives way to a better one. At any time one symbol may cover several reels.</summary>
public class CuddlyPlay_pre : FeatureBar
{
    const float TurnTime = 2, ResultTime = 2, BigSymbolTime = 3;

    /// <summary>The wheels' ladder, which shows in free spins, and the mark of the one that turns next.</summary>
    public Node MultObj = null!;
    public MarkRow NowBonus = null!;

    /// <summary>A wheel whose two outcomes alternate, the multiplier that it has won, and the big symbol.</summary>
    public Template Turntable = null!, MutilPre = null!, BigSymbol = null!;

    readonly List<Node> m_shown = [];

    /// <summary>Jackpots, -, new level, the outcomes of each level, multiplier, jackpot. The last two come with a turn only.</summary>
    static string Part(int index) => Machine.CuddlyPlayAllDate?.ElementAtOrDefault(index) ?? "";

    /// <summary>What the wheel of each level multiplies by; "0" is a jackpot.</summary>
    static string[][] Wheels => [.. Part(3).Split('|').Select(static wheel => wheel.Split(','))];

    static int Level => int.TryParse(Machine.CuddlyPlayOldLv, out int level) ? level : 0;

    protected override void Init()
    {
        WriteLadder();
        On(EM_GAMEEVENT.HasCuddlyPlay, () => StartRoutine(Turn()));
        On(EM_GAMEEVENT.HasBigAnim345, ShowBigSymbol);
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            for (int level = 0; level < NowBonus.Count; level++)
                NowBonus.Show(level, level == Level);
        });
        On(EM_GAMEEVENT.CanSpin, () =>
        {
            MultObj.SetActive(InFreeSpins);
            if (!InFreeSpins)
                Machine.CuddlyPlayOldLv = "0";
        });
    }

    void WriteLadder()
    {
        foreach ((int level, string[] outcomes) in Wheels.Take(NowBonus.Count).Index())
        {
            NowBonus[level].Find("Jackpot")!.SetActive(outcomes.Contains("0"));
            foreach ((int place, string times) in outcomes.Where(static outcome => outcome is not ("0" or "")).Index())
                NowBonus[level].Find<Label>($"Times{place}")?.Text = "x" + times;
        }
    }

    IEnumerator<Wait> Turn()
    {
        string[] outcomes = Wheels.ElementAtOrDefault(Level) ?? [""];
        bool isJackpot = Part(5) != "-1";
        m_shown.Add(Put(Turntable));
        FortuneWheel wheel = m_shown[^1].GetInChildren<FortuneWheel>()!;
        for (int i = 0; i < wheel.pecieCount; i++)
            if (outcomes[i % outcomes.Length] is not "0" and var times)
                wheel[i].Show("x" + times);
            else
                wheel[i].Show("", "Subjects/Crown");
        wheel.Turn(!isJackpot && outcomes[0] == Part(4) ? 0 : 1, () => { },
            new EasedTurn { m_fwRotateTime = TurnTime - 0.4f, m_fCurveMid = 0.3f, m_fCurveParam = 0.3f, Rounds = 3 });
        Slots.V_RewardStyle = Slots.m_winLineBonus.Count < 2 ? EM_RewardStyle.goldReward : EM_RewardStyle.multiGoldReward;
        yield return Wait.Seconds(TurnTime);

        if (!isJackpot)
        {
            m_shown.Add(Write(Put(MutilPre, new(0, 0, -50)), "x" + Part(4)));
            Play("AudioCreatMult");
            yield return Wait.Seconds(ResultTime);
        }
        else if (int.TryParse(Part(5), out int won) && won is >= 0 and <= 2)
        {
            Machine.OnceRewardNum = Machine.GetPrize(JackpotTier.Minor + won, Slots.V_PlayCost);
            if (Popups.F_ShowAlert(EM_AlertStyle.ComJackPotBonus, PrizePanel.NameOf(JackpotTier.Minor + won), Node, nameof(AllPlayEnd)))
                yield break;
        }
        AllPlayEnd();
    }

    public void AllPlayEnd()
    {
        Clear(m_shown);
        (Machine.CuddlyPlayOldLv, Machine.CuddlyPlayAllDate) = (Part(2), null);
        End();
    }

    void ShowBigSymbol()
    {
        var told = new Fields(string.Join('_', Machine.BigAnim345AllDate!), '_', "big symbol");
        Machine.BigAnim345AllDate = null;
        (int reels, int first) = (told.Int(1), told.Split(2).Int(0));
        if (reels >= 3 && first >= 0 && first + reels <= ReelCount)
        {
            Node symbol = Put(BigSymbol, (ReelPlace(first) + ReelPlace(first + reels - 1)) / 2, ReelArea);
            symbol.Get<BlockSymbol>()!.Show(told[0], reels, 3);
            symbol.Destroy(BigSymbolTime);
            Play("AudioCreatBigAnim");
        }
        After(BigSymbolTime, End);
    }
}
