using Game.Cards;
using Game.Net;

namespace Game.Resources;

/// <summary>The scene of boards that fill the screen. It opens the one that was asked for and leaves once no popup is left.</summary>
public class OpenAlertManager : Listening
{
    const string Album = "AmazingCard";

    /// <summary>Seconds in which the album's pictures must have come.</summary>
    const float Patience = 4;

    /// <summary>Seconds after which the curtain rises without the board.</summary>
    const float LongestCurtain = 1.5f;

    /// <summary>Seconds until the next curtain is down.</summary>
    const float FallingCurtain = 0.14f;

    /// <summary>The boards that bear the name of their popup, and whether they are told where they were opened from.</summary>
    static readonly Dictionary<string, (EM_AlertStyle Popup, bool Told)> s_boards = new()
    {
        ["SpinTurntable2"] = (EM_AlertStyle.SpinTurntable2, false),
        ["RazizIveze_Map"] = (EM_AlertStyle.RazizIveze_Map, true),
        ["VezazevOdevi"] = (EM_AlertStyle.VezazevOdevi, true),
        ["ThanksgivingDay"] = (EM_AlertStyle.ThanksgivingDay, true),
        ["Scratch"] = (EM_AlertStyle.Scratch, true),
    };

    /// <summary>Covers the scene while it comes and goes.</summary>
    public Node? loadingMark;

    /// <summary>The album may still be opened: it tells of its pictures more than once.</summary>
    public bool OpenOnce = true;

    bool m_left;

    protected override void OnStart()
    {
        StartRoutine(HoldCurtain());
        CheckOpenAlert();
        Hear(EM_GAMEEVENT.AllAlertClosed, EM_GAMEEVENT.AmazingCardRefresh);
        Global.IsInOpenActivityScence = true;
        TimerUtil.Instance.StartTimer(0.3f, HideMark);
    }

    void HideMark() => loadingMark.OrNull()?.SetActive(false);

    /// <summary>The curtain stays down until the board stands behind it.</summary>
    IEnumerator<Wait> HoldCurtain()
    {
        TweenPosition? rise = DB.Curtain;
        rise?.Enabled = false;
        double latest = World.Now + LongestCurtain;
        yield return Wait.Until(() => loadingMark is not { ActiveSelf: true } && Popups.FrontPopup is { Alpha: 1 } || World.Now >= latest);
        rise.OrNull()?.Enabled = true;
    }

    public void CheckOpenAlert()
    {
        string[] name = (Slots.m_BigAlertName ?? "").Split('&');
        OpenOnce = name[0] == Album;
        if (OpenOnce)
        {
            AmazingCards_LoadAB_pre.Instance?.LoadAb_CallBack(PhoneHelper.CalculateMD5Hash(Player.AmazingCards_Enter_url));
            StartRoutine(LeaveWithoutAlbum());
        }
        else if (!s_boards.TryGetValue(name[0], out var board) || !Open(board.Popup, board.Told && name.Length > 1 ? name[1] : ""))
            Invoke(nameof(Leave), 0);
    }

    static bool Open(EM_AlertStyle popup, string parameter = "") => Popups.F_ShowAlert(popup, parameter);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.AllAlertClosed)
            Leave();
        else if (OpenOnce)
        {
            OpenOnce = false;
            if (!Open(EM_AlertStyle.AmazingCards_Main))
                Leave();
        }
    }

    IEnumerator<Wait> LeaveWithoutAlbum()
    {
        yield return World.Aside(() => { });        // a slow disk may take longer to open them
        yield return Wait.Seconds(Patience);
        if (OpenOnce)
            Leave();
    }

    void Leave()
    {
        if (m_left)
            return;
        m_left = true;
        World.KeepPicture(FallingCurtain);      // of the board: what is left behind it is dark
        DisposeRes();
        if (Slots.ReturnsToMachine)
            BackGame();
        else
            BackScence();
    }

    public void DisposeRes()
    {
        AmazingCards_LoadAB_pre.Instance?.DisposeRes();
        loadingMark?.SetActive(true);
    }

    /// <summary>Straight back into the machine: its package is still open.</summary>
    public void BackGame()
    {
        MissionDB.MissionInfo machine = Slots.m_BigAlertMission!;
        Slots.m_NowMission = machine;
        Slots.SetMissionBet();
        if (!DB.WantMission(machine))
            return;
        Global.BackGameFromAlertActivity = true;
        GoTo("Game");
    }

    public void BackScence()
    {
        Global.BackHallFromAlertActivity = true;
        Global.IsBackFromGame = false;
        GoTo("Scence");
    }

    static void GoTo(string scene)
    {
        Global.IsInOpenActivityScence = false;
        Global.EnterAlertSceneceFromVMission = false;
        Atlases.F_RemoveAllAtlas();
        Files.F_CleanAllLoadResPack();
        DB.F_ChangeScence(scene);
    }
}
