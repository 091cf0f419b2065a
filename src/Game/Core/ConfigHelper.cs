namespace Game.Core;

/// <summary>Reads the built-in tables, tab-separated rows, and the small local text files of older versions.</summary>
public class ConfigHelper
{
    readonly List<string[]> m_configInfo = [];
    readonly List<string> m_savInfo = [];

    public int V_InfoLineNum => m_configInfo.Count;

    public int V_SavLineNum => m_savInfo.Count;

    /// <summary>The text of a built-in resource, else of a file; empty when there is neither.</summary>
    public string F_LoadResFile(string pathAndName)
    {
        if (pathAndName == "")
        {
            Log.Warning("读取文件路径为空");
            return "";
        }
        if (Assets.Text(pathAndName) is { } text)
            return text;
        Log.Info("res目录没有找到资源，资源名称为：" + pathAndName);
        if (File.Exists(pathAndName))
            return File.ReadAllText(pathAndName);
        Log.Warning("文件不存在，路径为：" + pathAndName);
        return "";
    }

    public void F_ReadConfig(string pathAndName)
    {
        if (pathAndName == "")
            return;
        string text = F_LoadResFile(pathAndName);
        if (text == "")
        {
            Log.Warning("当前配置文件读取内容为空");
            return;
        }
        F_ParseConfig(text);
    }

    /// <summary>Rows end with a line break: what follows the last one is not a row. Empty cells close up.</summary>
    public void F_ParseConfig(string text)
    {
        string[] lines = text.Replace("\r\n", "\n").Split('\n');
        foreach (string line in lines.AsSpan(0, lines.Length - 1))
            m_configInfo.Add(line.Split('\t', StringSplitOptions.RemoveEmptyEntries));
    }

    public string F_GetInfo(int line, int row)
    {
        if (line >= 0 && line < m_configInfo.Count && row >= 0 && row < m_configInfo[line].Length)
            return m_configInfo[line][row].Trim();
        Log.Warning($"获取配置表对应信息不存在({line},{row})当前配置表保存的信息数为：{m_configInfo.Count}");
        return "";
    }

    public int F_GetLineHasCount(int line)
    {
        if (line >= 0 && line < m_configInfo.Count)
            return m_configInfo[line].Length;
        Log.Warning("获取配置表对应行信息不存在，行数为：" + line);
        return 0;
    }

    public bool F_ReadSavFile(string pathAndName)
    {
        if (!File.Exists(pathAndName))
        {
            Log.Info("未找到存储文件：" + pathAndName);
            return false;
        }
        m_savInfo.AddRange(File.ReadAllLines(pathAndName));
        return true;
    }

    public string F_GetSavFileByLine(int lineNum)
    {
        if (lineNum >= 0 && lineNum < m_savInfo.Count)
            return m_savInfo[lineNum];
        Log.Warning("希望获取行数大于存储文件行数，希望行数为：" + lineNum);
        return "";
    }

    /// <summary>Writes a line. A failure is only logged.</summary>
    public void F_SaveFileInfo(string pathAndName, string info, bool isAppend)
    {
        if (pathAndName == "")
        {
            Log.Warning("需要保存的文件路径为空！");
            return;
        }
        try
        {
            if (isAppend)
                File.AppendAllText(pathAndName, info + "\n");
            else
                SafeFile.Replace(pathAndName, info + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(pathAndName, error);
        }
    }
}
