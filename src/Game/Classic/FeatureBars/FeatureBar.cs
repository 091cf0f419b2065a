using System.Numerics;
using Game.Classic.Console;
using Game.Classic.FeatureBars.Prizes;
using Game.Classic.PostSpin;
using Game.Features;

namespace Game.Classic.FeatureBars;

/// <summary>
/// A bar of a classic machine. It lives on events: the chain that follows a spin wakes it when its feature is due, and waits for
/// its <see cref="End"/>.
/// </summary>
public abstract class FeatureBar : MachineBar
{
    protected const int ReelCount = 5;

    /// <summary>Over the symbols, the frame and the boxes of a win.</summary>
    const float OverCells = -20;

    /// <summary>What free spins don't play for, and don't show.</summary>
    public Node? PaidOnly;

    readonly Dictionary<EM_GAMEEVENT, Action<string?, string?>> m_reactions = [];

    /// <summary>Holds the reels and changes size with them.</summary>
    protected Node ReelArea => World.FindTag("SlotsAndReward")!;

    protected SlotsWinLineMgr Chain => World.Find<SlotsWinLineMgr>("LinePanel")!;
    protected SlotsRewardMgr Rewards => World.Find<SlotsRewardMgr>("RewardPanel")!;
    protected GameConsole_pre GameConsole => World.Find<GameConsole_pre>("GameConsole")!;

    /// <param name="father">The object that puts the machine together.</param>
    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        Init();
        if (PaidOnly is null)
            return;
        On(EM_GAMEEVENT.StartSpin, ShowPaidOnly);
        OnFreeSpinsOver(ShowPaidOnly);
        ShowPaidOnly();
    }

    void ShowPaidOnly() => PaidOnly?.SetActive(!InFreeSpins);

    protected abstract void Init();

    /// <summary>Drops what the last spin has left for this bar, as the machine is left.</summary>
    protected virtual void Forget() { }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (m_ControlMgr.Exists() && Slots?.m_NowMission != null)
            Forget();
    }

    protected void On(EM_GAMEEVENT id, Action react) => On(id, (_, _) => react());

    protected void On(EM_GAMEEVENT id, Action<string?, string?> react)
    {
        if (m_reactions.TryAdd(id, react))
            Hear(id);
        else
            m_reactions[id] += react;
    }

    /// <summary>A run of free spins is over.</summary>
    protected void OnFreeSpinsOver(Action react) => On(EM_GAMEEVENT.EndFreeSpin, (hasEnded, _) =>
    {
        if (hasEnded == "1")
            react();
    });

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => m_reactions[EventId](Parameter1, Parameter2);

    protected void After(float seconds, Action act)
    {
        StartRoutine(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.Seconds(seconds);
            act();
        }
    }

    /// <summary>Hands back to the chain, whose next pass runs inside this call.</summary>
    protected static void End() => Send(EM_GAMEEVENT.DiamondPointEnd);

    protected void Resize(string size) => slotsAndRewardMgr?.minify = size;

    protected static AudioSourceItem? Play(string sound, bool loop = false) => MachineArt.Play(sound, loop);

    /// <summary>The numbers among the texts of a reply.</summary>
    protected static List<int> Numbers(IEnumerable<string>? texts) => new Fields(string.Join(',', texts ?? []), ',', "feature bar").Ints();

    /// <summary>Where a cell is within the <see cref="ReelArea"/>.</summary>
    protected static Vector3 CellPlace(int cell) => DB.m_RewardConfig.F_GetPosByIconIndex(cell) with { Z = OverCells };

    /// <summary>The middle of a reel, likewise.</summary>
    protected static Vector3 ReelPlace(int reel) => CellPlace(Slots.V_AddIconEachRow[reel]) with { Y = RewardInfoConfig.m_MiddleY };

    /// <summary>Makes a piece below this bar, or another object.</summary>
    protected Node Put(Template template, Vector3 place = default, Node? parent = null)
    {
        Node made = template.Create(parent ?? Node);
        made.Position = place;
        return made;
    }

    /// <summary>Lays a piece over a cell; it moves with the reels.</summary>
    protected Node PutOnCell(Template template, int cell) => Put(template, CellPlace(cell), ReelArea);

    /// <summary>Lets a collected symbol fly from its cell to a place of this bar, which hears of its arrival by "EndWalletPoint".</summary>
    protected void FlyIn(Template icon, string name, int cell, Vector3 target)
    {
        Vector3 start = PlaceOf(cell);
        Node made = Put(icon, start);
        made.Name = name;
        made.Get<CollectSpriteIcon_pre>()?.F_Init(start.X, start.Y, target.X, target.Y, 0);
    }

    /// <summary>Lights one of the bar's jackpots, or none.</summary>
    protected void Light(JackpotTier? won) => Node.GetAllInChildren<PrizePanel>().ForEach(panel => panel.Light(won));

    protected static void Clear(List<Node> pieces) => FunctionUtil.DestroyLsObjs(pieces);

    /// <summary>Writes on the first label of a piece.</summary>
    protected static Node Write(Node piece, string text)
    {
        piece.GetInChildren<Label>(hiddenToo: true)!.Text = text;
        return piece;
    }
}
