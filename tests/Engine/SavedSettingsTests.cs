using Engine;

namespace Tests.Engine;

public class SavedSettingsTests : IDisposable
{
    readonly string m_file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName(), "settings.txt");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(m_file)!, true);

    [Fact]
    public void Values_come_back_as_they_were_saved()
    {
        var settings = new SavedSettings(m_file);
        settings.Set("bet", 2.5f);
        settings.Set("text", "two\tparts\\n\nand a line");
        settings.Set("gone", 1);
        settings.Delete("gone");
        settings.Save(atOnce: true);

        var again = new SavedSettings(m_file);
        Assert.Equal(2.5f, again.Float("bet"));
        Assert.Equal("two\tparts\\n\nand a line", again.Text("text"));
        Assert.False(again.Has("gone"));
        Assert.Equal(-1, again.Int("text", -1));
    }

    [Fact]
    public void A_damaged_file_is_set_aside_and_its_good_lines_count()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(m_file)!);
        File.WriteAllText(m_file, "soundOpen\t0\n\0\0\0\0\nlevel\t7\nhal");

        var settings = new SavedSettings(m_file);
        settings.Save(atOnce: true);

        Assert.Equal((0, 7), (settings.Int("soundOpen", 1), settings.Int("level")));
        Assert.Contains("hal", File.ReadAllText(m_file + ".damaged"));
        Assert.Equal("level\t7\nsoundOpen\t0\n", File.ReadAllText(m_file));
    }

    [Fact]
    public void A_value_that_was_cut_off_doesnt_count_and_nothing_set_aside_is_replaced()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(m_file)!);
        foreach (string receipt in new[] { "first", "second" })
        {
            File.WriteAllText(m_file, $"level\t7\nreceipts\t{receipt}");
            var settings = new SavedSettings(m_file);
            settings.Save(atOnce: true);
            Assert.Equal((7, false), (settings.Int("level"), settings.Has("receipts")));
        }
        Assert.EndsWith("first", File.ReadAllText(m_file + ".damaged"));
        Assert.EndsWith("second", File.ReadAllText(m_file + ".damaged2"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_file_that_cant_be_opened_is_kept(bool isHeldForAMoment)
    {
        var before = new SavedSettings(m_file);
        before.Set("level", 7);
        before.Set("bet", 1);
        before.Save(atOnce: true);
        SavedSettings settings;
        using (new FileStream(m_file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            settings = new(m_file);
        if (!isHeldForAMoment)
        {
            File.Delete(m_file);
            Directory.CreateDirectory(m_file);
        }
        settings.Set("bet", 2);
        settings.Save(atOnce: true);

        settings = new(m_file);
        Assert.Equal((isHeldForAMoment ? 7 : 0, 2), (settings.Int("level"), settings.Int("bet")));
        Assert.True(Path.Exists(m_file + ".damaged"));
    }

    [Fact]
    public void A_file_that_can_neither_be_read_nor_replaced_keeps_its_values()
    {
        string inTheWay = m_file + ".new";
        Directory.CreateDirectory(inTheWay);
        File.WriteAllText(m_file, "level\t7\n");
        SavedSettings settings;
        using (new FileStream(m_file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            settings = new(m_file);
            settings.Set("bet", 2);
            settings.Save(atOnce: true);
        }
        Directory.Delete(inTheWay);
        settings.Save(atOnce: true);

        settings = new(m_file);
        Assert.Equal((7, 2), (settings.Int("level"), settings.Int("bet")));
    }

    [Fact]
    public void The_game_goes_on_while_a_save_fails_and_loses_nothing()
    {
        string folder = Path.GetDirectoryName(m_file)!;
        File.WriteAllText(folder, "in the way");
        using ManualResetEventSlim failed = new(), wentOn = new();
        bool gameWaits = false;
        Log.Received += Hold;
        using (var settings = new SavedSettings(m_file))
        {
            settings.Set("level", 7);
            settings.Save();
            failed.Wait();
            settings.Set("level", 8);
            settings.Save();
            File.Delete(folder);
            wentOn.Set();
        }
        Log.Received -= Hold;
        Assert.Equal((false, 8), (gameWaits, new SavedSettings(m_file).Int("level")));

        void Hold(string text, string trace, LogLevel level)
        {
            failed.Set();
            gameWaits |= !wentOn.Wait(TimeSpan.FromSeconds(10));
        }
    }
}
