namespace Game.Framework.Engine;

/// <summary>Runs the spins of a configurable machine.</summary>
public partial class NewSlotCtrl : ViewBase
{
    /// <summary>Null while no configurable machine is being played.</summary>
    public static NewSlotCtrl? Instance { get; protected set; }
}
