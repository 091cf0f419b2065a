namespace Game.PlayTypes;

/// <summary>Shows one of its objects, by name: the plate of a jackpot, a badge, a factor.</summary>
public class ChosenLook : Component
{
    public List<Node> looks = [];

    /// <summary>Shows the look of this name; nothing when there is none.</summary>
    public void Show(string name) => looks.ForEach(look => look.SetActive(look.Name == name));
}
