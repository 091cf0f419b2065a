namespace Game.Core;

/// <summary>The texts and build settings of the game by number.</summary>
public class StringInfoConfig : ConfigBase
{
    const int EditionId = 50000;

    readonly Dictionary<int, string> m_StrInfo = [];

    /// <summary>The edition to play, by number; null is the table's own.</summary>
    public static string? Edition { get; set; }

    /// <summary>The first text of a number counts, so what an edition has of its own comes first.</summary>
    public override void F_LoadConfig()
    {
        if (Edition != null)
        {
            m_StrInfo[EditionId] = Edition;
            Load("Config/editions", own: true);
        }
        Load("Config/str", own: false);
    }

    /// <param name="own">Rows begin with an edition's number.</param>
    void Load(string path, bool own)
    {
        var table = new ConfigHelper();
        table.F_ReadConfig(path);
        int id = own ? 1 : 0;
        for (int line = 0; line < table.V_InfoLineNum; line++)
            if (table.F_GetLineHasCount(line) > id && (!own || table.F_GetInfo(line, 0) == Edition))
                m_StrInfo.TryAdd(int.Parse(table.F_GetInfo(line, id)), table.F_GetInfo(line, id + 1).Replace("\\n", "\n"));
    }

    public string F_GetStrById(int id) => m_StrInfo.GetValueOrDefault(id, "str is not find");
}
