using System.Text.Json;
using Desktop;
using Engine;
using Game.Net.StandIns;
using Server;

namespace Tests.Desktop;

/// <summary>What several games and users of one computer share, and what they don't.</summary>
public sealed class StartTests : IDisposable
{
    readonly string m_folder = Directory.CreateTempSubdirectory("start-").FullName;

    public void Dispose() => Directory.Delete(m_folder, recursive: true);

    DataFolder Open(params string[] words) => new(Options.Read([.. words, "--data", m_folder]));

    [Fact]
    public void A_server_and_a_game_that_plays_on_it_share_a_folder()
    {
        using DataFolder server = Open("--serve", "8080");
        using (DataFolder guest = Open("--server", "http://localhost:8080"))
            Assert.Contains("The game is already running", Assert.Throws<IOException>(() => Open("--server", "http://localhost:8080")).Message);

        Assert.Contains("A game or server is already running", Assert.Throws<IOException>(() => Open()).Message);
        using DataFolder again = Open("--server", "http://localhost:8080");     // who was refused holds nothing
    }

    /// <summary>
    /// Folders are copied from one computer to another in parts. Each player is a letter, which is his device, with what he has played; who came
    /// first stands first.
    /// </summary>
    [Theory]
    [InlineData("b5 c3", "a", "b")]         // only the server's part was copied
    [InlineData("c9 b5", "ab", "b")]        // only what was newer: the settings know who it is
    [InlineData("a1 b5", "a", "a")]
    [InlineData("b5 a0", "a", "b")]         // an older version has made him a beginner here
    [InlineData("a0 b5", "a", "a")]         // a friend has played on this server
    [InlineData("b0", "ab", "b")]           // only the game's part was copied
    [InlineData("c3 b5", "", "b")]
    [InlineData("", "a", "a")]
    public void The_game_goes_on_with_the_device_whose_progress_is_there(string played, string noted, string expected)
    {
        static string Id(char letter) => new(letter, 32);
        var players = played.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select((player, number) => (Id: $"{100001 + number}", Account: new
        {
            Devices = new[] { $"900_{Id(player[0])}" },
            Experience = player[1] - '0',
        })).ToDictionary(player => player.Id, player => new { player.Account });
        string state = JsonSerializer.Serialize(new { house = new { }, players });
        using DataFolder data = Open();
        Directory.CreateDirectory(data.Server);
        string file = Path.Combine(data.Server, "server.json");
        foreach ((string now, string before) in new[] { (state, ""), (state[..^9], state) })       // whole; damaged, but the one before isn't
        {
            File.WriteAllText(file, now);
            File.WriteAllText(file + ".before", before);
            using var server = new GameServer(new() { Folder = data.Server, Log = _ => { } });
            Assert.Equal(Id(expected[0]), data.FindDevice([.. noted.Select(Id)], Task.FromResult(server)));
        }
    }

    [Fact]
    public void The_device_that_gives_way_is_kept()
    {
        var world = new World { DataFolder = m_folder };
        string mine = "", file = Path.Combine(m_folder, "device");
        Device.Recall(world, _ => null);
        Device.Recall(world, noted => (mine = noted.Single()).Replace(mine[0], mine[0] == 'a' ? 'b' : 'a'));
        Assert.Equal((mine, Device.Id), (File.ReadAllText(file + ".before"), File.ReadAllText(file)));
        Assert.NotEqual(mine, Device.Id);
    }

    [Fact]
    public void A_key_that_was_named_is_for_all_and_stays()
    {
        string file = Path.Combine(m_folder, "key");

        byte[] key = ServiceKey.Load(file);

        Assert.Equal(key, ServiceKey.Load(file));
        Assert.Equal([file], Directory.GetFiles(m_folder));
        if (!OperatingSystem.IsWindows())
            Assert.True(File.GetUnixFileMode(file).HasFlag(UnixFileMode.GroupRead | UnixFileMode.OtherRead));

        File.WriteAllText(file, "broken");
        Assert.Contains(file, Assert.Throws<IOException>(() => ServiceKey.Load(file)).Message);
        Assert.Equal("broken", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("--size", "99999x99999")]
    [InlineData("--edition", "abc")]
    [InlineData("--scene", "Foo")]
    [InlineData("--scene", "Game")]
    [InlineData("--script", "no such file")]
    [InlineData("--data", "")]
    public void A_wrong_value_is_named_before_the_game_begins(params string[] words) =>
        Assert.Contains(words.Last(word => word != ""), Assert.Throws<FormatException>(() => Options.Read(words)).Message);
}
