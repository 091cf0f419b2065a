namespace Game.Features;

/// <summary>Free spins of the configurable framework.</summary>
public partial class FreespinManager : SingletonSimple<FreespinManager>
{
    public bool IsInFreespin { get; set; }
    public bool IsEnterFreespin { get; set; }
    public bool IsOuterFreespin { get; set; }

    /// <summary>Off during respins within free spins, until their last result.</summary>
    public bool CanUpdateFreespinTime { get; set; } = true;
}
