using Engine;
using Engine.Widgets;
using Game.Core;
using Game.Data.Machines;
using Tests.Rig;

namespace Tests.Resources;

public sealed class EnterMachineTests : IDisposable
{
    readonly GameRig m_game = new();

    string PackFile => Path.Combine(m_game.World.DataFolder, "ms3/pearlpalace.ab");

    public void Dispose() => m_game.Dispose();

    void Enter(string address = "http://localhost/files/ms3/pearlpalace.ab")
    {
        DBManager data = m_game.DB;
        data.m_slotsDB.m_NowMission = new MissionDB.MissionInfo { name = "PearlPalace", DownUrl = address, OpenRule = 25, icon = "1,2,3" };
        (data.PackName, data.PackPath) = ("PearlPalace", "ms3/PearlPalace.ab");
        data.F_ChangeScence("Loading");
        m_game.Player.Until(() => m_game.World.SceneName == "Loading" && !data.V_IfChangeing, () => "the loading scene doesn't come");
    }

    void Reach(string scene) => m_game.Player.Until(() => m_game.World.SceneName == scene, () => $"{scene} doesn't come", 30);

    /// <summary>The lobby that a failure leads back to isn't part of this.</summary>
    void ReachLobby()
    {
        Reach("Scence");
        m_game.World.Step();
        m_game.Forgive("can't be opened");
    }

    [Fact]
    public void A_package_is_fetched_once_and_opened()
    {
        Enter();
        Reach("Game");
        m_game.Player.Wait(0.1f);

        Assert.NotNull(m_game.Root.m_ResHelper.Package?.Texture("slots"));
        Assert.Contains("LOBBY", m_game.Player.Texts);

        DateTime fetched = File.GetLastWriteTime(PackFile);
        Enter("http://localhost/files/none");
        Reach("Game");
        Assert.Equal(fetched, File.GetLastWriteTime(PackFile));
    }

    /// <summary>Behind the bar, from the first per cent to the last.</summary>
    [Fact]
    public void The_machines_picture_stays_until_its_scene()
    {
        Enter();
        Sprite poster = m_game.World.Find("Poster")!.Get<Sprite>()!;
        m_game.Player.Until(() => poster.SpriteName == "PearlPalace_7", () => "the poster doesn't show");
        while (m_game.World.SceneName == "Loading")
        {
            Assert.True(poster.Atlas.Exists());
            m_game.World.Step();
        }
        Reach("Game");
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("flipped")]
    public void A_damaged_package_is_fetched_again_in_the_same_visit(string how)
    {
        byte[] bytes = File.ReadAllBytes(Path.Combine(GameRig.Packages, "ms3/pearlpalace.ab"));
        bytes[bytes.Length / 2] ^= 1;
        Directory.CreateDirectory(Path.GetDirectoryName(PackFile)!);
        File.WriteAllBytes(PackFile, how == "cut" ? bytes[..50000] : bytes);

        Enter();
        Reach("Game");
        m_game.Forgive("can't be opened");
    }

    [Fact]
    public void When_the_servers_own_package_is_damaged_the_player_hears_of_it()
    {
        m_game.Reply("pearlpalace.ab", "no package");
        Enter();
        m_game.Player.Until("DOWNLOAD");
        m_game.Player.Press("OK");
        ReachLobby();
    }

    /// <summary>On Windows another program may hold it. Here it is a file that even root can't delete.</summary>
    [Fact]
    public void A_package_that_can_neither_be_opened_nor_deleted_leads_back_to_the_lobby()
    {
        if (!OperatingSystem.IsLinux())
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(PackFile)!);
        File.WriteAllText(PackFile, "is there");
        Directory.CreateSymbolicLink(Path.Combine(m_game.World.DataFolder, "held"), "/proc/self");
        Enter();
        m_game.DB.PackPath = "held/status";
        m_game.Player.Until("*try again*");
        m_game.Player.Press("OK");
        ReachLobby();
    }

    [Fact]
    public void A_failed_download_is_told_and_leads_back_to_the_lobby()
    {
        Enter("http://localhost/files/ms3/nosuchmachine.ab");
        m_game.Player.Until("DOWNLOAD");
        m_game.Player.Press("OK");
        ReachLobby();

        Assert.Equal(-1, m_game.DB.m_MissionDB.V_WantEnterMission);
    }

    [Fact]
    public void A_download_that_was_broken_off_goes_on_in_the_next_machine()
    {
        m_game.Enter("DragonTemple");
        m_game.HoldBack("pearlpalace.ab");
        Enter();
        m_game.Player.Press("Back");
        Reach("Scence");
        m_game.LetGo("pearlpalace.ab");
        Assert.False(File.Exists(PackFile));

        m_game.Enter("DragonTemple");
        m_game.Player.Until(() => m_game.DB.m_LvDB.V_NextOpenMission.Count == 0, () => "the package doesn't come");
        Assert.True(File.Exists(PackFile));
    }

    [Fact]
    public void Names_never_lead_out_of_the_games_folder()
    {
        string outside = Path.Combine(m_game.World.DataFolder, "..", $"outside-{Guid.NewGuid():N}.ab");

        m_game.Root.m_ResHelper.F_DownLoadFile("http://localhost/files/ms3/pearlpalace.ab", outside, null);
        m_game.Player.Wait(1);

        Assert.False(File.Exists(outside));
        Assert.Single(m_game.Errors);
        m_game.Forgive("lies outside");
    }
}
