using System.Text;
using Engine;
using Game.Resources.ABFW;
using Tests.Content;
using Tests.Rig;

namespace Tests.Resources;

public sealed class DependencyTests : IDisposable
{
    readonly GameRig m_game = new();

    public void Dispose()
    {
        ABManfestLoader.GetInstance().Dispose();
        m_game.Dispose();
    }

    void Write(string file, string text, string content) =>
        File.WriteAllBytes(Path.Combine(m_game.World.BuiltInFolder, file), PackageOf.Bytes(($"text/{text}.txt", Encoding.UTF8.GetBytes(content))));

    /// <summary>The board needs frames and sounds, and the sounds need the frames, too.</summary>
    [Fact]
    public void A_package_comes_after_all_that_it_needs_and_each_once()
    {
        m_game.World.BuiltInFolder = m_game.World.DataFolder;
        Write(ABDefine.ASSETBUNDLE_MANIFEST + ".ab", ABDefine.ASSETBUNDLE_MANIFEST, "board\tframes\tsounds\nsounds\tframes\n");
        foreach (string name in new[] { "board", "frames", "sounds" })
            Write(name, name, "text of " + name);
        List<string> opened = [], told = [];
        Action<string, string, LogLevel> hear = (text, _, _) => opened.AddRange(text.StartsWith("加载资源包路径为") ? [Path.GetFileName(text)] : []);
        Log.Received += hear;

        AssetBundleMgr packages = AssetBundleMgr.GetInstance();
        packages.StartRoutine(packages.LoadAssetBundlePack("Hall", "board", told.Add));
        m_game.Player.Until(() => told.Count > 0, () => "the board doesn't come");
        Log.Received -= hear;

        Assert.Equal(["board"], told);
        Assert.Equal(["frames", "sounds", "board"], opened);
        Assert.Equal("text of frames", packages.LoadAsset("Hall", "frames", "frames", true));
        packages.DisposeAllAssets("Hall");
        Assert.Null(packages.LoadAsset("Hall", "frames", "frames", true));
    }
}
