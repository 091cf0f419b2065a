namespace Game.Features;

/// <summary>A popup of a machine's feature.</summary>
public abstract class MachinePopup : AlertBase
{
    protected static SlotsMachineDB Slots => m_ControlMgr.m_DBMgr.m_slotsDB;
    protected static MissionDB.MissionInfo Machine => Slots.V_NowMission;

    protected static void Send(EM_GAMEEVENT id, string? first = null, string? second = null) => m_ControlMgr.m_EventMgr.SendEvent(id, first, second);

    /// <summary>Pays into the player's coins, which fly and count.</summary>
    protected static void Pay(long coins) => Send(EM_GAMEEVENT.OnlyAddCoinAdmin, coins.ToString(), "true");

    /// <summary>The result has reached a list of the best: players see it.</summary>
    protected static void TellRank()
    {
        if (!Slots.V_IfTopFreeSpin)
            return;
        Slots.V_IfTopFreeSpin = false;
        Send(EM_GAMEEVENT.AddRank, "3");
    }

    protected static void Dim(float alpha) => m_ControlMgr.m_AlertMgr.F_SetAlertBackAlpha(alpha);

    /// <summary>A text of the string table with its values.</summary>
    protected static string Text(int id, params object[] values) => string.Format(m_ControlMgr.m_DBMgr.F_GetStrById(id), values);
}
