using Engine;
using Engine.Content;
using Game.Core;

namespace Benchmarks;

/// <summary>The game itself, without a window, stepped by the benchmark.</summary>
static class Running
{
    public static string Written { get; } = Path.Combine(Environment.CurrentDirectory, "content");
    public static string Built { get; } = Path.Combine(Environment.CurrentDirectory, ".build", "content");

    static readonly Lazy<Engine.Content.Package> s_content = new(() => Engine.Content.Package.Open(Path.Combine(Built, "base.ab"))!);

    public static World Begin(string scene, string? folder = null)
    {
        if (!Assets.Packages.Contains(s_content.Value))
            Assets.Add(s_content.Value);
        var world = new World();
        world.DataFolder = folder ?? world.DataFolder;
        Startup.Begin(world, scene);
        while (world.SceneName != scene)
            world.Step();
        return world;
    }
}
