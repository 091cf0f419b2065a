using Game.Resources;
using Tests.Rig;

namespace Tests.Resources;

/// <summary>Machines' packages on their way to the disk.</summary>
public sealed class PackageDownloadTests : IDisposable
{
    const string Path = "ms3/reef.ab";

    readonly GameRig m_game = new();
    readonly FtpServer m_ftp = new() { File = [.. Enumerable.Range(0, 300_000).Select(i => (byte)(i * 7 / 3))] };
    readonly List<string> m_told = [];

    public void Dispose()
    {
        m_ftp.Dispose();
        m_game.Dispose();
    }

    ResHelper Files => m_game.Root.m_ResHelper;

    string File => System.IO.Path.Combine(m_game.World.DataFolder, Path);

    void StartFtp()
    {
        m_game.World.Settings.Set("FtpPassWord", "secret");
        Files.m_IfFtp = true;
        Start(m_ftp.Url);
    }

    void Start(string url) => Files.F_StartDownLoadResPack(url, Path, "Reef", (result, _) => m_told.Add(result));

    /// <summary>Work in the background takes real time, in which the game's clock mustn't run away.</summary>
    void Until(Func<bool> condition)
    {
        for (int i = 0; i < 2000 && !condition(); i++)
        {
            Thread.Sleep(5);
            m_game.World.Step();
        }
        Assert.True(condition());
    }

    [Fact]
    public void FTP_goes_on_where_a_broken_transfer_ended()
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllBytes(File + ".tmp", m_ftp.File[..100_000]);

        StartFtp();
        Until(() => m_told.Count > 0);

        Assert.Equal(["1"], m_told);
        Assert.Equal([100_000], m_ftp.Offsets);
        Assert.Contains("reelnox:secret", m_ftp.Logins);
        Assert.Equal(m_ftp.File, System.IO.File.ReadAllBytes(File));
        Assert.False(System.IO.File.Exists(File + ".tmp"));
    }

    [Fact]
    public void A_stopped_transfer_is_told_once_and_goes_on_later()
    {
        m_ftp.SilentAfter = 50_000;
        StartFtp();
        Until(() => Files.V_FinshFileSize == 50_000);
        Files.StopDownLoad();
        Files.StopDownLoad();

        Assert.Equal(["0"], m_told);
        Assert.Equal("Reef", m_game.DB.m_LvDB.m_NextOpenMission[0]);

        m_ftp.SilentAfter = int.MaxValue;
        StartFtp();
        Until(() => m_told.Count == 2);

        Assert.Equal(["0", "1"], m_told);
        Assert.Equal([0, 50_000], m_ftp.Offsets);
        Assert.Equal(m_ftp.File, System.IO.File.ReadAllBytes(File));
    }

    [Fact]
    public void A_silent_transfer_is_given_up_after_a_minute()
    {
        m_ftp.SilentAfter = 50_000;
        StartFtp();
        Until(() => Files.V_FinshFileSize == 50_000);
        m_game.Player.Wait(59.9f);
        Assert.Empty(m_told);
        m_game.Player.Wait(0.3f);
        Assert.Equal(["0"], m_told);

        m_ftp.SilentAfter = int.MaxValue;
        StartFtp();
        Until(() => m_told.Count == 2);     // the first one has let go of its file, which Windows wouldn't delete before
    }

    [Fact]
    public void A_file_of_the_wrong_length_is_no_package()
    {
        m_ftp.Size = m_ftp.File.Length + 1;
        StartFtp();
        Until(() => m_told.Count > 0);

        Assert.Equal(["0"], m_told);
        Assert.False(System.IO.File.Exists(File));
    }

    [Fact]
    public void An_older_download_cannot_speak_for_the_new_one()
    {
        var answers = new LateAnswers();
        Start("http://localhost/old.ab");
        Files.V_IsDownFile = false;     // as the loading scene does
        Start("http://localhost/new.ab");

        answers.Give("old.ab", [1, 2, 3]);
        m_game.Player.Wait(1);
        Assert.Empty(m_told);

        answers.Give("new.ab", [4, 5, 6]);
        Until(() => m_told.Count > 0);
        Assert.Equal(["1"], m_told);
        Assert.Equal([4, 5, 6], System.IO.File.ReadAllBytes(File));
    }

    [Fact]
    public void On_a_slow_disk_the_game_goes_on_and_only_the_last_download_speaks()
    {
        using var disk = new ManualResetEventSlim();
        m_game.World.WorksAside = true;
        m_game.World.Aside(disk.Wait);
        var answers = new LateAnswers();
        foreach (string name in new[] { "old.ab", "new.ab" })
        {
            Files.V_IsDownFile = false;
            Start($"http://localhost/{name}");
            answers.Give(name, [(byte)name[0]]);
            m_game.Player.Wait(1);
        }
        Assert.Empty(m_told);
        Assert.False(System.IO.File.Exists(File));

        disk.Set();
        Until(() => m_told.Count > 0);
        m_game.World.FinishAside();
        Assert.Equal(["1"], m_told);
        Assert.Equal([(byte)'n'], System.IO.File.ReadAllBytes(File));
    }

    [Fact]
    public void Only_a_download_that_stands_still_is_given_up()
    {
        _ = new LateAnswers();
        Start("http://localhost/never.ab");
        m_game.Player.Wait(59);
        Assert.Empty(m_told);
        m_game.Player.Wait(2);
        Assert.Equal(["0"], m_told);
    }

    [Fact]
    public void A_download_that_fails_in_an_unforeseen_way_is_told_too()
    {
        m_game.Reply("reef.ab", _ => throw new UnauthorizedAccessException("the server's file can't be read"));
        Start("http://localhost/files/ms3/reef.ab");
        m_game.Player.Wait(1);
        Assert.Equal(["0"], m_told);
    }

    [Fact]
    public void A_full_disk_fails_the_download_and_leaves_no_half_file()
    {
        if (!OperatingSystem.IsLinux())
            return;
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(File)!);
        System.IO.File.CreateSymbolicLink(File + ".new", "/dev/full");

        Start("http://localhost/files/ms3/pearlpalace.ab");
        m_game.Player.Wait(1);

        Assert.Equal(["0"], m_told);
        Assert.Empty(Directory.GetFiles(System.IO.Path.GetDirectoryName(File)!));
        Assert.Contains("No space left", Assert.Single(m_game.Errors));
        m_game.Forgive("can't be written");
    }

    [Fact]
    public void A_package_of_an_older_version_is_fetched_anew()
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllBytes(File, new byte[10]);

        Assert.Equal([true, true, false], new long[] { 0, 10, 11 }.Select(size => Files.HasPackage(new() { name = "Reef", FileSize = size })));
    }
}
