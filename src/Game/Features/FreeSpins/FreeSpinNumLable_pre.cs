namespace Game.Features.FreeSpins;

/// <summary>On the number of free spins, for bars that add some.</summary>
[Unused("the counter itself shows the free spin that arrives")]
public class FreeSpinNumLable_pre : ViewBase
{
    public void SetFreeSpinNumLableEff() { }
}
