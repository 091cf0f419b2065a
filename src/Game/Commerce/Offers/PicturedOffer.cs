using System.Numerics;

namespace Game.Commerce.Offers;

/// <summary>An offer whose background and button are pictures from the server.</summary>
public abstract class PicturedOffer : PurchasePopup
{
    /// <summary>Covers the popup while it waits.</summary>
    public Node? loadingAnim;

    public Sprite backImg = null!, btnImg = null!;

    /// <summary>Takes the taps on the button, wherever the picture has it.</summary>
    public TouchArea BtnBox = null!;

    protected override Node? Veil => loadingAnim;

    /// <summary>Shows both pictures once both are there.</summary>
    protected void ShowPictures(ServerPicture back, ServerPicture button, Action then) => ServerPicture.Fetch(this, [back, button], () =>
    {
        back.ShowInPopup(backImg);
        button.ShowInPopup(btnImg);
        loadingAnim?.SetActive(false);
        then();
    });

    protected void PlaceButton(Vector2 size, Vector2 place)
    {
        BtnBox.Size = size;
        BtnBox.Node.Position = new(place, -1);
    }

    /// <summary>The button of the picture.</summary>
    public abstract void OnClickGoto();
}
