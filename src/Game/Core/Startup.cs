using Game.Net.StandIns;

namespace Game.Core;

/// <summary>How the game begins, in a window or without one.</summary>
public static class Startup
{
    /// <summary>Loads the boot scene, which brings the root and goes on to the login.</summary>
    /// <param name="scene">Go there instead, to see one scene by itself.</param>
    /// <param name="server">Address of a server to begin with instead of the edition's own.</param>
    /// <param name="findDevice">Gets the devices that the folder notes, and tells the one whose progress lies there.</param>
    public static void Begin(World world, string? scene = null, string? server = null, Func<string[], string?>? findDevice = null)
    {
        ComponentTypes.Add(typeof(Startup).Assembly);
        Assets.Serve(world);
        Assets.Font("Win")?.Fallback = Assets.Font("Gold");     // the letters of wins have no $
        Directory.CreateDirectory(world.DataFolder);
        Device.Recall(world, findDevice ?? (noted => noted.FirstOrDefault()));
        world.LoadScene("Boot");
        world.SceneLoaded += GoOn;

        void GoOn()
        {
            world.SceneLoaded -= GoOn;
            if (server != null)
                Phone.CheckVerAdd = new Uri(new Uri(server), "/slot/loading2").AbsoluteUri;
            if (scene == null)
                return;
            ViewBase.m_ControlMgr.IfChange = false;
            if (scene == "Scence")
                ViewBase.m_ControlMgr.StartRoutine(LogInFirst(scene));
            else
                DB.F_ChangeScence(scene);
        }
    }

    /// <summary>The lobby belongs to somebody.</summary>
    static IEnumerator<Wait> LogInFirst(string scene)
    {
        yield return Wait.Until(() => Phone.CheckVerAdd != "");
        Phone.F_CheckNewVersion();
        yield return Wait.Until(() => Player.V_UserId != "0");
        DB.F_ChangeScence(scene);
    }

    /// <summary>The player has turned to another program, or is back.</summary>
    public static void Pause(bool paused) => ViewBase.m_ControlMgr.OrNull()?.m_PhoneHelper.OnPause(paused);
}
