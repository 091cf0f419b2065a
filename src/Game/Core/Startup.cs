using Engine.Scripting;

namespace Game.Core;

/// <summary>How the game begins, in a window or without one.</summary>
public static class Startup
{
    /// <summary>Loads the boot scene, which brings the root and goes on to the login.</summary>
    /// <param name="scene">Go there instead, to see one scene by itself.</param>
    /// <param name="server">Address of a server to begin with instead of the edition's own.</param>
    public static void Begin(World world, string? scene = null, string? server = null)
    {
        ComponentTypes.Add(typeof(Startup).Assembly);
        Assets.Serve(world);
        world.LoadScene("Boot");
        world.SceneLoaded += GoOn;

        void GoOn()
        {
            world.SceneLoaded -= GoOn;
            if (server != null)
                ViewBase.m_ControlMgr.m_PhoneHelper.CheckVerAdd = new Uri(new Uri(server), "/slot/loading2").AbsoluteUri;
            if (scene == null)
                return;
            ViewBase.m_ControlMgr.IfChange = false;
            ViewBase.m_ControlMgr.m_DBMgr.F_ChangeScence(scene);
        }
    }

    /// <summary>What scripts can do with the game beyond pressing and waiting.</summary>
    public static void AddSteps(Script script)
    {
        script.Steps["scene"] = ("NAME", words => GoTo(words[0], script.Pilot));
        script.Steps["show"] = ("POPUP [PARAMETER]", words => Show(words[0], words.ElementAtOrDefault(1) ?? ""));
        script.Steps["send"] = ("EVENT [PARAMETER] [PARAMETER]", words =>
            ViewBase.m_ControlMgr.m_EventMgr.SendEvent(Enum.Parse<EM_GAMEEVENT>(words[0]), words.ElementAtOrDefault(1), words.ElementAtOrDefault(2)));
    }

    static void GoTo(string scene, Pilot pilot)
    {
        Arrive();
        ViewBase.m_ControlMgr.m_DBMgr.F_ChangeScence(scene);
        Arrive();

        void Arrive() => pilot.Until(() => ViewBase.m_ControlMgr is { m_DBMgr.V_IfChangeing: false }, () => $"the scene {pilot.World.SceneName} doesn't come to an end");
    }

    static void Show(string popup, string parameter)
    {
        if (!Enum.TryParse(popup, out EM_AlertStyle style) || !ViewBase.m_ControlMgr.m_AlertMgr.F_ShowAlert(style, parameter))
            throw new PilotException($"there is no popup {popup}");
    }
}
