using System.Globalization;
using Engine;
using Engine.Content;
using Game.Core;
using Game.Data.Machine;
using Game.Net;
using Game.Resources;
using Server;
using Tests.Content;

namespace Tests.Data.Machine;

/// <summary>The game's data objects and the local server, without scenes: replies are handed over by the test.</summary>
sealed class MachineRig : IDisposable
{
    static readonly KeyValuePair<string, string>[] s_player = [new("uuid", "device"), new("id", "0")];

    readonly Package tables;

    public MachineRig()
    {
        World = new World { Random = new(1) };
        Log.Received += (text, trace, level) => { if (level == LogLevel.Error) Console.Error.WriteLine(text + trace); };
        tables = PackageOf.Texts([.. Directory.EnumerateFiles(Path.Combine(Content, "base", "texts", "Config"))
            .Select(file => ($"text/Config/{Path.GetFileName(file)}", File.ReadAllText(file)))]);
        Assets.Add(tables);
        Server = new GameServer(new() { Content = Content, Random = new(1) });

        var root = new Node("Root") { Tag = "ControlManager" };
        root.SetParent(null);
        ControlManager control = root.Add<ControlManager>();
        control.m_EventMgr = root.Add<EventManager>();
        control.m_PhoneHelper = root.Add<PhoneHelper>();
        control.m_WebHelper = root.Add<WebHelper>();
        control.m_ResHelper = root.Add<ResHelper>();
        control.m_AmazonHelper = root.Add<AmazonHelper>();
        control.m_DBMgr = new DBManager();
        root.Add(control.m_DBMgr);
        Hub = control.m_DBMgr;
        Hub.m_SettingDB.V_NoviceTips = 1;
        control.m_EventMgr.RegisterEvent(EM_GAMEEVENT.slotsResultOk, Heard);
    }

    /// <summary>The content as it is written.</summary>
    public static string Content { get; } = Path.Combine(FindSources(), "content");

    public World World { get; }
    public GameServer Server { get; }
    public DBManager Hub { get; }
    public SlotsMachineDB Slots => Hub.m_slotsDB;
    public EventCounter Heard { get; } = new();

    /// <summary>Asks the server as the game would.</summary>
    public string Ask(string action, params (string Name, object Value)[] form) => Server.Answer(action,
    [
        .. form.Select(field => KeyValuePair.Create(field.Name, Convert.ToString(field.Value, CultureInfo.InvariantCulture)!)),
        .. s_player,
    ]);

    /// <summary>Reads a reply to a spin on the machine that has been entered.</summary>
    public void ReadSpin(string xml)
    {
        Slots.InitSlotsLine();
        Slots.m_IfSpinOnce = true;
        Slots.RandResult_CallBack(xml, null);
    }

    /// <summary>Reads a result with these attributes.</summary>
    public void ReadResult(string attributes) => ReadSpin($"<root><result {attributes}/></root>");

    public MissionDB.MissionInfo Enter(MissionDB.MissionInfo machine)
    {
        Slots.m_NowMission = machine;
        Hub.InitSlots();
        return machine;
    }

    /// <summary>A package of the machine's own, with the text that configures it.</summary>
    public void Configure(string slotsSet) =>
        ViewBase.m_ControlMgr.m_ResHelper.m_MachinePack = PackageOf.Texts(("text/SlotsSet.xml", $"<root>{slotsSet}</root>"));

    public void Dispose()
    {
        Assets.Remove(tables);
        World.Root.Destroy();
    }

    static string FindSources()
    {
        DirectoryInfo folder = new(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "CoralCrown.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
