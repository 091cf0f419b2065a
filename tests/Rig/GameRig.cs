using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.ExceptionServices;
using Desktop.Scripts;
using Engine;
using Engine.Content;
using Engine.Scripting;
using Engine.Widgets;
using Game.Core;
using Game.Data.Players;
using Server;

namespace Tests.Rig;

/// <summary>
/// The real game without a window, on a clock that runs as fast as it can, against the local server. What the game logs as an
/// error, or as missing in the content, fails the test; one that expects some says which: <see cref="Forgive"/>.
/// </summary>
public sealed class GameRig : HeadlessGame, IDisposable
{
    readonly bool m_keepsFolder;
    readonly ScriptedServer m_server;
    readonly Package? m_with;
    Exception? m_thrown;

    /// <param name="scene">Where to begin; null takes the game's own way, from the boot scene to the login.</param>
    /// <param name="folder">Where an earlier rig left what game and server had stored; null begins anew and leaves nothing.</param>
    /// <param name="with">More content, which wins over the game's own.</param>
    /// <param name="day">Of July 2026.</param>
    public GameRig(string? scene = "Popups", string? edition = null, string? folder = null, Package? with = null, int day = 1)
        : base(folder ?? Directory.CreateTempSubdirectory("game-rig-").FullName, folder != null, new(2026, 7, day, 12, 0, 0), () => new(1))
    {
        m_keepsFolder = folder != null;
        AppDomain.CurrentDomain.FirstChanceException += Note;
        World.Settings.Set("DailyTasksOpen", $"{World.WallClock():yyyy-MM-dd}");     // machines open without the day's tasks
        m_with = with;
        if (with != null)
            Assets.Add(with);
        m_server = new(Server);
        Begin(m_server, edition, scene);
        Player.Until(() => scene is null ? World.SceneName != "" : World.SceneName == scene && !DB.V_IfChangeing,
            () => $"the scene {scene} doesn't come: {string.Join('\n', Errors)}");
        World.Step();
    }

    public List<string> Errors { get; } = [];

    /// <summary>A test expects errors that say one of these; any other still fails it.</summary>
    public void Forgive(params string[] texts) => Errors.RemoveAll(error => texts.Any(error.Contains));

    /// <summary>What the game has asked the server.</summary>
    public IReadOnlyList<Sent> Requests => m_server.Requests;

    /// <summary>From now on this is the server's reply to an action.</summary>
    public void Reply(string action, string xml) => Reply(action, _ => xml);

    public void Reply(string action, Func<IReadOnlyDictionary<string, string>, string> reply) => m_server.Replies[action] = reply;

    /// <summary>Gives the server its own word back.</summary>
    public void Restore(string action) => m_server.Replies.Remove(action);

    /// <summary>From now on the server has answered an action, but its replies are still on their way.</summary>
    public void HoldBack(string action) => m_server.Held[action] = new();

    /// <summary>They arrive in the next frame.</summary>
    public void LetGo(string action)
    {
        m_server.Held.Remove(action, out TaskCompletionSource? held);
        var thread = new Thread(held!.SetResult);       // the test's own thread would only pass it on
        thread.Start();
        thread.Join();
    }

    /// <summary>What the server itself has to say.</summary>
    public string Answer(string action, IReadOnlyDictionary<string, string> form) => Server.Answer(action, [.. form]);

    /// <summary>Greets the server, which tells who the player is.</summary>
    public void LogIn()
    {
        Root.m_PhoneHelper.F_CheckNewVersion();
        Player.Until(() => DB.m_LvDB.V_UserId != "0", () => "the server doesn't know the player");
    }

    /// <summary>The player as the server has him.</summary>
    public Account Account => OnServer!.Account;

    /// <summary>Changes the scene as the game does, curtain included. Who comes this way has been welcomed.</summary>
    public void GoTo(string scene)
    {
        DB.m_LvDB.V_isNew = false;
        DB.F_ChangeScence(scene);
        Player.Until(() => !DB.V_IfChangeing, () => $"the scene {scene} doesn't come");
        World.Step();
    }

    /// <summary>Plays a machine: its package comes, and its scene opens.</summary>
    public void Enter(string machine) => ShortWay.Enter(Player, machine);

    /// <summary>A component by the path of its node. Fails with what is there instead.</summary>
    public T Find<T>(string path) where T : class
    {
        if (World.Find(path) is { } found)
            return found.Get<T>() ?? throw new PilotException($"{found.Path} has no {typeof(T).Name}");
        string above = path;
        Node? parent = null;
        while (parent is null && above.LastIndexOf('/') is > 0 and var slash)
            parent = World.Find(above = above[..slash]);
        parent ??= World.Root;
        throw new PilotException($"there is no {path}; in {parent.Path} are: {string.Join(", ", parent.Children.Select(child => child.Name))}");
    }

    /// <summary>Where a picture or a text stands on the screen.</summary>
    public Area Place(string path)
    {
        Widget shown = Find<Widget>(path);
        return shown.Box.Transform(shown.Node.WorldMatrix);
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
        End();
        if (m_with != null)
            Assets.Remove(m_with);
        if (!m_keepsFolder)
            Directory.Delete(World.DataFolder, recursive: true);
        AppDomain.CurrentDomain.FirstChanceException -= Note;
        if (Errors.Count > 0 && IsEnding(m_thrown))
            Errors.Insert(0, $"{m_thrown}\n\nand in the log:");      // it would be lost: this one takes its place
        Assert.None(Errors);
    }

    void Note(object? sender, FirstChanceExceptionEventArgs thrown) => m_thrown = thrown.Exception;

    /// <summary>Whether an exception is on its way through the test to somebody who called it.</summary>
    static bool IsEnding([NotNullWhen(true)] Exception? thrown) => thrown != null
        && new StackTrace(thrown).GetFrames() is [.., var catcher] && new StackTrace().GetFrames().Any(frame => frame.GetMethod() == catcher.GetMethod());

    protected override void Hear(string text, string trace, LogLevel level)
    {
        if (level == LogLevel.Error || level == LogLevel.Missing
            || text.StartsWith(LevelDB.WrongBalance) && m_server is { HasBeenTold: false })
            Errors.Add($"{text}\n{trace}");
    }
}
