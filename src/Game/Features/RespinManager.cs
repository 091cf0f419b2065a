namespace Game.Features;

/// <summary>Respins of the configurable framework.</summary>
public partial class RespinManager : SingletonSimple<RespinManager>
{
    public bool IsInRespin { get; set; }

    /// <summary>They aren't part of free spins.</summary>
    public bool IsOutterRespin { get; set; }
}
