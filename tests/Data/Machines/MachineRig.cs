using System.Globalization;
using Engine.Content;
using Game.Core;
using Game.Data.Machines;
using Server;
using Tests.Content;
using Tests.Rig;

namespace Tests.Data.Machines;

/// <summary>The data of a machine, with replies that the test hands over.</summary>
public sealed class MachineRig : IDisposable
{
    readonly GameRig m_game = new();

    public MachineRig()
    {
        DB.m_SettingDB.V_NoviceTips = 1;
        Heard = new(m_game);
    }

    public GameServer Server => m_game.Server;
    public DBManager DB => m_game.DB;
    public SlotsMachineDB Slots => DB.m_slotsDB;
    public EventLog Heard { get; }
    public GameRig Game => m_game;

    /// <summary>Asks the server as the game would.</summary>
    public string Ask(string action, params (string Name, object Value)[] form) => Server.Answer(action,
    [
        .. form.Select(field => KeyValuePair.Create(field.Name, Convert.ToString(field.Value, CultureInfo.InvariantCulture)!)),
        new("uuid", "device"),
        new("id", "0"),
    ]);

    /// <summary>Reads a reply to a spin on the machine that has been entered.</summary>
    public void ReadSpin(string xml)
    {
        Slots.InitSlotsLine();
        Slots.m_IfSpinOnce = true;
        Slots.RandResult_CallBack(xml, null);
    }

    /// <summary>Reads a result that says this, and what every result says.</summary>
    public void ReadResult(string attributes) => ReadSpin($"""<root><result line="" special="" {attributes}/></root>""");

    /// <summary>Enters a new machine of 25 lines whose package says this of it.</summary>
    public MissionDB.MissionInfo Enter(string slotsSet = "") =>
        Enter(new() { name = "Test", OpenRule = 25, icon = "1,2,3", LastUseBet = 100 }, slotsSet);

    /// <summary>Enters a machine whose package says this of it.</summary>
    public MissionDB.MissionInfo Enter(MissionDB.MissionInfo machine, string slotsSet = "") =>
        Enter(machine, PackageOf.Texts(("text/SlotsSet.xml", $"<root>{slotsSet}</root>")));

    /// <summary>Enters a machine with its own package.</summary>
    public MissionDB.MissionInfo EnterForReal(MissionDB.MissionInfo machine) =>
        Enter(machine, Package.Open(Path.Combine(GameRig.Packages, "ms3", machine.name.ToLowerInvariant() + ".ab"))!);

    MissionDB.MissionInfo Enter(MissionDB.MissionInfo machine, Package package)
    {
        m_game.Root.m_ResHelper.DisposeResPack();
        m_game.Root.m_ResHelper.Package = package;
        Slots.m_NowMission = machine;
        DB.InitSlots();
        return machine;
    }

    public void Dispose() => m_game.Dispose();
}
