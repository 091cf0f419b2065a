using Engine;
using Engine.Content;
using Game.Classic.Reels;
using Game.Core;
using Game.Data.Machine;
using Tests.Content;
using Tests.Data.Machine;
using Tests.Rig;

namespace Tests.Classic.Reels;

/// <summary>The reels of a machine without anything around them; the test is player, console and server.</summary>
public sealed class ReelRig : IDisposable
{
    /// <param name="slotsSet">What the machine's package says of it, beside its layout.</param>
    public ReelRig(EM_SlotPanelType type = EM_SlotPanelType.ThreeToFive, string slotsSet = "", MissionDB.MissionInfo? machine = null)
    {
        Game.DB.m_SettingDB.V_NoviceTips = 1;
        foreach (EM_GAMEEVENT id in Enum.GetValues<EM_GAMEEVENT>())
            Game.Root.m_EventMgr.RegisterEvent(id, Heard);
        Game.Root.m_ResHelper.Package = PackageOf.Texts(("text/SlotsSet.xml", $"""<root><SlotPanel slotPanel="{(int)type}"/>{slotsSet}</root>"""));
        Slots.m_NowMission = machine ?? new() { name = "Test", OpenRule = 25, icon = "1,2,3,4,5,6,7", LastUseBet = 100 };
        Game.DB.InitSlots();
        Node panel = Templates.Create("Classic/Reels/Panels")!.Children[(int)type];
        panel.SetActive(true);
        Panel = panel.Get<Slots_5_3Pre>()!;
        Game.World.Step();
    }

    public GameRig Game { get; } = new();
    public Slots_5_3Pre Panel { get; }
    public SlotsMachineDB Slots => Game.DB.m_slotsDB;
    public EventLog Heard { get; } = new();

    /// <summary>When each reel has landed, in seconds since the start of the spin.</summary>
    public double[] Landed { get; } = new double[5];

    public Slots_RowPre[] Reels => [.. Panel.RowLists.Select(frame => frame.GetInChildren<Slots_RowPre>()!)];

    public int SpinEnds => Heard.Events.Count(heard => heard.Event == EM_GAMEEVENT.SpinEnd);

    /// <summary>The symbols in the windows, reel by reel from the bottom up.</summary>
    public string Seen => string.Join(',', Reels.SelectMany(reel => reel.m_ImgObj
        .Where(icon => icon.Running && Math.Abs(reel.Node.Y + icon.Node.Y) < reel.m_IconSlotRow * reel.m_IconH / 2f).Select(icon => icon.SpriteName)));

    /// <summary>Presses, and asks the server as the console does.</summary>
    public void Start(string reply)
    {
        Game.Reply("spin", reply);
        Heard.Events.Clear();
        Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.StartSpin);
        Panel.StartSpin();
        Game.Player.Wait(0.14f);
        Slots.F_RandFromServer();
    }

    /// <summary>Lets the reels turn until the spin has ended, and a while longer.</summary>
    public void Finish()
    {
        double start = Game.World.Now - 0.14;
        bool[] turned = new bool[5];
        for (double end = Game.World.Now + 12; Game.World.Now < end && SpinEnds == 0;)
        {
            Game.World.Step();
            for (int reel = 0; reel < 5; reel++)
            {
                bool turns = Reels[reel].m_isRoll;
                if (turned[reel] && !turns)
                    Landed[reel] = Game.World.Now - start;
                turned[reel] = turns;
            }
        }
        Game.Player.Wait(1);
    }

    public void Spin(string icons, string attributes = "")
    {
        Start($"""<root><result line="" special="" icons="{icons}" {attributes}/></root>""");
        Finish();
    }

    public void Dispose() => Game.Dispose();
}
