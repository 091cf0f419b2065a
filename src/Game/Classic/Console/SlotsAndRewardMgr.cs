using Game.Classic.PostSpin;
using Game.Features;

namespace Game.Classic.Console;

/// <summary>
/// Puts a classic machine together: switches its reels on, and adds the feature bars that its configuration names. While it is
/// played the reels make room for bars above them, and take it back.
/// </summary>
public partial class SlotsAndRewardMgr : Listening
{
    /// <summary>The reels of each <see cref="EM_SlotPanelType"/>.</summary>
    public List<Node> ObjLists = [];

    /// <summary>The reels and what shows their wins.</summary>
    public Node RewardFatherTf = null!;

    /// <summary>Holds the feature bars.</summary>
    public Node DiamondPlane = null!;

    /// <summary>The frame's lower and upper part and the ground behind the reels, and their pictures on machines with symbols of another kind.</summary>
    public Sprite? BGDown, BGUp, slotsPlaneSprite;
    public Atlas? slots3Atlas;

    public SlotsWinLineMgr? MySlotwin;

    /// <summary>Reads the templates of all bars at once, also of those that the machine doesn't have.</summary>
    public bool CheckPreLoad;

    protected override void OnCreate()
    {
        ObjLists[(int)Slots.V_SlotPanel].SetActive(true);
        World.KeepPicture(0.1f);        // the bars come and move the reels
    }

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.RaceOpenValue, EM_GAMEEVENT.HotSymbol, EM_GAMEEVENT.Respin, EM_GAMEEVENT.EndFreeSpin, EM_GAMEEVENT.StartSpin);
        if (CheckPreLoad)
            foreach ((_, Bar bar) in s_bars)
                _ = Assets.Template("GameBarResources/" + bar.Template);
        foreach ((Func<bool> isOn, Bar bar) in s_bars)
            if (isOn())
                Add(bar);
        if (Machine.IfRespin)
        {
            if (Slots.V_Respin == "0")
                Add(s_respinBar, "InitRespinBarFromScence");
            initRespinSound();
            PlayRespinSound();
        }
        DressFrame();
        CheckNeedChangeBG();        // free spins may have been left in their middle
        if (Slots.V_HotSymbol != "")
            Slots.F_TimeBarServer();        // its minute runs on while the player is elsewhere
    }

    void DressFrame()
    {
        if (BGDown != null && BGUp != null && float.TryParse(Slots.V_addIconBgDown, out float down))
        {
            BGDown.Node.Y -= down;
            BGUp.Fill += down / BGUp.Height;
        }
        if (!Slots.V_SlotIcon.Contains("1"))
            return;
        foreach (Sprite? piece in (Sprite?[])[BGDown, BGUp, slotsPlaneSprite])
            piece?.Atlas = MachineFrames.FindLargeSymbols(slots3Atlas);
        if (slotsPlaneSprite != null)
            slotsPlaneSprite.Node.Position = new(0, 60, slotsPlaneSprite.Node.Z);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin:
                AddBarsOfSpin();
                break;
            case EM_GAMEEVENT.EndFreeSpin when Parameter1 == "0":
                CheckNeedChangeBG();
                break;
            case EM_GAMEEVENT.EndFreeSpin:
                ResetSlotRes();
                break;
            case EM_GAMEEVENT.Respin:
                OnRespin(Parameter1);
                break;
            case EM_GAMEEVENT.HotSymbol:
                ShowHotSymbol();
                break;
            case EM_GAMEEVENT.RaceOpenValue when m_ifDelayRace:
                m_ifDelayRacePanel = true;
                break;
            case EM_GAMEEVENT.RaceOpenValue:
                ChangeSlotsPanel();
                break;
        }
    }

    protected override void OnFrame()
    {
        HasPassed(ref m_ifDelayRace, ref m_DelayRaceTimeGo, m_DelayRaceTime);
        if (HasPassed(ref m_ifDelayRacePanel, ref m_DelayRacePanelTimeGo, m_DelayRacePanelTime))
            ChangeSlotsPanel();
        if (minify != "")
            SizeChange();
    }
}
