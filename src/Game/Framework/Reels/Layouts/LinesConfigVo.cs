using Game.Framework.Reels.Results;

namespace Game.Framework.Reels.Layouts;

/// <summary>The pay lines of a panel, by their place in its table.</summary>
public class LinesConfigVo
{
    readonly List<LineConfig> _lineCfgs = [];

    /// <param name="slotTypeName">Cells of the panel's columns, joined by "_".</param>
    public LinesConfigVo(string slotTypeName)
    {
        string path = "Config/SlotFramework_rule" + slotTypeName;
        if (Assets.Text(path) is not { } table)
        {
            Log.Error(path + " is missing");
            return;
        }
        foreach (string line in table.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            _lineCfgs.Add(new(line));
    }

    public LineConfig? GetLineConfigByIndex(int index) => index >= 0 && index < _lineCfgs.Count ? _lineCfgs[index] : null;

    /// <summary>The first cells of a line.</summary>
    public List<GridLocation> GetLineIconDatasByIndex(int index, int serialCount) =>
        GridLocation.Find(GetLineConfigByIndex(index)?.posIndexs.Take(serialCount) ?? []);
}
