using Engine;
using Engine.Content;
using Engine.Scripting;
using Engine.Widgets;
using Game.Classic.Console;
using Game.Core;
using Game.Data.Machines;
using Server;
using Tests.Data.Machine;
using Tests.Rig;

namespace Tests.Classic.Console;

/// <summary>The scene of a machine in play, against the real server. Only the way through the lobby is left out.</summary>
public sealed class MachineTable : IDisposable
{
    readonly Package m_package;

    /// <param name="prepare">Changes the account before the game hears of it.</param>
    public MachineTable(string machine = "PearlPalace", Action<Account>? prepare = null)
    {
        Game.LogIn();
        if (prepare != null)
        {
            prepare(Game.Account);
            Game.Root.m_PhoneHelper.F_CheckNewVersion();
            Player.Wait(0.1f);
        }
        DBManager data = Game.DB;
        Game.Root.m_WebHelper.F_PostInfoGetResult("getSlotDynamicInfo", null,
            (xml, document) => data.m_MissionDB.SlotsInfo_CallBack(xml, document, false), false);
        Player.Until(() => data.m_MissionDB.F_GetChapterInfoByName(machine) != null, () => $"the server doesn't know {machine}");

        Game.Root.m_ResHelper.Package = m_package = Package.Open(Path.Combine(GameRig.Packages, "ms3", machine.ToLowerInvariant() + ".ab"))!;
        Assets.Add(m_package);
        Slots.m_NowMission = data.m_MissionDB.F_GetChapterInfoByName(machine)!;
        data.PackName = machine;
        data.InitSlots();
        Game.GoTo("Game");
        foreach (EM_GAMEEVENT id in Enum.GetValues<EM_GAMEEVENT>())
            Game.Root.m_EventMgr.RegisterEvent(id, Heard);
        Player.Until(() => IsReady || Game.Root.m_AlertMgr.F_IsHasAlert(), () => "the controls don't open");
    }

    public GameRig Game { get; } = new();
    public Pilot Player => Game.Player;
    public EventLog Heard { get; } = new();
    public SlotsMachineDB Slots => Game.DB.m_slotsDB;
    public GameConsole_pre Console => Game.World.Find<GameConsole_pre>("GameConsole")!;

    /// <summary>The next spin may come.</summary>
    public bool IsReady => Console is { m_isSpinRoll: false, SpinBoxCanSpin: true };

    public int Spins => Game.Requests.Count(request => request.Action == "spin");

    /// <summary>What a label of the console says; empty when it doesn't show.</summary>
    public string Text(string label) => Game.World.Find(label) is { Active: true } node && node.Get<Label>() is { } shown ? shown.Text : "";

    public long Coins => long.Parse(Text("Gold").Replace(",", ""));

    /// <summary>Presses the button; the next result shows these symbols, or plays the round of that name.</summary>
    public void Press(string icons = "")
    {
        Game.Root.m_PhoneHelper.AdminTestValue = icons == "" ? null : icons;
        Player.Press("Spin");
    }

    public void Spin(string icons = "")
    {
        Press(icons);
        Finish();
    }

    public void Finish(float patience = 60) => Until(() => IsReady, "the spin doesn't end", patience);

    /// <summary>Waits as a player does who takes the badges that come meanwhile.</summary>
    public void Until(Func<bool> condition, string complaint, float patience) => Player.Until(() =>
    {
        Game.World.Find("BadgeGet(Clone)")?.Send("OnClickClose");
        return condition();
    }, () => complaint, patience);

    /// <summary>Lets the counters come to their end.</summary>
    public void Settle() => Player.Wait(8);

    /// <summary>Holds the button down for some seconds.</summary>
    public void Hold(float seconds)
    {
        Game.World.Input.Move(Game.World.Find("Spin")!.Get<TouchArea>()!.ScreenCenter);
        Game.World.Input.Press();
        Player.Wait(seconds);
        Game.World.Input.Release();
        Game.World.Step();
    }

    public void Dispose()
    {
        Assets.Remove(m_package);
        Game.Dispose();
    }
}
