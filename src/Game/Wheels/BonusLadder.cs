namespace Game.Wheels;

/// <summary>A row of multipliers, of which the player's own is lit.</summary>
public class BonusLadder : Component
{
    const float Distance = 64;

    /// <summary>The rungs show the badges of the VIP levels in place of their numbers.</summary>
    public bool ofVipLevels;

    /// <summary>Rungs in one line.</summary>
    public int perLine = 7;

    /// <param name="rule">For each rung what it takes, "_" and its multiplier.</param>
    public void Show(IReadOnlyList<string> rule, float own)
    {
        for (int i = 0; i < rule.Count; i++)
        {
            string[] parts = rule[i].Split('_');
            _ = float.TryParse(parts.ElementAtOrDefault(1), out float factor);
            Node rung = AddRung(i, rule.Count, $"{factor}X", $"{factor:0.00}" == $"{own:0.00}");
            rung.Find<Label>("From")!.Text = ofVipLevels ? "" : parts[0];
        }
    }

    public Node AddRung(int number, int count, string factor, bool isOwn)
    {
        Node rung = Templates.Create("Wheels/Rung", Node)!;
        int line = number / perLine, inLine = Math.Min(perLine, count - line * perLine);
        rung.Position = new((number % perLine - (inLine - 1) / 2f) * Distance, -line * (Distance + 8), 0);
        rung.Find<Label>("Factor")!.Text = factor;
        rung.Find("Own")!.SetActive(isOwn);
        if (ofVipLevels)
            Atlases.SetVipIcon(rung.Find<Sprite>("Badge"), $"VIP_{number + 1}");
        return rung;
    }
}
