namespace Game.Features;

/// <summary>Free spins of the configurable framework.</summary>
public partial class FreespinManager : SingletonSimple<FreespinManager>
{
    public bool IsInFreespin { get; set; }
    public bool IsEnterFreespin { get; set; }
    public bool IsOuterFreespin { get; set; }
}
