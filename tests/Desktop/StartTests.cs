using Desktop;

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
