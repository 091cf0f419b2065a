namespace Game.Features;

/// <summary>A popup of a machine's feature.</summary>
public abstract class MachinePopup : AlertBase
{
    /// <summary>The result has reached a list of the best: players see it.</summary>
    protected static void TellRank()
    {
        if (Slots.TakeTopFreeSpin())
            Send(EM_GAMEEVENT.AddRank, "3");
    }

    protected static void Dim(float alpha) => Popups.F_SetAlertBackAlpha(alpha);
}
