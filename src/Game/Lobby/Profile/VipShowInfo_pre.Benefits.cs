using System.Globalization;

namespace Game.Lobby.Profile;

/// <summary>The table of what each VIP level brings.</summary>
public partial class VipShowInfo_pre
{
    /// <summary>Fields of a level: factors up to this one, then signs.</summary>
    const int LastFactor = 6;

    /// <summary>Holds the cells: "Label3_1" is the first benefit of level 3.</summary>
    public Node VipInfoLabelFather = null!;

    /// <summary>Holds a light behind each level, "VIP" and its number.</summary>
    public Node VipInfoLabelEffFather = null!;

    void ShowBenefits()
    {
        Dictionary<string, string> texts = GetBenefits();
        Dictionary<string, Node> cells = VipInfoLabelFather.GetAllInChildren<Widget>().Select(widget => widget.Node)
            .Where(cell => cell.Name.StartsWith("Label", StringComparison.Ordinal)).DistinctBy(cell => cell.Name).ToDictionary(cell => cell.Name);
        foreach ((string name, string text) in texts)
        {
            if (!cells.TryGetValue(name, out Node? cell))
                continue;
            if (cell.Get<Label>() is { } label)
                label.Text = GetRange(name, texts);
            else if (cell.Get<Sprite>() is { } sign)
                sign.SpriteName = text;
        }
        VipInfoLabelEffFather.Find($"VIP{m_NowVip.VipLevel}")?.SetActive(true);
    }

    static string CellName(int level, int field) => $"Label{level}_{field}";

    Dictionary<string, string> GetBenefits()
    {
        var texts = new Dictionary<string, string>();
        foreach ((int level, string power) in m_NowVip.VipPowerDic)
        {
            string[] fields = power.Split('_');
            for (int field = 1; field < fields.Length; field++)
                texts[CellName(level, field)] = field <= LastFactor ? Factor(fields[field]) : fields[field];
        }
        return texts;
    }

    static string Factor(string text) =>
        (float.TryParse(text, CultureInfo.InvariantCulture, out float factor) ? FunctionUtil.ConvertNumber(factor * 100, 100, 2) : text) + "x";

    /// <summary>Purchases and tournament prizes grow within a level, up to what the next one brings.</summary>
    static string GetRange(string name, Dictionary<string, string> texts)
    {
        int level = name["Label".Length] - '0', field = name[^1] - '0';
        if (field is not (4 or 6) || level is < 1 or > 6)
            return texts[name];
        return texts.TryGetValue(CellName(level + 1, field), out string? next) ? $"{texts[name].Replace("x", "")}~{next}" : texts[name] + " +";
    }
}
