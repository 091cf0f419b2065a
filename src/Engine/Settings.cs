using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Values that outlive the program, by key. The file is replaced as a whole; what can't be read of a damaged one is set aside.</summary>
public sealed class Settings
{
    readonly Dictionary<string, string> m_values = [];
    readonly string? m_path;
    bool m_changed;

    /// <param name="path">Null keeps the values in memory only.</param>
    public Settings(string? path = null)
    {
        m_path = path;
        if (path != null && File.Exists(path))
            Load(path);
    }

    public bool Has(string key) => m_values.ContainsKey(key);

    public string Text(string key, string otherwise = "") => m_values.GetValueOrDefault(key, otherwise);

    public int Int(string key, int otherwise = 0) =>
        int.TryParse(Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public float Float(string key, float otherwise = 0) =>
        float.TryParse(Text(key), NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public void Set(string key, string value)
    {
        if (m_values.TryGetValue(key, out string? old) && old == value)
            return;
        m_values[key] = value;
        m_changed = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Delete(string key) => m_changed |= m_values.Remove(key);

    public void DeleteAll()
    {
        m_changed |= m_values.Count > 0;
        m_values.Clear();
    }

    /// <summary>On the disk when this returns. The program also saves when it ends.</summary>
    public void Save()
    {
        if (!m_changed || m_path is null)
            return;
        var text = new StringBuilder();
        foreach ((string key, string value) in m_values.OrderBy(entry => entry.Key, StringComparer.Ordinal))
            text.Append(Escape(key)).Append('=').Append(Escape(value)).Append('\n');
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(m_path))!);
            string fresh = m_path + ".new";
            using (FileStream file = File.Create(fresh))
            {
                file.Write(Encoding.UTF8.GetBytes(text.ToString()));
                file.Flush(flushToDisk: true);
            }
            File.Move(fresh, m_path, overwrite: true);
            m_changed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings can't be saved to {m_path}", error);
        }
    }

    void Load(string path)
    {
        int broken = 0;
        foreach (string line in File.ReadAllText(path).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            int sign = Find(line, '=');
            if (sign > 0 && !line.Contains('\0'))
                m_values[Plain(line[..sign])] = Plain(line[(sign + 1)..]);
            else
                broken++;
        }
        if (broken == 0)
            return;
        File.Copy(path, path + ".broken", overwrite: true);
        Log.Error($"{broken} lines of {path} can't be read; the file is kept as {path}.broken, the other {m_values.Count} values stay in use");
        m_changed = true;
    }

    static int Find(string line, char sign)
    {
        for (int i = 0; i < line.Length; i++)
            if (line[i] == '\\')
                i++;
            else if (line[i] == sign)
                return i;
        return -1;
    }

    static string Escape(string text) =>
        text.Replace("\\", "\\\\").Replace("\n", "\\n").Replace("\r", "\\r").Replace("=", "\\=");

    static string Plain(string text)
    {
        if (!text.Contains('\\'))
            return text;
        var plain = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
            plain.Append(text[i] != '\\' || i + 1 == text.Length ? text[i] : text[++i] switch { 'n' => '\n', 'r' => '\r', char other => other });
        return plain.ToString();
    }
}
