using Game.Classic.Console;

namespace Game.Features.FreeSpins;

/// <summary>In free spins a symbol flies over the reels, and its copy goes into some of them before they stop.</summary>
public class FreeSpinChangeBar_Pre : MachineBar
{
    const int CellWidth = 184, Exit = 5;
    const string Sheet = "slots3";

    /// <summary>Titles, from the configuration's number 3 on.</summary>
    public List<Node> JIHUOArr = [];

    /// <summary>Marks on the five reels, and where the symbol leaves.</summary>
    public List<Node> EffArr = [];

    /// <summary>Show the symbol that is copied.</summary>
    public List<Sprite> IconPicArr = [];

    /// <summary>Where the symbols lie on a machine's sheet.</summary>
    public Atlas? SlotsAtlas;

    /// <summary>What flies, and where it leaves copies; it stands as high as the cell it comes from.</summary>
    public Node? Row;

    public Node FlyTf = null!;
    public TweenScale? FlyScale;

    /// <summary>Keeps the player from spinning meanwhile.</summary>
    public Node? LockSpin;

    public Sprite? FreeSpinChangeBg;

    /// <summary>Cells a second, and the pause over each reel.</summary>
    public float FlySpeed = 0.85f, FlyToNextWaitTime = 0.85f;

    AudioSourceItem? m_sound;
    bool m_runs, m_flies;
    float m_waited;
    int FlyTONum;

    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        Hear(EM_GAMEEVENT.EndFreeSpin, EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.FastMode);
        if (FreeSpinChangeBg != null && MachineArt.Show(FreeSpinChangeBg, "FreeSpinChangeBg"))
            FreeSpinChangeBg.Size = new(182, 548);
        ShowTitle();
        ChooseSpeed(Global.IsFast);
    }

    void ChooseSpeed(bool isFast) => FlySpeed = isFast ? 1 : 0.85f;

    void ShowTitle() => JIHUOArr.ElementAtOrDefault(Slots.FreeSpinChangeTitle - 3)?.SetActive(true);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.FastMode)
            ChooseSpeed(isFast: Parameter1 != "0");
        if (EventId != EM_GAMEEVENT.StartSpin)
            return;
        CancelInvoke(nameof(MarkFirst));
        EffArr.ForEach(static mark => mark.SetActive(false));
        Finish();
        ShowTitle();
    }

    /// <summary>Starts the show, and tells from then on that it runs.</summary>
    public bool HasFreeSpinChange()
    {
        if (m_runs)
            return true;
        m_runs = m_flies = true;
        FlyTONum = 0;
        LockSpin?.SetActive(true);
        World.Find<GameConsole_pre>("GameConsole")?.EndStop();       // else the button would still say STOP
        if (Row != null && int.TryParse(Slots.FreeSpinCopyPos, out int source))
            Row.Y = PlaceOf(source).Y;
        Atlas? symbols = FindSymbols();
        foreach (Sprite picture in IconPicArr)
        {
            picture.Atlas = symbols ?? picture.Atlas;
            picture.SpriteName = Slots.FreeSpinCopyIcon ?? "";
            picture.MakePixelPerfect();
        }
        Invoke(nameof(MarkFirst), 0.5f);
        return false;
    }

    /// <summary>Machines with a sheet for changed symbols show those.</summary>
    Atlas? FindSymbols() => MachineFrames.InitWildAnimRes(Sheet, SlotsAtlas, optional: true) ?? MachineFrames.InitWildAnimRes("slots", SlotsAtlas);

    void MarkFirst() => EffArr[0].SetActive(true);

    protected override void OnFrame()
    {
        if (!m_runs)
            return;
        if (m_flies)
            Fly();
        else if ((m_waited += World.Delta) >= FlyToNextWaitTime)
            StartHop();
    }

    void StartHop()
    {
        m_waited = 0;
        m_flies = true;
        FlyTONum++;
        FlyTf.SetActive(true);
        FlyScale?.PlayForward();
        m_sound?.Stop();
        m_sound = MachineArt.Play("FreeSpinChangeMove");
    }

    /// <summary>Flies on to the next reel, and from the last one away, which is faster.</summary>
    void Fly()
    {
        FlyTf.X += World.Delta * CellWidth * FlySpeed * (FlyTONum == Exit ? 5 : 1);
        Node mark = EffArr[FlyTONum];
        if (mark.X > FlyTf.X + 0.1f)
            return;
        FlyTf.X = mark.X;
        m_flies = false;
        if (FlyTONum == Exit)
            Finish();
        else if (Slots.FreeSpinCopyTo.Contains(FlyTONum.ToString()))
        {
            FlyScale?.PlayReverse();
            mark.SetActive(true);
            MachineArt.Play("FreeSpinChangeChange");
        }
    }

    void Finish()
    {
        if (slotsAndRewardMgr.Exists())
            slotsAndRewardMgr.m_isPanelShow2 = true;
        LockSpin?.SetActive(false);
        FlyTf.SetActive(false);
        FlyTf.Position = new(-120, 0, 10);
        m_runs = m_flies = false;
        FlyTONum = 0;
        m_waited = 0;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (slotsAndRewardMgr.Exists())
            slotsAndRewardMgr.m_isPanelShow2 = true;
    }
}
