using Engine;

namespace Tests.Engine;

public class SettingsTests
{
    readonly string m_path = Path.Combine(Directory.CreateTempSubdirectory("settings").FullName, "settings");

    [Fact]
    public void ValuesReadBackAsTheyWereWritten()
    {
        var settings = new Settings(m_path);
        settings.Set("a=b\\", "two\nlines = \\one\\");
        settings.Set("half", 0.5f);
        settings.Save();

        var again = new Settings(m_path);
        Assert.Equal("two\nlines = \\one\\", again.Text("a=b\\"));
        Assert.Equal(0.5f, again.Float("half"));
        Assert.False(again.Has("other"));
    }

    [Fact]
    public void ADamagedFileIsSetAsideAndItsReadableValuesStay()
    {
        File.WriteAllText(m_path, "coins=5\nhalf a li");

        Assert.Equal(5, new Settings(m_path).Int("coins"));
        Assert.True(File.Exists(m_path + ".broken"));
    }
}
