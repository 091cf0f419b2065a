namespace Game.Core.Views;

/// <summary>Writes the edition's title on its object's label. The title that a logo is drawn for shows that instead.</summary>
public class GameTitle : ViewBase
{
    public Node? Logo, Written;
    public string Of = "";

    protected override void OnStart()
    {
        Node.Get<Label>()!.Text = DB.GameName.ToUpperInvariant();
        Written?.SetActive(DB.GameName != Of);
        Logo?.SetActive(DB.GameName == Of);
    }
}
