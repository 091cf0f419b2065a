namespace Game.Core;

/// <summary>The texts and build settings of the game by number.</summary>
public class StringInfoConfig : ConfigBase
{
    readonly Dictionary<int, string> m_StrInfo = [];

    public override void F_LoadConfig()
    {
        var table = new ConfigHelper();
        table.F_ReadConfig("Config/str");
        for (int line = 0; line < table.V_InfoLineNum; line++)
            if (table.F_GetLineHasCount(line) > 1)
                m_StrInfo.TryAdd(int.Parse(table.F_GetInfo(line, 0)),
                    table.F_GetInfo(line, 1).Replace("\\n", "\n"));
    }

    public string F_GetStrById(int id) => m_StrInfo.GetValueOrDefault(id, "str is not find");
}
