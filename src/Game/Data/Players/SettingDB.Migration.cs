using System.Globalization;

namespace Game.Data.Players;

/// <summary>Older versions kept the settings in small files; what they hold moves into the stored settings once.</summary>
public partial class SettingDB
{
    /// <summary>Where each column of the old profile goes; a column without a key is dropped.</summary>
    static readonly (int Column, string Key, bool IsNumber)[] s_profileColumns =
    [
        (0, "IsFBLogin_1", true),
        (1, "soundOpen", true),
        (2, "effectOpen", true),
        (3, "UsedUserId_1", false),
        (5, "FBNick_1", false),
        (6, "FBUserId_1", false),
        (9, "IfNoviceTips", true),
        (11, "m_NewsTime", false),
        (12, "RaceNotice", true),
        (13, "InfoNotice", true),
        (14, "WildTips", true),
        (15, "DoubleTips", true),
        (17, "m_AppNum", true),
        (18, "m_AppNumType", false),
        (19, "m_AppIfNotEnough", true),
        (20, "m_NoAlertCoins", false),
        (21, "m_Rebate", false),
        (22, "m_ScenceRebate", false),
        (23, "m_AppFileNum", true),
        (24, "RateBonus", false),
        (25, "m_GoogleNum", false),
        (26, "GoogleFileNum", false),
    ];

    public string m_savePath = "", m_BetPath = "";

    public void LoadMissionInfo()
    {
        MoveIn(m_savePath, MoveProfile);
        SettingApply();
    }

    /// <summary>Of the bets per machine only the last one still counts.</summary>
    public void LoadUseBetInfo() => MoveIn(m_BetPath, MoveBets);

    /// <summary>Packages of machines that an older version downloaded.</summary>
    public void DeledOldMission() => Files.F_DelPathAllFile("ms2");

    /// <summary>Hands every line of an old file on and deletes the file. A bad line ends it: what was read stays, the start goes on.</summary>
    static void MoveIn(string path, Action<string> move)
    {
        if (!File.Exists(path))
            return;
        try
        {
            var file = new ConfigHelper();
            file.F_ReadSavFile(path);
            for (int line = 0; line < file.V_SavLineNum; line++)
                if (file.F_GetSavFileByLine(line) is { Length: > 0 } text)
                    move(text);
        }
        catch (Exception error) when (error is FormatException or OverflowException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The rest of {path} can't be read", error);
        }
        Stored.Save(atOnce: true);
        try
        {
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be deleted", error);
        }
    }

    static void MoveProfile(string line)
    {
        List<string> columns = BringUpToDate([.. line.Split(',')]);
        foreach ((int column, string key, bool isNumber) in s_profileColumns)
        {
            if (column >= columns.Count || column >= 17 && columns[column] == "")
                continue;
            if (isNumber)
                Stored.Set(key, int.Parse(columns[column], CultureInfo.InvariantCulture));
            else
                Stored.Set(key, columns[column]);
        }
    }

    /// <summary>Two older layouts had other columns.</summary>
    static List<string> BringUpToDate(List<string> columns)
    {
        if (columns.Count < 7)
            throw new FormatException($"only {columns.Count} columns");
        if (columns.Count < 23)
            columns.InsertRange(7, ["0", "1", "0", "1", "0_0_0_0_0_0"]);
        else if (columns.Count > 27)
        {
            string rateBonus = columns[24];
            columns.RemoveAt(11);
            columns.Insert(21, rateBonus);
            columns.RemoveAt(25);
        }
        return columns;
    }

    /// <summary>Machine and bet by ",", joined by "|".</summary>
    void MoveBets(string line)
    {
        foreach (string item in line.Split('|'))
        {
            string[] parts = item.Split(',');
            if (parts.Length < 2)
                throw new FormatException($"\"{item}\" has no bet");
            int.Parse(parts[0], CultureInfo.InvariantCulture);
            Stored.Set(LastBet, float.Parse(parts[1], CultureInfo.InvariantCulture));
        }
    }
}
