namespace Game.Lobby.Widgets;

/// <summary>Lights up while its button is held.</summary>
[Unused("for templates; none needs it now")]
public class Btn_HoveImg : Component
{
    public Sprite? obj_img;

    public void OnPress(bool isPressed)
    {
        if (obj_img.Exists())
            obj_img.Enabled = isPressed;
    }
}
