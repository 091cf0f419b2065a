using Engine.Content;
using Engine.Widgets;
using Game.Classic.PostSpin;
using Game.Core;
using Game.Data.Machines;
using Tests.Content;
using Tests.Rig;

namespace Tests.Classic.PostSpin;

/// <summary>What follows a spin, without reels and console: the test says what the spin has brought.</summary>
public sealed class PostSpinRig : IDisposable
{
    /// <summary>Popups that exist here; all others don't.</summary>
    static readonly string[] s_popups =
        ["FaceBookBonus", "AddCollectMis", "FiveInARow", "QuestBonus_2", "QuestBonus_MegaWin", "BadgeGet", "FreeSpinStart", "FreeSpinEnd",
        "JackPotBet", "ComJackPotBonus", "VipShowInfo", "SpinTurntable2"];

    public PostSpinRig(bool tutorialDone = true, Action<MissionDB.MissionInfo>? machine = null, string slotsSet = "")
    {
        ComponentTypes.Add(typeof(NotedPopup).Assembly);
        NotedPopup.Shown.Clear();
        NotedPopup.OnShow.Clear();
        NotedPopup.Hasty.Clear();
        Game = new(with: PackageOf.Texts([.. s_popups.Select(name => ($"template/AllAlert/{name}.xml", "<object><NotedPopup /></object>"))]));
        Game.DB.m_SettingDB.V_NoviceTips = tutorialDone ? 1 : 0;
        Heard = new(Game);
        Game.Root.m_ResHelper.Package = PackageOf.Texts(("text/SlotsSet.xml", $"<root><SlotPanel slotPanel=\"0\"/>{slotsSet}</root>"));
        Slots.m_NowMission = new() { name = "Test", OpenRule = 25, icon = "1,2,3,4,5,6,7", LastUseBet = 100 };
        machine?.Invoke(Slots.m_NowMission);
        Game.DB.InitSlots();
        Game.DB.m_RewardConfig.F_InitIconPos(EM_SlotPanelType.ThreeToFive);
        Slots.Put(("m_cost", 1000));
        Panel = Templates.Create("Classic/PostSpin/Panels")!.Find("LinePanel")!.Get<SlotsWinLineMgr>()!;
        // the console's
        Panel.SlotLineIdLabBg = new("LinePays");
        Panel.SlotLineIdLabBg.SetParent(Panel.Node);
        Panel.SlotLineIdLab = Panel.SlotLineIdLabBg.Add<Label>();
        Wait(0.5f);
    }

    public GameRig Game { get; }
    public SlotsWinLineMgr Panel { get; }
    public SlotsMachineDB Slots => Game.DB.m_slotsDB;
    public EventLog Heard { get; }

    public void Wait(float seconds) => Game.Player.Wait(seconds);

    public int Count(EM_GAMEEVENT id) => Heard.Count(id);

    /// <summary>A spin whose reels have stopped.</summary>
    public void Spin(string line = "", string special = "", string more = "", Action? brings = null)
    {
        Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.StartSpin);
        Panel.StartSpin();
        Game.Reply("spin", $"""<root><result line="{line}" special="{special}" icons="1,2,3,4,5,6,7,1,2,3,4,5,6,7,1" {more}/></root>""");
        Slots.F_RandFromServer();
        Wait(0.2f);
        brings?.Invoke();
        Heard.Clear();
        Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.SpinEnd, "0");
    }

    /// <summary>Closes the popup that shows.</summary>
    public void Close()
    {
        Game.Player.Until(Game.Root.m_AlertMgr.F_IsHasAlert, () => "no popup shows");
        Game.Root.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.OK);
        Wait(0.3f);
    }

    public void Dispose() => Game.Dispose();
}
