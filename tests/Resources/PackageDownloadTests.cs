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
    public void FtpGoesOnWhereABrokenTransferEnded()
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
    public void AStoppedTransferIsToldOnceAndGoesOnLater()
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
    public void ASilentTransferIsGivenUpAfterAMinute()
    {
        m_ftp.SilentAfter = 50_000;
        StartFtp();
        Until(() => Files.V_FinshFileSize == 50_000);
        m_game.Player.Wait(59.9f);
        Assert.Empty(m_told);
        m_game.Player.Wait(0.3f);
        Assert.Equal(["0"], m_told);
    }

    [Fact]
    public void AFileOfTheWrongLengthIsNoPackage()
    {
        m_ftp.Size = m_ftp.File.Length + 1;
        StartFtp();
        Until(() => m_told.Count > 0);

        Assert.Equal(["0"], m_told);
        Assert.False(System.IO.File.Exists(File));
    }

    [Fact]
    public void AnOlderDownloadCannotSpeakForTheNewOne()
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
    public void OnlyADownloadThatStandsStillIsGivenUp()
    {
        _ = new LateAnswers();
        Start("http://localhost/never.ab");
        m_game.Player.Wait(59);
        Assert.Empty(m_told);
        m_game.Player.Wait(2);
        Assert.Equal(["0"], m_told);
    }

    [Fact]
    public void AFullDiskFailsTheDownloadAndLeavesNoHalfFile()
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
