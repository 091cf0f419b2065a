namespace Game.Classic.Console;

/// <summary>The controls of a machine: spin, bet, automatic spins.</summary>
public partial class GameConsole_pre : ViewBase
{
    /// <summary>The area above the reels where a touch spins.</summary>
    public Node? SpinBox2;

    public void OnClickSpin() { }

    public void OnClickedSpinRelease() { }
}
