namespace Game.Classic.Reels;

/// <summary>A small badge on a scatter: a picture with a number.</summary>
public class ScattarExtra_pre : Component
{
    public Label ExtraLab = null!;
    public Sprite ExtraSprite = null!;

    public void InitScatarExtra(string SpriteName, string LabName) => (ExtraSprite.SpriteName, ExtraLab.Text) = (SpriteName, LabName);
}
