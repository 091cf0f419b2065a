namespace Game.Events.Dice;

/// <summary>The rules of the dice board as a popup by itself.</summary>
public class RazizIveze_Rule_pre : AlertBase
{
    public void OnCloseClick() => Close();
}
