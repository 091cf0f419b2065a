namespace Game.Core.Views;

/// <summary>Writes the edition's title on its object's label.</summary>
public class GameTitle : ViewBase
{
    protected override void OnStart() => Node.Get<Label>()!.Text = DB.GameName.ToUpperInvariant();
}
