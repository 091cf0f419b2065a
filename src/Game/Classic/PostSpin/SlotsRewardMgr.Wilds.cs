using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin;

/// <summary>Wilds that sweep over the reels, or are shot onto them. They stay until the next spin.</summary>
public partial class SlotsRewardMgr
{
    public const int SweptReels = 5;

    const string Shooter = "15";
    const float FreeSpinSweepTime = 4, m_ShootTimeDaly = 1.2f;

    /// <summary>How a sweep goes.</summary>
    /// <param name="First">Seconds until the first reel; 0 from reel to reel is one frame.</param>
    /// <param name="Effect">Seconds that its effect lives.</param>
    readonly record struct Sweep(bool Leftwards = false, float First = 0.6f, float Next = 0.6f, float Effect = 5);

    /// <summary>Which of the two birds flies; their bar reads it.</summary>
    public int RffNum;

    /// <summary>The wilds, the marks on shooters, and the multipliers.</summary>
    readonly List<Node> m_ChangeWildList = [];

    readonly List<Node> m_ShootWildList = [];
    int m_ShootNumGo;
    AudioSourceItem? m_ChangeIconSource;

    static SlotsMachineDB.ChangeWild Changing => Slots.V_ChangeWildConfig;

    /// <summary>The cells of a reel that turn wild in this spin.</summary>
    public static IEnumerable<int> ChangedCellsOf(int reel) => Slots.V_ChangeWildIndex.Where(cell => Slots.F_GetRowNum(cell) == reel);

    /// <summary>Lays a wild over a cell.</summary>
    /// <param name="boom">1 when a shot has hit it.</param>
    public void CreatWildObj(int cell, Template? template, int boom)
    {
        if (template?.Create(Node) is not { } wild)
            return;
        Play("LockWildEff");
        (wild.Name, wild.Position) = ("wildAnim_" + cell, PlaceAmongSymbols(cell));
        m_ChangeWildList.Add(wild);
        wild.Get<RewardAnim_pre>()?.F_InitFristEff(Changing.FristCollectEffNum);
        if (boom != 0 && Changing.shootBoom != "")
            wild.Get<RewardAnim_pre>()?.F_InitBoom();
    }

    void CreatWildObj(int cell, string template = "RewardAnim", int boom = 0) => CreatWildObj(cell, Files.LoadOldGamePre(template), boom);

    /// <returns>False on a machine whose settings neither sweep nor shoot.</returns>
    public bool F_StartChangeWildAnim(Node backObj, string backFun)
    {
        (m_CallBackObj, m_CallBackFun) = (backObj, backFun);
        int shooter = CreateChangeWildAnim();
        if (Changing.active != "")
            StartRoutine(Changing.FreeSpinWild != "" && Slots.V_InFreeSpin ? ChangeAllAtOnce() : SweepReels());
        else if (Changing.shoot != "" || Changing.shootThree != "")
            StartRoutine(Shoot(shooter));
        else
        {
            Log.Warning($"The wilds of isWildCh don't show: ChangeWild in the SlotsSet of {Machine.name} names neither active nor shoot");
            return false;
        }
        return true;
    }

    /// <summary>Marks the shooters.</summary>
    /// <returns>The cell of the last one.</returns>
    int CreateChangeWildAnim()
    {
        List<int> shooters = Changing.shootThree != "" ? [.. Slots.V_ChangeWildRow.SelectMany(reel => Enumerable.Range(3 * reel, 3))]
            : [.. Enumerable.Range(0, Slots.V_AllIconCount).Where(cell => Slots.F_GetIconByIndex(cell) == Shooter)];
        shooters.ForEach(cell => CreatWildObj(cell, "ChangeAnim"));
        if (shooters.Count > 0)
            m_ChangeIconSource = Play("Cracker");
        return shooters.LastOrDefault();
    }

    void CreateWildAnimInRow(int reel)
    {
        foreach (int cell in ChangedCellsOf(reel))
            CreatWildObj(cell);
    }

    IEnumerator<Wait> ChangeAllAtOnce()
    {
        m_ChangeIconSource = Play("Cracker");
        for (int reel = 0; reel < Slots.V_RowCount; reel++)
            CreateWildAnimInRow(reel);
        yield return Wait.Seconds(FreeSpinSweepTime);
        CallBack();
    }

    IEnumerator<Wait> SweepReels()
    {
        string mode = Changing.CollectEffNum;
        if (mode == "6")
        {
            RffNum = World.Random.Next(2);
            World.Find("TwoBirdWildBar")?.Send("FlyOneEff");
        }
        Sweep sweep = mode switch
        {
            "" => new(Leftwards: true),
            "5" => new(false, 2.6f, Effect: 7),
            "6" => new(Leftwards: RffNum == 1),
            "7" => new(true, 1.4f, 0.2f, 6),
            "8" => new(true, 0.8f, 0.8f, 6),
            "9" => new(false, 1, 0, 1.3f),
            "10" or "11" => new(false, 5, 0, 5.5f),
            "12" => new(false, 3.5f, 0, 5.5f),
            "13" => new(true, 1.5f, 0.4f, 4),
            "14" => new(false, 4.5f, 0, 5.5f),
            "15" => new(false, 0.3f, 0.3f),
            _ => new(Leftwards: false),
        };
        ShowSweep(mode, sweep);
        for (int step = 0; step < SweptReels; step++)
        {
            yield return step == 0 ? Wait.Seconds(sweep.First) : sweep.Next > 0 ? Wait.Seconds(sweep.Next) : Wait.Frame;
            CreateWildAnimInRow(sweep.Leftwards ? SweptReels - 1 - step : step);
        }
        if (mode == "5" && Slots.ChWildNum67 != 1 && Lay("ChWildDouble", "ChWildDouble", default) is { } multipliers)
            m_ChangeWildList.Add(multipliers);      // they end the sequence
        else
            EndSequence();
    }

    void ShowSweep(string mode, Sweep sweep)
    {
        if (mode == "")
        {
            Lay("ChangeWildAnim", "ChangingAnim", default);
            return;
        }
        Play("ChangeWild");
        if (!int.TryParse(mode, out int number) || Assets.Template($"AllEff/ChangingCollectEff/{number - 1}_ChangingCollectEffPrefab") is not { } template)
            return;
        Node effect = template.Create(Node);
        (effect.Name, effect.Position) = ("CollectEffs", new(0, 0, -90));
        effect.Destroy(sweep.Effect);
    }

    IEnumerator<Wait> Shoot(int from)
    {
        yield return Wait.Seconds(m_ShootTimeDaly);
        m_ShootNumGo = 0;
        if (Slots.V_ChangeWildIndex.Count == 0)
            EndSequence();
        foreach (int cell in Slots.V_ChangeWildIndex)
        {
            Node shot = Lay("ShootWild", "wildAnimShoot_" + cell, PlaceOf(from))!;
            m_ShootWildList.Add(shot);
            shot.Get<ShootWild_pre>()!.F_Init(cell, PlaceOf(cell));
            if (Changing.shootThree != "")
                from = Math.Max(0, from - 1);
        }
    }

    /// <summary>A shot has landed.</summary>
    public void CleanShootWildObjAndCreatWild(int cell)
    {
        CreatWildObj(cell, boom: 1);
        if (++m_ShootNumGo < Slots.V_ChangeWildIndex.Count)
            return;
        RemoveAll(m_ShootWildList);
        EndSequence();
    }
}
