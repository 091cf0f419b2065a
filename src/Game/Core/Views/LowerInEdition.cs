namespace Game.Core.Views;

/// <summary>Places its object lower in one edition of the game.</summary>
public class LowerInEdition : ViewBase
{
    public int edition;
    public float by;

    protected override void OnCreate() => Node.Y -= DB.GameId_enum == edition ? by : 0;
}
