namespace Game.Core;

/// <summary>The pay lines of the classic reel panels, by line number.</summary>
public class RuleInfoConfig : ConfigBase
{
    Dictionary<int, RuleLineInfo> m_Rule = [], m_Rule4_5 = [], m_Rule5_5 = [], m_Rule3_4_5 = [], m_Rule3_3_3 = [];

    public override void F_LoadConfig()
    {
        m_Rule = Load("Config/rule");
        m_Rule4_5 = Load("Config/rule4_5");
        m_Rule5_5 = Load("Config/rule5_5");
        m_Rule3_4_5 = Load("Config/rule3_4_5");
        m_Rule3_3_3 = Load("Config/rule3_3_3");
    }

    static Dictionary<int, RuleLineInfo> Load(string path)
    {
        var table = new ConfigHelper();
        table.F_ReadConfig(path);
        var rules = new Dictionary<int, RuleLineInfo>();
        for (int line = 0; line < table.V_InfoLineNum; line++)
        {
            int Number(int cell) => int.Parse(table.F_GetInfo(line, cell));
            string cells = table.F_GetInfo(line, 1);
            RuleLineInfo rule = table.F_GetLineHasCount(line) < 6
                ? new(Number(0), cells)
                : new(Number(0), cells, (EM_LineStyle)Number(2), Number(3), Number(4), Number(5));
            rules.Add(rule.Id, rule);
        }
        Log.Info("规则描述配置文件读取完毕,读取了：" + table.V_InfoLineNum);
        return rules;
    }

    /// <summary>The line's cells on the panel of the machine being played.</summary>
    public string F_GetRuleInfoById(int id)
    {
        Dictionary<int, RuleLineInfo> rules = Slots.V_SlotPanel switch
        {
            EM_SlotPanelType.FourToFive => m_Rule4_5,
            EM_SlotPanelType.FiveToFive => m_Rule5_5,
            EM_SlotPanelType.ThreeFourFiveFourThree => m_Rule3_4_5,
            EM_SlotPanelType.ThreeThreeThree => m_Rule3_3_3,
            _ => m_Rule,
        };
        if (rules.TryGetValue(id, out RuleLineInfo? rule))
            return rule.Info;
        Log.Warning("没有找到对应中奖规则信息，中奖规则id为：" + id);
        return "";
    }

    /// <summary>Where the line's number stands: an <see cref="EM_LineStyle"/>, the same on every panel.</summary>
    public int F_GetPivotById(int id)
    {
        if (m_Rule.TryGetValue(id, out RuleLineInfo? rule))
            return (int)rule.PivotStyle;
        Log.Warning("没有找到对应中奖规则信息，中奖规则id为：" + id);
        return (int)EM_LineStyle.center;
    }

    public Color F_GetLineColorById(int id)
    {
        if (m_Rule.TryGetValue(id, out RuleLineInfo? rule))
            return new(rule.R / 255f, rule.G / 255f, rule.B / 255f);
        Log.Warning("没有找到对应中奖线颜色值，中奖规则id为：" + id);
        return new(0, 0, 0);
    }
}
