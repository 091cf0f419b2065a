namespace Game.Classic.Console;

/// <summary>The main view of a machine's scene, on its camera.</summary>
public partial class GameView : ViewBase
{
}
