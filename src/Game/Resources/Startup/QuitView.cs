namespace Game.Resources.Startup;

/// <summary>The scene "Quit": the game ends when it is reached.</summary>
public class QuitView : ViewBase
{
    protected override void OnStart()
    {
        safeUseDB();
        World.Quit();
    }
}
