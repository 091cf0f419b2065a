using System.Numerics;
using Game.Lobby.Tiles;

namespace Game.Lobby;

/// <summary>
/// Edition 900 presents a machine that has just opened: the list moves to it, its lock breaks, and it comes to the middle of the
/// screen, where the player can enter it at once.
/// </summary>
public class NewSlotUnLock_pre : Listening, EndsOnBack
{
    /// <summary>The stage, and the place of the tile on it.</summary>
    public Node Root = null!, missionRoot = null!;

    public Node btn_quickEnter = null!, btn_Close = null!;
    public StateAnimation anim_state = null!;

    /// <summary>Goes when the player enters the machine.</summary>
    public Node content = null!;

    public Template Tile = null!;
    public Clip? ac_newApear, ac_unLock;

    MissionBox_pre? slotMission, cloneTarget;

    /// <summary>The new machine, to be shown as soon as its tile is there.</summary>
    MissionDB.MissionInfo? m_due;

    protected override void OnCreate()
    {
        Root.SetActive(false);
        ShowButtons(false);
    }

    protected override void OnStart() => Hear(EM_GAMEEVENT.Mireth_UnlockNewMission, EM_GAMEEVENT.missionInfoOk);

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId == EM_GAMEEVENT.Mireth_UnlockNewMission && Missions.unLockMission_Daily is { } news)
        {
            Log.Info($"_______LocateMission:{news.Index}");
            (m_due, Missions.unLockMission_Daily) = (news, null);
        }
        if (m_due is { } machine)
            LocateMission(machine);
    }

    /// <summary>In the lists of the other rooms the machine has no tile: the show waits for the main one.</summary>
    void LocateMission(MissionDB.MissionInfo machine)
    {
        SelScenceMgr? tiles = Missions.V_NeedMissionType == "0" ? World.Find("ScencePanel")?.Get<SelScenceMgr>() : null;
        cloneTarget = tiles?.m_MissionBoxList.Find(tile => tile.m_missionInfo.Id == machine.Id);
        if (cloneTarget?.DailyScript is not { } face || tiles!.Node.Get<ScrollPanel>() is not { } list)
            return;
        m_due = null;

        Send(EM_GAMEEVENT.ClickAmazingTips);       // the stage is for one
        Phone.canAutoLoad = false;
        TweenMoveToTargetMission(list, cloneTarget.Node, () => StartRoutine(PlayUnLock(cloneTarget, face)));
    }

    IEnumerator<Wait> PlayUnLock(MissionBox_pre tile, MissionBox_Daily_pre face)
    {
        yield return Wait.Seconds(0.5f);
        face.DailyPlayUnLockEft(true);
        Play(ac_unLock);
        yield return Wait.Seconds(2.5f);
        face.DailySetLock(false);
        face.DailyPlayUnLockEft(false);
        (tile.m_missionInfo.ioState, tile.m_missionInfo.islcok) = (1, false);      // also for its next tile

        CopyTile(tile);
        ShowButtons(false);
        content.SetActive(true);
        Root.SetActive(true);
        anim_state.Play("effects_newslots_start");
        Audio.AsTune(Play(ac_newApear));
        yield return Wait.Seconds(1.3f);
        anim_state.Play("effects_newslots_loop");
        yield return Wait.Seconds(0.5f);
        Send(EM_GAMEEVENT.MirethGuide_UNLockMission);
        yield return Wait.Seconds(4.1f);
        ShowButtons(true);
    }

    /// <summary>Brings a tile to the middle, as far as the list goes.</summary>
    static void TweenMoveToTargetMission(ScrollPanel list, Node tile, Action arrived)
    {
        Node rolled = list.Content!;
        float to = rolled.X - list.Node.ToLocal(tile.WorldPosition).X;
        FunctionUtil.Log($"moveOffset : {to - rolled.X} panelNewPos.x:{to}", "ff0000");
        rolled.MoveTo(rolled.Position with { X = Math.Min(to, 0) }, 1, end: arrived);
    }

    void CopyTile(MissionBox_pre original)
    {
        slotMission = Tile.Create(missionRoot).Get<MissionBox_pre>()!;
        slotMission.F_InitMission(original.m_missionInfo, original.myIndex, original.SlowLoading, true);
        slotMission.DailyScript?.DailySetLock(false);
        slotMission.Node.Position = Vector3.Zero;
        slotMission.Node.Scale = Vector3.One;
        if (slotMission.Node.Get<TouchArea>() is { } touch)
            touch.Enabled = false;
        Log.Info($"Unlock Mission -> name:{slotMission.m_missionInfo.name} Index:{slotMission.m_missionInfo.Index}");
    }

    static AudioSourceItem? Play(Clip? clip) => clip is null ? null : Audio.F_PlayNewAudioClip(clip);

    void ShowButtons(bool show)
    {
        btn_quickEnter.SetActive(show);
        btn_Close.SetActive(show);
    }

    public void OnClickQuick()
    {
        Send(EM_GAMEEVENT.MirethGuide_Hide);
        ShowButtons(false);
        content.SetActive(false);
        // the one in the list stays when this stage goes
        cloneTarget?.OnClick();
        Leave();
    }

    public void OnClickClose()
    {
        Send(EM_GAMEEVENT.MirethGuide_Hide, "direct");
        Leave();
    }

    /// <summary>The show itself can't be left before its buttons are there.</summary>
    public bool End()
    {
        bool isOpen = Root.ActiveSelf;
        if (btn_Close.Active)
            OnClickClose();
        return isOpen;
    }

    /// <summary>The lobby goes on, also for a player who turns back at the machine's choice of bets.</summary>
    void Leave()
    {
        Phone.canAutoLoad = true;
        Root.SetActive(false);
        slotMission?.Node.Destroy();
    }
}
