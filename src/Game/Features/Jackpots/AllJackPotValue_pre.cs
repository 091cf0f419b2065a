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

    /// <param name="row">Counted from 1 at the top.</param>
    public void InitAllJackpotValue(int row, string value)
    {
        ConteneLab.Text = "$" + value;
        MachineArt.Show(Covert, $"JackpotValueBg{row}");
        foreach (Sprite mark in Content)
            MachineArt.Show(mark, $"JackpotValue{row}");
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
