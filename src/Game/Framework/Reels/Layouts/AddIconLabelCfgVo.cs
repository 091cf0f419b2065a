/*
 * Reads the symbol indexes and a lowest and highest value from a panel's configuration, and tells
 * whether a symbol is listed.
 */
namespace Game.Framework.Reels.Layouts;

/// <summary>The symbols that carry an amount.</summary>
public class AddIconLabelCfgVo
{
    public List<int> indexLs;
    public float minValue, maxValue;

    public AddIconLabelCfgVo(Reply cfg)
    {
        indexLs = cfg.Split("indexs").Ints();
        minValue = cfg.Float("minValue");
        maxValue = cfg.Float("maxValue");
    }

    public bool CheckInIndex(int iconIndex) => indexLs.Contains(iconIndex);
}
