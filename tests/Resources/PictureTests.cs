using Engine;
using Engine.Content;
using Engine.Widgets;
using Game.Commerce;
using Game.Resources;
using Tests.Content;
using Tests.Rig;

namespace Tests.Resources;

/// <summary>Pictures that come one after the other, are kept, shown through shared atlases and cleared up.</summary>
public sealed class PictureTests : IDisposable
{
    readonly GameRig m_game = new();
    readonly byte[] m_png = Assets.Texture("Logo")!.Encoded;

    public void Dispose() => m_game.Dispose();

    ResHelper Files => m_game.Root.m_ResHelper;
    AtlasManager Atlases => m_game.Root.m_AtlasMgr;

    string Store(string path, byte[] bytes)
    {
        Files.F_SaveAB(path, bytes);
        return Path.Combine(m_game.World.DataFolder, path);
    }

    [Fact]
    public void The_queue_fetches_one_by_one_and_forgets_all_behind_a_slow_file()
    {
        var answers = new LateAnswers();
        List<string> told = [];
        foreach (string name in new[] { "a", "b", "c" })
            Files.F_DownLoadFile($"http://localhost/{name}.png", $"quest/{name}", (path, _) => told.Add(path));

        m_game.Player.Wait(0.5f);
        Assert.Equal(["a.png"], answers.Asked);
        answers.Give("a.png", m_png);
        m_game.Player.Until(() => answers.Asked.Contains("b.png"), () => "the next doesn't come");
        m_game.Player.Wait(11);
        Assert.Equal(["quest/a"], told);

        answers.Give("b.png", m_png);
        m_game.Player.Until(() => told.Count == 2, () => "the late one is forgotten");
        m_game.Player.Wait(1);
        Assert.Equal(["quest/a", "quest/b"], told);
        Assert.Equal(["a.png", "b.png"], answers.Asked);
        Assert.Equal(1280 * 0.75, Files.F_LoadImgFromResFile("quest/b")!.Width);
    }

    [Fact]
    public void The_queue_has_patience_with_the_disk()
    {
        using var disk = new ManualResetEventSlim();
        m_game.World.WorksAside = true;
        m_game.World.Aside(disk.Wait);
        var answers = new LateAnswers();
        foreach (string name in new[] { "a", "b" })
            Files.F_DownLoadFile($"http://localhost/{name}.png", $"quest/{name}", null);
        m_game.Player.Wait(0.5f);
        answers.Give("a.png", m_png);
        m_game.Player.Wait(11);
        disk.Set();
        m_game.World.FinishAside();
        m_game.Player.Until(() => answers.Asked.Contains("b.png"), () => "the disk was slow, and the second picture is forgotten");
    }

    [Theory]
    [InlineData("http://localhost/a.jpg")]
    [InlineData("http://localhost/a.PNG")]
    [InlineData("nowhere")]
    public void Other_files_are_refused(string url)
    {
        bool told = false;
        Files.F_DownLoadFile(url, "quest/a", (_, _) => told = true);
        m_game.Player.Wait(1);
        Assert.False(told);
        Assert.DoesNotContain(m_game.Requests, sent => sent.Action.StartsWith("a."));
    }

    [Fact]
    public void The_name_at_its_address_tells_a_picture_from_a_package_of_one()
    {
        Store("icon/x", PackageOf.Bytes(("texture/gold.png", m_png)));
        Assert.Null(Files.F_LoadImgFromResFile("icon/x"));

        Files.AddDownLoadFileMap("icon/x", "gold.ab");
        Texture picture = Files.F_LoadImgFromResFile("icon/x")!;
        Assert.Equal("gold", picture.Name);
        Assert.Equal(m_png, picture.Encoded);
    }

    [Fact]
    public void Pictures_age_by_the_day()
    {
        string old = Store("active/old", m_png);
        DateTime stored = File.GetCreationTimeUtc(old);

        m_game.World.WallClock = () => stored.AddDays(9.5);
        Files.F_DeleteOldFile("active", 10);
        Assert.True(File.Exists(old));

        m_game.World.WallClock = () => stored.AddDays(10.5);
        Files.F_DeleteOldFile("active", 10);
        Assert.False(File.Exists(old));
    }

    /// <summary>So a power cut leaves what has just been written.</summary>
    [Fact]
    public void An_empty_file_is_fetched_again()
    {
        var picture = new ServerPicture("quest/", "http://localhost/spins.png");
        Store(picture.Name, []);
        var answers = new LateAnswers();
        ServerPicture.Fetch(m_game.Root, [picture], () => { });
        m_game.Player.Until(() => answers.Asked.Any(), () => "nobody asks for it");
    }

    [Fact]
    public void A_picture_that_is_fetched_again_is_new_again()
    {
        var picture = new ServerPicture("quest/", "http://localhost/spins.png");
        m_game.World.WallClock = () => DateTime.UtcNow;
        File.SetCreationTimeUtc(Store(picture.Name, m_png), DateTime.UtcNow.AddDays(-11));
        bool isThere = false;
        ServerPicture.Fetch(m_game.Root, [picture], () => isThere = true);
        Files.F_DeleteOldFile("quest", 10);
        Assert.True(isThere && picture.IsStored);
    }

    Sprite Show(string key, Texture? picture = null)
    {
        var sprite = new Sprite();
        m_game.World.Find("Camera")!.Add(sprite);
        Atlases.F_ChangeImageAtlasFromResPack(sprite, key, picture, "AllPngWH");
        return sprite;
    }

    [Fact]
    public void An_atlas_goes_with_the_last_of_its_users()
    {
        Texture logo = Assets.Texture("Logo")!;
        Assert.Null(Show("a").Atlas);                   // nothing to show, nothing to count

        Sprite one = Show("a", logo), two = Show("a");
        Assert.Same(one.Atlas, two.Atlas);

        Atlases.RemoveResCache("a");
        Assert.NotNull(Atlases.F_IsResInResDic("a"));
        Atlases.BatchReleaseCache(["a", "a", null]);
        Assert.Null(Atlases.F_IsResInResDic("a"));
        Assert.True(one.Atlas!.IsDestroyed);
    }

    [Fact]
    public void A_scene_change_ends_all_atlases()
    {
        Texture logo = Assets.Texture("Logo")!;
        Show("a", logo);
        Show("a", logo);
        m_game.GoTo("Popups");
        Assert.Null(Atlases.F_IsResInResDic("a"));

        Show("a", logo);
        Atlases.RemoveResCache("a");
        Assert.Null(Atlases.F_IsResInResDic("a"));
    }

    [Fact]
    public void Frames_of_an_animation_get_another_picture()
    {
        Atlas frames = Assets.Atlas("Kit")!;
        Texture logo = Assets.Texture("Logo")!;
        Atlas made = Atlases.F_ChangeAnimFromTexture2d(logo, "anim", frames)!;

        Assert.Same(logo, made.Texture);
        Assert.Equal(frames.Find("coin"), made.Find("coin"));
        Assert.Same(made, Atlases.F_ChangeAnimFromTexture2d(frames.Texture, "anim", frames));
    }
}
