namespace Game.Features;

/// <summary>A popup of a machine's feature.</summary>
public abstract class MachinePopup : AlertBase
{
    protected static MissionDB.MissionInfo Machine => Slots.V_NowMission;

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

    protected static void Dim(float alpha) => Popups.F_SetAlertBackAlpha(alpha);

    /// <summary>A text of the string table with its values.</summary>
    protected static string Text(int id, params object[] values) => string.Format(DB.F_GetStrById(id), values);
}
