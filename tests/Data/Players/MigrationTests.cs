using Engine;
using Game.Data.Players;
using Tests.Rig;

namespace Tests.Data.Players;

public sealed class MigrationTests : IDisposable
{
    readonly GameRig m_rig = new();

    SettingDB Settings => m_rig.DB.m_SettingDB;
    SavedSettings Stored => m_rig.World.Settings;

    public void Dispose() => m_rig.Dispose();

    string Write(string name, string text)
    {
        string path = Path.Combine(m_rig.World.DataFolder, name);
        File.WriteAllText(path, text);
        return path;
    }

    static string Columns(int count) => string.Join(',', Enumerable.Range(0, count));

    /// <summary>Of each layout, the columns as read that end up in keys of all three parts.</summary>
    [Theory]
    [InlineData(12, "2", "7", "")]
    [InlineData(25, "2", "12", "21")]
    [InlineData(30, "2", "13", "24")]
    public void A_profile_of_each_layout_moves_into_the_settings(int count, string effects, string raceNotice, string rebate)
    {
        string path = Write("le.ach", Columns(count));

        Settings.F_InitData();

        Assert.Equal((effects, raceNotice, rebate), (Stored.Text("effectOpen"), Stored.Text("RaceNotice"), Stored.Text("m_Rebate")));
        Assert.False(File.Exists(path));
    }

    [Theory]
    [InlineData("le.ach", "1,0,nonsense,7,8,9,10,11")]
    [InlineData("le.ach", "1,2")]
    [InlineData("Be.ach", "12,0.5|40")]
    public void A_broken_file_never_keeps_the_game_from_starting(string name, string text)
    {
        string path = Write(name, text);

        Settings.F_InitData();

        m_rig.Forgive($"The rest of {path} can't be read");

        Assert.False(File.Exists(path));
        Assert.True(File.Exists(Path.Combine(m_rig.World.DataFolder, "Pe.ach")));
    }

    [Fact]
    public void The_music_is_off_right_after_a_start_with_an_old_file_that_says_so()
    {
        Write("le.ach", "0,0,1,7,8,9,10,11");
        Settings.F_InitData();
        Assert.Equal((0, 1), (m_rig.Root.m_SoundMgr.V_BGSoundVolume, m_rig.Root.m_SoundMgr.V_EffSoundVolume));
    }

    [Fact]
    public void The_last_old_bet_is_remembered()
    {
        Write("Be.ach", "12,0.5|40,2");
        Settings.F_InitData();
        Assert.Equal(2, Settings.F_GetMissionUseBet());
    }
}
