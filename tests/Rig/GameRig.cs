using Engine;
using Engine.Content;
using Engine.Scripting;
using Game.Core;
using Game.Net;
using Server;

namespace Tests.Rig;

/// <summary>
/// The real game without a window, on a clock that runs as fast as it can, against the local server. What the game logs as an
/// error fails the test; one that expects errors takes them out of <see cref="Errors"/>.
/// </summary>
public sealed class GameRig : IDisposable
{
    static readonly string s_sources = FindSources();
    static readonly Lazy<Package> s_content = new(BuildContent);

    readonly string m_folder = Directory.CreateTempSubdirectory("game-rig-").FullName;
    readonly ScriptedServer m_server;

    /// <param name="scene">Where to begin; null takes the game's own way, from the boot scene to the login.</param>
    public GameRig(string? scene = "Popups", string? edition = null)
    {
        Log.Received += Hear;
        World = new World { DataFolder = m_folder, Random = new(1) };
        World.RealTime = () => World.Now;
        World.WallClock = () => new DateTime(2026, 7, 1, 12, 0, 0).AddSeconds(World.Now);
        Server = new GameServer(new() { Content = Content, Clock = () => World.WallClock(), Random = new(1), Log = Log.Error });
        m_server = new(Server);
        WebCall.Client = new HttpClient(m_server);
        Player = new Pilot(World, World.Step) { RealPatience = 0 };

        if (!Assets.Packages.Contains(s_content.Value))
            Assets.Add(s_content.Value);
        StringInfoConfig.Edition = edition;
        Startup.Begin(World, scene);
        Player.Until(() => World.SceneName == (scene ?? "Boot") && !DB.V_IfChangeing, () => $"the scene {scene} doesn't come");
        World.Step();
    }

    /// <summary>The content as it is written.</summary>
    public static string Content { get; } = Path.Combine(s_sources, "content");

    public World World { get; }

    /// <summary>Presses, waits and looks as a player does.</summary>
    public Pilot Player { get; }

    public GameServer Server { get; }
    public ControlManager Root => ViewBase.m_ControlMgr;
    public DBManager DB => Root.m_DBMgr;
    public List<string> Errors { get; } = [];

    /// <summary>What the game has asked the server.</summary>
    public IReadOnlyList<Sent> Requests => m_server.Requests;

    /// <summary>From now on this is the server's reply to an action.</summary>
    public void Reply(string action, string xml) => m_server.Replies[action] = _ => xml;

    /// <summary>Changes the scene as the game does, curtain included.</summary>
    public void GoTo(string scene)
    {
        DB.F_ChangeScence(scene);
        Player.Until(() => !DB.V_IfChangeing, () => $"the scene {scene} doesn't come");
        World.Step();
    }

    /// <summary>Opens a popup and waits until it is there.</summary>
    public void Show(EM_AlertStyle popup, string parameter = "")
    {
        Assert.True(Root.m_AlertMgr.F_ShowAlert(popup, parameter), $"no popup {popup}");
        Player.Until(Root.m_AlertMgr.F_IsHasAlert, () => $"{popup} doesn't show");
        World.Step();
    }

    public void Dispose()
    {
        World.Root.Destroy();
        Log.Received -= Hear;
        Directory.Delete(m_folder, recursive: true);
        Assert.Empty(Errors);
    }

    void Hear(string text, string trace, LogLevel level)
    {
        if (level == LogLevel.Error)
            Errors.Add($"{text}\n{trace}");
    }

    static string FindSources()
    {
        DirectoryInfo? sources = new(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(sources!.FullName, "CoralCrown.slnx")))
            sources = sources.Parent;
        return sources.FullName;
    }

    /// <summary>The game's own content, brought up to date; what has been built before isn't built again.</summary>
    static Package BuildContent()
    {
        string built = Path.Combine(s_sources, ".build", "content");
        string cache = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "coral-crown", "content");
        Assert.Empty(global::Content.ContentBuild.Run(Content, built, cache));
        return Package.Open(Path.Combine(built, "base.ab"))!;
    }
}
