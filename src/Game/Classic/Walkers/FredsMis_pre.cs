using Game.Features;

namespace Game.Classic.Walkers;

/// <summary>
/// The bar of the walkers, who turn cells wild on their way to the left. Cells that they have reached stay green until the free spins
/// end; full reels of green win its three jackpots.
/// </summary>
public class FredsMis_pre : MachineBar
{
    const int Cells = 20;

    static readonly string[] s_jackpots = ["Minor", "Major", "Grand"];

    /// <summary>Light on the Minor, the Major and the Grand.</summary>
    public List<Node> JackpotEff = [];

    public Label MiniValue = null!, MajorValue = null!, GrandValue = null!;
    public Template FredsMisWalker = null!, LockFredsMisGreen = null!, LockFredsMisIcon = null!;

    /// <summary>Hold the marks and overlays, and the walkers; they are laid over the reels.</summary>
    public Node LockFredsMisFather = null!, WalkerFather = null!;

    /// <summary>Wilds where walkers have stopped, shown during the next spin.</summary>
    readonly List<Node> LockFredsMisIconList = [];

    readonly List<Node> FredsMisWalkerList = [];
    readonly Dictionary<int, Node> LockFredsMisGreenDic = [];
    JackpotLabels m_jackpots = null!;
    int walkerEndNum;

    static List<int> Green => [.. (Machine.FredsMisWalkerGreen ?? []).Where(cell => cell != "").Select(int.Parse)];

    public void InitScr()
    {
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.HasFredsMisWalker, EM_GAMEEVENT.EndFreeSpin);
        Hear(JackpotLabels.Changes);
        m_jackpots = new((JackpotTier.Minor, MiniValue), (JackpotTier.Major, MajorValue), (JackpotTier.Grand, GrandValue));
        m_jackpots.Refresh();
        LockFredsMisFather.SetParent(World.FindTag("SlotsAndReward"));
        WalkerFather.SetParent(LockFredsMisFather.Parent);
    }

    protected override void OnFrame() => m_jackpots.Step();

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin when InFreeSpins:
                Remove(FredsMisWalkerList);
                LockFredsMisIconList.ForEach(wild => wild.SetActive(true));
                Green.ForEach(CreatLockkFredsMisGreen);
                break;
            case EM_GAMEEVENT.SpinEnd:
                Remove(LockFredsMisIconList);
                break;
            case EM_GAMEEVENT.EndFreeSpin:
                Reset();
                break;
            case EM_GAMEEVENT.HasFredsMisWalker:
                CreatFredsMisWalker();
                break;
            default:
                m_jackpots.Refresh();
                break;
        }
    }

    static void Remove(List<Node> pieces)
    {
        pieces.ForEach(piece => piece.Destroy());
        pieces.Clear();
    }

    void Reset()
    {
        Remove(FredsMisWalkerList);
        Remove(LockFredsMisIconList);
        Remove([.. LockFredsMisGreenDic.Values]);
        LockFredsMisGreenDic.Clear();
        Light(-1);
        Machine.FredsMisWalkerGreen = null;
        ForgetPlay();
    }

    static void ForgetPlay()
    {
        Machine.FredsMisWalkerInfo = null;
        Machine.FredsMisJackpotIndex.Clear();
        Machine.FredsMisJackpotBonus.Clear();
    }

    void Light(int jackpot)
    {
        foreach ((int index, Node light) in JackpotEff.Index())
            light.SetActive(index == jackpot);
    }

    static Node Lay(Template template, Node father, int cell)
    {
        Node piece = template.Create(father);
        piece.Position = DB.m_RewardConfig.F_GetPosByIconIndex(cell);
        return piece;
    }

    public void CreatFredsMisWalker()
    {
        foreach (Fields entry in Machine.FredsMisWalkerInfo!.Select(entry => new Fields(entry, '-', "walker")))
        {
            Node walker = Lay(FredsMisWalker, WalkerFather, entry.Int(0));
            FredsMisWalkerList.Add(walker);
            walker.Get<FredsMisWalker_pre>()!.InitScr(entry.Int(0), entry.Int(1), this);
        }
        if (Machine.FredsMisWalkerInfo!.Length == 0)
            Invoke(nameof(WalkerEnd), 0);
    }

    public void CreatLockkFredsMisIcon(int cell)
    {
        Node wild = Lay(LockFredsMisIcon, LockFredsMisFather, cell);
        wild.SetActive(false);
        LockFredsMisIconList.Add(wild);
    }

    public void CreatLockkFredsMisGreen(int cell)
    {
        if (!LockFredsMisGreenDic.ContainsKey(cell))
            LockFredsMisGreenDic[cell] = Lay(LockFredsMisGreen, LockFredsMisFather, cell);
    }

    /// <summary>Called by each walker at its end; the last one brings the jackpots, if there are any.</summary>
    public void WalkerEnd()
    {
        if (++walkerEndNum < Machine.FredsMisWalkerInfo?.Length)
            return;
        List<int> green = Green;
        green.ForEach(CreatLockkFredsMisGreen);     // those on which the walkers began, too
        Light(green.Count >= Cells ? 2 : IsGreen(1) ? 1 : IsGreen(2) ? 0 : -1);
        AllPlayEnd();

        bool IsGreen(int reel) => Enumerable.Range(reel * FredsMisWalker_pre.ReelCells, FredsMisWalker_pre.ReelCells).All(green.Contains);
    }

    /// <summary>Shows one jackpot after the other, and then lets the spin go on.</summary>
    public void AllPlayEnd()
    {
        (List<int> won, List<long> prizes) = (Machine.FredsMisJackpotIndex, Machine.FredsMisJackpotBonus);
        if (won is [>= 0 and <= 2 and var jackpot, ..] && prizes.Count > 0)
        {
            Machine.OnceRewardNum = prizes[0];
            won.RemoveAt(0);
            prizes.RemoveAt(0);
            Popups.F_WaitForShowAlert(EM_AlertStyle.ComJackPotBonus, 1, s_jackpots[jackpot], Node, nameof(AllPlayEnd));
            return;
        }
        walkerEndNum = 0;
        ForgetPlay();
        Send(EM_GAMEEVENT.DiamondPointEnd);
    }
}
