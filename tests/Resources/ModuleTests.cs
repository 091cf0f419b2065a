using Engine;
using Engine.Content;
using Game.Resources;
using Tests.Content;
using Tests.Rig;

namespace Tests.Resources;

/// <summary>Pictures of the timed events, which several views share.</summary>
public sealed class ModuleTests : IDisposable
{
    const string Address = "http://localhost/modules/scratch1.ab";

    readonly GameRig m_game = new();
    readonly byte[] m_module = PackageOf.Bytes(("texture/board.png", Assets.Texture("Logo")!.Encoded));

    public ModuleTests() => Modules.BrisuDownloadDirAdd("scratch1", Address);

    public void Dispose() => m_game.Dispose();

    static ModulesResManager Modules => ModulesResManager.Instance;

    string File => Modules.ChangeMD5PathRead("scratch1");

    void Store(byte[] bytes) => m_game.Root.m_ResHelper.F_SaveAB(File, bytes);

    (ModuleTextureHelper View, Atlas Board, List<int> States) Open()
    {
        var node = new Node("View");
        node.SetParent(m_game.World.Find("Camera"));
        var board = new Atlas("board", [], 1, null);
        var view = new ModuleTextureHelper { moduleName = "scratch1", picMaterials = [board] };
        node.Add(view);
        List<int> states = [];
        view.LoadModuleRes(states.Add);
        return (view, board, states);
    }

    [Fact]
    public void A_module_that_doesnt_come_keeps_nobody_out_of_a_machine()
    {
        m_game.LogIn();
        Modules.BrisuDownloadDirAdd("scratch9", "http://localhost:1/scratch9.ab");
        m_game.Enter("PearlPalace");
        Assert.True(m_game.Player.Sees("SpinKey"));
    }

    /// <summary>Atlases that get their picture with an object, and lose it with that.</summary>
    [Fact]
    public void A_picture_comes_and_goes_with_its_object()
    {
        Store(m_module);
        (Atlas own, Atlas ofModule) = (new("Logo", [], 1, null), new("board", [], 1, null));
        var view = new Node("View");
        view.SetParent(m_game.World.Find("Camera"));
        view.Add(new TextureHelper { material = own, textPath = "Logo" });
        ModuleResCompoment module = view.Add(new ModuleResCompoment());
        int state = -1;
        module.LoadResPack("scratch1", told => state = told);
        Open();
        m_game.Player.Wait(1);
        view.Add(new ResourceUtil { moduleName = File, PicName = "board", PicMatwrial = ofModule });
        view.Add(new MaterialReleaseHelper { mat = ofModule });
        m_game.Player.Wait(0.1f);
        Assert.True(module.CheckModuleResState("scratch1", Address));
        Assert.Equal(1, state);
        Assert.Equal("True True True", $"{own.Texture != null} {ofModule.Texture != null} {module.F_GetTextureInResPack("board") != null}");

        view.Destroy();
        m_game.World.Step();
        Assert.True(own.Texture is null && ofModule.Texture is null && module.F_GetTextureInResPack("board") is null);
    }

    [Fact]
    public void The_last_view_that_goes_closes_the_module()
    {
        Store(m_module);
        var (one, board, states) = Open();
        var (two, other, _) = Open();       // while it is still opening
        m_game.Player.Wait(0.1f);
        Assert.Equal([1], states);
        Assert.Equal(board.Texture, other.Texture);
        Assert.NotNull(board.Texture);

        Modules.BrisuDownloadDirAdd("scratch1", Address + "?new");      // changes nothing for those who have it open
        one.Node.Destroy();
        m_game.World.Step();
        Assert.True(other.Texture.Exists());

        Texture shown = other.Texture!;
        two.Node.Destroy();
        m_game.World.Step();
        Assert.Null(other.Texture);
        Assert.False(shown.Exists());
    }

    [Fact]
    public void A_missing_module_is_fetched_for_the_next_time()
    {
        var answers = new LateAnswers();
        Assert.Equal([0], Open().States);
        answers.Give("scratch1.ab", m_module);
        m_game.Player.Until(() => Modules.CheckModuleResState("scratch1", Address), () => "the module doesn't come");

        var (_, board, states) = Open();
        m_game.Player.Wait(0.1f);
        Assert.Equal([1], states);
        Assert.NotNull(board.Texture);
    }

    [Fact]
    public void A_damaged_module_is_reported_and_thrown_away()
    {
        Store(m_module[..100]);
        List<int> states = Open().States;
        m_game.Player.Wait(0.1f);
        Assert.Equal([0], states);
        Assert.False(Modules.CheckModuleResState("scratch1", Address));
        Assert.Single(m_game.Errors);
        m_game.Forgive("can't be opened");
    }
}
