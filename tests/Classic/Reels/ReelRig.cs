using Engine;
using Engine.Content;
using Game.Classic.Reels;
using Game.Core;
using Game.Data.Machines;
using Tests.Content;
using Tests.Rig;

namespace Tests.Classic.Reels;

/// <summary>The reels of a machine without anything around them; the test is player, console and server.</summary>
public sealed class ReelRig : IDisposable
{
    const double AskAfter = 0.14;

    /// <summary>What a package reads of one: that it is a PNG, and its size.</summary>
    static readonly string s_smallPicture = "\0PNG".PadRight(16, '\0') + "\0\0\0@\0\0\0@".PadRight(24, '\0');

    /// <param name="slotsSet">What the machine's package says of it, beside its layout.</param>
    /// <param name="picture">A texture of that package.</param>
    /// <param name="panel">Another panel than the one of the layout; its reels come from the template Reel.</param>
    public ReelRig(EM_SlotPanelType type = EM_SlotPanelType.ThreeToFive, string slotsSet = "", string? panel = null, string picture = "")
    {
        Game = new(with: panel is null ? null : PackageOf.Texts(("template/Panel.xml", panel),
            ("template/Reel.xml", """<object><Slots_Row5_4Pre SlotsPic_pre="Classic/Reels/Symbol" /></object>""")));
        Game.DB.m_SettingDB.V_NoviceTips = 1;
        Heard = new(Game);
        Game.Root.m_ResHelper.Package = PackageOf.Texts([("text/SlotsSet.xml", $"""<root><SlotPanel slotPanel="{(int)type}"/>{slotsSet}</root>"""),
            .. picture == "" ? [] : ((string, string)[])[($"texture/{picture}.png", s_smallPicture)]]);
        Slots.m_NowMission = new();
        (Slots.m_NowMission.OpenRule, Slots.m_NowMission.icon, Slots.m_NowMission.LastUseBet) = (25, "1,2,3,4,5,6,7", 100);
        Game.DB.InitSlots();
        Node made = panel is null ? Templates.Create("Classic/Reels/Panels")!.Children[(int)type] : Templates.Create("Panel")!;
        made.SetActive(true);
        Panel = made.Get<ReelPanel>()!;
        Game.World.Step();
    }

    public GameRig Game { get; }
    public ReelPanel Panel { get; }
    public SlotsMachineDB Slots => Game.DB.m_slotsDB;
    public EventLog Heard { get; }

    /// <summary>When each reel has landed in the last spin, in seconds since the start; 0 when it didn't turn.</summary>
    public double[] Landed { get; } = new double[5];

    /// <summary>The newest reel in each frame.</summary>
    public ReelColumn[] Reels => [.. Panel.RowLists.Select(frame => frame.Children[^1].Get<ReelColumn>()!)];

    public int SpinEnds => Heard.Count(EM_GAMEEVENT.SpinEnd);

    /// <summary>The symbols in the windows, reel by reel from the bottom up.</summary>
    public string Seen => string.Join(',', Panel.RowLists.SelectMany(frame => frame.GetAllInChildren<ReelColumn>()
        .SelectMany(reel => reel.m_ImgObj.Select(icon => (Icon: icon, Y: reel.Node.Y + icon.Node.Y)))
        .Where(cell => cell.Icon.Running && Math.Abs(cell.Y) < 275).OrderBy(cell => cell.Y).Select(cell => cell.Icon.SpriteName)));

    public void Send(EM_GAMEEVENT id, string? first = null, string? second = null) => Game.Root.m_EventMgr.SendEvent(id, first, second);

    /// <summary>Presses, and asks the server as the console does.</summary>
    public void Start(string reply)
    {
        Game.Reply("spin", reply);
        Heard.Clear();
        Array.Clear(Landed);
        Send(EM_GAMEEVENT.StartSpin);
        Panel.Node.Send("StartSpin");
        Game.Player.Wait((float)AskAfter);
        Slots.F_RandFromServer();
    }

    public void StartOn(string icons, string attributes = "") => Start($"""<root><result line="" special="" icons="{icons}" {attributes}/></root>""");

    /// <summary>Lets the reels turn until the spin has ended, and a while longer.</summary>
    /// <param name="each">Called in each frame with the seconds since the start.</param>
    public void Finish(Action<double>? each = null)
    {
        double start = Game.World.Now - AskAfter;
        ReelColumn[] reels = Reels;
        bool[] turned = new bool[5];
        while (Game.World.Now < start + 20 && SpinEnds == 0)
        {
            Game.World.Step();
            each?.Invoke(Game.World.Now - start);
            for (int reel = 0; reel < 5; reel++)
            {
                if (turned[reel] && !reels[reel].m_isRoll)
                    Landed[reel] = Game.World.Now - start;
                turned[reel] = reels[reel].m_isRoll;
            }
        }
        Game.Player.Wait(1);
    }

    public void Spin(string icons, string attributes = "")
    {
        StartOn(icons, attributes);
        Finish();
    }

    public void Dispose() => Game.Dispose();
}
