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
        var seen = new HashSet<int>();
        for (int line = 0; line < table.V_InfoLineNum; line++)
            if (table.F_GetLineHasCount(line) > id && (!own || table.F_GetInfo(line, 0) == Edition))
            {
                int number = int.Parse(table.F_GetInfo(line, id));
                m_StrInfo.TryAdd(number, table.F_GetInfo(line, id + 1).Replace("\\n", "\n"));
                if (!seen.Add(number))
                    Log.Error($"{path}.txt({line + 1}): error: text {number} is there already");
            }
    }

    public string F_GetStrById(int id)
    {
        if (m_StrInfo.TryGetValue(id, out string? text))
            return text;
        World.Miss($"text {id}");
        return "str is not find";
    }
}
