namespace Game.MiniGames.Overlays;

/// <summary>One thing to pick: a lid, and what is found below it.</summary>
public class PickCover : Component
{
    public Node lid = null!, found = null!, burst = null!, shine = null!;
    public Label text = null!;
    public Sprite picture = null!;
    public Button button = null!;

    public bool IsOpen => found.ActiveSelf;

    /// <summary>The jackpot that was found here.</summary>
    public JackpotTier? Tier { get; private set; }

    /// <summary>The lid goes; what lies below may come later.</summary>
    public void Lift()
    {
        button.Enabled = false;
        lid.SetActive(false);
        burst.SetActive(true);
    }

    /// <param name="sprite">"ATLAS/SPRITE".</param>
    /// <param name="isMissed">The player hasn't picked it: it shows in the shade.</param>
    public void Open(string words, string sprite = "Kit/coin", bool isMissed = false)
    {
        Lift();
        burst.SetActive(!isMissed);
        text.Text = words;
        if (sprite.Split('/') is [string atlas, string name])
            (picture.Atlas, picture.SpriteName) = (Assets.Atlas(atlas), name);
        if (picture.NaturalSize.Y > 0)
            picture.Width = picture.Height * picture.NaturalSize.X / picture.NaturalSize.Y;
        text.Color = picture.Color = isMissed ? new(0.45f, 0.45f, 0.5f) : Color.White;
        found.SetActive(true);
    }

    public void OpenJackpot(JackpotTier tier, bool isMissed = false)
    {
        string gem = tier switch { JackpotTier.Mini => "green", JackpotTier.Minor => "blue", JackpotTier.Major => "violet", _ => "coral" };
        Open(tier.ToString().ToUpperInvariant(), "Kit/gem-" + gem, isMissed);
        Tier = tier;
    }

    public void Shine() => shine.SetActive(true);

    /// <param name="hasLid">False leaves its place empty.</param>
    public void Shut(bool hasLid = true)
    {
        Tier = null;
        button.Enabled = hasLid;
        lid.SetActive(hasLid);
        foreach (Node shown in (Node[])[found, burst, shine])
            shown.SetActive(false);
    }
}
