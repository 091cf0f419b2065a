namespace Game.MiniGames.Overlays;

/// <summary>What follows a spin with dragons.</summary>
public class DragonsMain_pre : ViewBase
{
    public DragonsSon_pre IconAdnim = null!;

    /// <param name="father">Is told when they have gone.</param>
    public void Init(Node father) => IconAdnim.Init(father);
}
