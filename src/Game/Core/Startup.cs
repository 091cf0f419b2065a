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
        Directory.CreateDirectory(world.DataFolder);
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
            if (scene == "Scence")
                ViewBase.m_ControlMgr.StartRoutine(LogInFirst(scene));
            else
                ViewBase.m_ControlMgr.m_DBMgr.F_ChangeScence(scene);
        }
    }

    /// <summary>The lobby belongs to somebody.</summary>
    static IEnumerator<Wait> LogInFirst(string scene)
    {
        ControlManager root = ViewBase.m_ControlMgr;
        yield return Wait.Until(() => root.m_PhoneHelper.CheckVerAdd != "");
        root.m_PhoneHelper.F_CheckNewVersion();
        yield return Wait.Until(() => root.m_DBMgr.m_LvDB.V_UserId != "0");
        root.m_DBMgr.F_ChangeScence(scene);
    }

    /// <summary>The player has turned to another program, or is back.</summary>
    public static void Pause(bool paused) => ViewBase.m_ControlMgr.OrNull()?.m_PhoneHelper.OnPause(paused);

    /// <summary>What scripts can do with the game beyond pressing and waiting.</summary>
    public static void AddSteps(Script script)
    {
        script.Steps["scene"] = ("NAME", words => GoTo(words[0], script.Pilot));
        script.Steps["machine"] = ("NAME", words => ShortWay.Enter(script.Pilot, words[0]));
        script.Steps["event"] = ("dice|pairs|gifts|scratch|trip|album", words => ShortWay.Rehearse(script.Pilot, words[0]));
        script.Steps["show"] = ("POPUP [PARAMETER]", words => Show(script.Pilot, words[0], words.ElementAtOrDefault(1) ?? ""));
        script.Steps["call"] = ("NODE METHOD [VALUE]", words => Call(words[0], words[1], words.ElementAtOrDefault(2)));
        script.Steps["set"] = ("FIELD VALUE", words => Set(words[0], words[1]));
        script.Steps["round"] = ("NAME|SYMBOLS", words => ViewBase.m_ControlMgr.m_PhoneHelper.AdminTestValue = words[0]);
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

    static void Show(Pilot pilot, string popup, string parameter)
    {
        pilot.Until(() => ViewBase.m_ControlMgr.Exists() && ViewBase.m_ControlMgr.m_AlertMgr.Exists() && !ViewBase.m_ControlMgr.m_DBMgr.V_IfChangeing,
            () => "there is no scene with popups");
        if (!Enum.TryParse(popup, out EM_AlertStyle style) || !ViewBase.m_ControlMgr.m_AlertMgr.F_ShowAlert(style, parameter))
            throw new PilotException($"there is no popup {popup}");
    }

    static void Call(string node, string method, string? value)
    {
        if (World.Current.Find(node)?.Send(method, value) != true)
            throw new PilotException($"{node} has no {method}");
    }

    /// <summary>Changes what the game knows: "m_SettingDB.V_RateCoins 2000", counted from the data hub.</summary>
    static void Set(string path, string value)
    {
        object target = ViewBase.m_ControlMgr.m_DBMgr;
        string[] names = path.Split('.');
        foreach (string name in names[..^1])
            target = target.GetType().GetField(name)?.GetValue(target) ?? target.GetType().GetProperty(name)?.GetValue(target)
                ?? throw new PilotException($"there is no {name} in {path}");
        if (target.GetType().GetField(names[^1]) is { } field)
            field.SetValue(target, Convert.ChangeType(value, field.FieldType));
        else if (target.GetType().GetProperty(names[^1]) is { CanWrite: true } property)
            property.SetValue(target, Convert.ChangeType(value, property.PropertyType));
        else
            throw new PilotException($"{path} can't be set");
    }
}
