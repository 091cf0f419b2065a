namespace Game.MiniGames.Scenes;

/// <summary>What a closed box does while it waits: one of its children, "Anim1" to "Anim10".</summary>
public class BoxAnim_pre : ViewBase
{
    public void F_Init(string anim) => Node.Children.FirstOrDefault(child => child.Name == anim)?.SetActive(true);

    public void F_PlayAnimEnd() => Node.Destroy();
}
