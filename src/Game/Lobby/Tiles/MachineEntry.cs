namespace Game.Lobby.Tiles;

/// <summary>The way into a machine, for every view that sends the player there.</summary>
public static class MachineEntry
{
    static DBManager Data => ViewBase.m_ControlMgr.m_DBMgr;

    /// <summary>Enters a machine after a moment. False while another one is being entered, or when the disk is full.</summary>
    /// <param name="setBets">Takes over the machine's ladder of bets.</param>
    /// <param name="sceneParameter">The trip event's spin, when it sends the player.</param>
    public static bool F_EnterMission(this ViewBase caller, MissionDB.MissionInfo machine, float delay, bool setBets = true, string sceneParameter = "")
    {
        ControlManager root = ViewBase.m_ControlMgr;
        if (!root.m_ResHelper.HasPackage(machine.name) && !ScenceView.IsEnoughFreeSpace(machine))
        {
            root.m_AlertMgr.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)EM_ErrType.FreeSpaceNotEnough}");
            return false;
        }
        if (!Data.WantMission(machine))
            return false;
        Data.m_slotsDB.m_NowMission = machine;
        if (setBets)
            Data.m_slotsDB.SetMissionBet();
        ViewBase waiter = World.Current.Find("Camera")?.Get<ScenceView>() ?? caller;        // a sync may replace a tile meanwhile
        waiter.StartRoutine(LoadMission(delay, sceneParameter));
        return true;
    }

    static IEnumerator<Wait> LoadMission(float delay, string sceneParameter)
    {
        yield return Wait.Seconds(delay);
        ViewBase.m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.ChangeSound, "0");
        Data.F_ChangeScence("Loading", sceneParameter);
    }
}
