namespace Game.Lobby.Tiles;

/// <summary>The way into a machine, for every view that sends the player there.</summary>
public static class MachineEntry
{
    /// <summary>Enters a machine after a moment. False while another one is being entered, or when the disk is full.</summary>
    /// <param name="sceneParameter">The trip event's spin, when it sends the player.</param>
    public static bool F_EnterMission(this ViewBase caller, MissionDB.MissionInfo machine, float delay, string sceneParameter = "")
    {
        if (!Files.HasPackage(machine) && !ScenceView.IsEnoughFreeSpace(machine))
        {
            Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)EM_ErrType.FreeSpaceNotEnough}");
            return false;
        }
        if (!DB.WantMission(machine))
            return false;
        if (!DB.IsInGameScene)              // there the reels may still turn
            Slots.m_NowMission = machine;   // the lobby's cover tells what it has
        ViewBase waiter = World.Current.Find("Camera")?.Get<ViewBase>() ?? caller;      // tiles and popups may go meanwhile
        waiter.StartRoutine(LoadMission(machine, delay, sceneParameter));
        return true;
    }

    static IEnumerator<Wait> LoadMission(MissionDB.MissionInfo machine, float delay, string sceneParameter)
    {
        yield return Wait.Seconds(delay);
        Slots.m_NowMission = machine;
        Settings.F_SaveMissionUseBet(machine.BroughtBet);
        Slots.SetMissionBet();
        SceneMusic.Pause();
        DB.F_ChangeScence("Loading", sceneParameter);
    }
}
