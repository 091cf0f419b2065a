namespace Game.Wheels;

/// <summary>One segment of a <see cref="FortuneWheel"/>, with its text and picture.</summary>
public class WheelSegment : Component
{
    public const float Radius = 260;

    /// <summary>Towards the rim and towards the hub, by <see cref="WheelTone"/>.</summary>
    static readonly (string Light, string Dark)[] s_tones =
    [
        ("ff6a7e", "b80f44"), ("6a5af0", "24128a"), ("2ee0cc", "067a8a"), ("c07aff", "4a1aa8"), ("ffd23a", "d8700a"),
        ("5ac8ff", "1448b8"), ("86e640", "0e7a2a"), ("ff9a2e", "a83208"), ("d0f4ff", "3a8ad8"), ("3a2a86", "0b0630"),
    ];

    public Label Value = null!;
    public Sprite Icon = null!;

    public Sprite dark = null!, light = null!, shine = null!, veil = null!;
    public Node spoke = null!;

    /// <summary>Takes its place among so many.</summary>
    public void Cut(int number, int count)
    {
        bool isQuarter = count == 4;
        float width = 2 * Radius * (isQuarter ? MathF.Sin(MathF.PI / count) : MathF.Tan(MathF.PI / count));
        foreach (Sprite ground in (Sprite[])[dark, light, shine, veil])
        {
            if (isQuarter)
                ground.SpriteName = ground.SpriteName.Replace("wedge", "quarter");
            ground.Size = new(width, Radius);
        }
        Node.Name = number.ToString();
        Node.Rotation = new(0, 0, -360f / count * number);
        spoke.Rotation = new(0, 0, 180f / count);
    }

    public void Paint(WheelTone tone) => (light.Color, dark.Color) = (Read(s_tones[(int)tone].Light), Read(s_tones[(int)tone].Dark));

    static Color Read(string digits) => Color.TryParse(digits, out Color color) ? color : Color.White;

    /// <param name="picture">"ATLAS/SPRITE", or empty for none.</param>
    public void Show(string text, string picture = "")
    {
        Value.Text = text;
        Icon.Node.SetActive(picture != "");
        if (picture.Split('/') is [string atlas, string sprite])
            (Icon.Atlas, Icon.SpriteName) = (Assets.Atlas(atlas), sprite);
    }

    /// <summary>A jackpot's name, on the colour of its plate.</summary>
    public void ShowJackpot(JackpotTier tier, string picture = "")
    {
        Show(tier.ToString().ToUpperInvariant(), picture);
        Paint(tier switch
        {
            JackpotTier.Mini => WheelTone.Green,
            JackpotTier.Minor => WheelTone.Blue,
            JackpotTier.Major => WheelTone.Violet,
            JackpotTier.Grand => WheelTone.Coral,
            _ => WheelTone.Amber,
        });
    }

    /// <summary>A winner shines, a loser lies in the shade; null before the result.</summary>
    public void Mark(bool? hasWon)
    {
        shine.Node.SetActive(hasWon == true);
        veil.Node.SetActive(hasWon == false);
    }
}
