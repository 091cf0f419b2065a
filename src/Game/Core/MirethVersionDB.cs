namespace Game.Core;

/// <summary>Which steps of the first guide the player of edition 900 has done.</summary>
public partial class MirethVersionDB
{
    /// <summary>A step is being shown.</summary>
    public bool MirethGuid_State_Ing;
}
