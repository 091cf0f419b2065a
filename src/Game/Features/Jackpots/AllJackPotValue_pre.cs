namespace Game.Features.Jackpots;

/// <summary>A jackpot among the diamonds: what it holds, and how often it was found.</summary>
public class AllJackPotValue_pre : ViewBase
{
    public Sprite? Covert;

    /// <summary>A mark for each find, and its light.</summary>
    public List<Sprite> Content = [];
    public List<Node> ContentEff = [];

    public Node? ContentEnd;
    public Label ConteneLab = null!;

    /// <summary>Tells the jackpot's name.</summary>
    public Sprite? Plate;

    /// <summary>Looks of the marks without a picture of the machine, the lowest tier first, as the diamonds have them.</summary>
    [Names(Named.Sprite)]
    public List<string> Faces = [];

    /// <param name="row">Counted from 1 at the top.</param>
    /// <param name="tier">Counted from 1 for the lowest.</param>
    public void InitAllJackpotValue(int row, int tier, JackpotTier jackpot, string value)
    {
        ConteneLab.Text = "$" + value;
        Plate?.SpriteName = $"jackpot-{jackpot}".ToLowerInvariant();
        MachineArt.Show(Covert, $"JackpotValueBg{row}");
        foreach (Sprite mark in Content)
            if (!MachineArt.Show(mark, $"JackpotValue{row}") && tier <= Faces.Count)
                mark.SpriteName = Faces[tier - 1];
    }

    public void SetValueTrue(int mark)
    {
        if (mark >= Content.Count)
            return;
        Content[mark].Node.SetActive(true);
        ContentEff.ElementAtOrDefault(mark)?.SetActive(true);
        if (mark == Content.Count - 1)
            ContentEnd?.SetActive(true);
    }
}
