using Engine;
using Engine.Content;
using Engine.Widgets;
using Game.Classic.Reels;
using Game.Core;
using Game.Data.Machines;
using Game.Resources;
using EventHandler = Game.Core.EventHandler;

namespace Desktop.Scripts;

/// <summary>The reels of one machine with their wins, to look at them: the scene "Reels". Spins cost what they cost everywhere.</summary>
public class ReelStand : ViewBase, EventHandler
{
    /// <summary>The machine to begin with.</summary>
    public string Machine = "PearlPalace";

    /// <summary>The object in which the reels are made.</summary>
    public Node Place = null!;

    public Sprite? Background;

    Node? m_panels, m_wins;
    Slots_5_3Pre? m_panel;

    public bool IsSpinning { get; private set; }

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.SpinEnd, this);
        m_ControlMgr.m_DBMgr.m_SettingDB.V_NoviceTips = 1;
        Enter(Machine);
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => IsSpinning = false;

    /// <summary>Puts the reels of another machine here.</summary>
    public void Enter(string name)
    {
        StopAllRoutines();
        StartRoutine(Open(name));
    }

    IEnumerator<Wait> Open(string name)
    {
        (DBManager data, ResHelper files) = (m_ControlMgr.m_DBMgr, m_ControlMgr.m_ResHelper);
        m_panels?.Destroy();
        m_panel = null;
        IsSpinning = false;
        m_ControlMgr.m_PhoneHelper.F_CheckNewVersion();
        yield return Wait.Until(() => data.m_LvDB.V_UserId != "0");
        m_ControlMgr.m_WebHelper.F_PostInfoGetResult("getSlotDynamicInfo", null,
            (xml, document) => data.m_MissionDB.SlotsInfo_CallBack(xml, document, false), false);
        yield return Wait.Until(() => data.m_MissionDB.F_GetChapterInfoByName(name) != null);

        MissionDB.MissionInfo machine = data.m_MissionDB.F_GetChapterInfoByName(name)!;
        (data.PackName, data.PackPath) = (name, $"ms3/{name.ToLowerInvariant()}.ab");
        bool ready = files.F_IsExitsResPackFile(name);
        if (!ready)
            files.F_StartDownLoadResPack(machine.DownUrl, data.PackPath, name, (_, _) => ready = true);
        yield return Wait.Until(() => ready);
        ready = false;
        files.F_LoadResPack(name, data.PackPath, _ => ready = true, false);
        yield return Wait.Until(() => ready);

        data.m_slotsDB.m_NowMission = machine;
        data.InitSlots();
        m_ControlMgr.m_AtlasMgr.F_ChangeImageTexture(Background, files.Package?.Texture("slots"));
        m_panels = Templates.Create("Classic/Reels/Panels", Place);
        m_panel = m_panels?.Children[(int)data.m_slotsDB.V_SlotPanel].Get<Slots_5_3Pre>();
        m_panel?.Node.SetActive(true);
        m_wins = Templates.Create("Classic/PostSpin/Panels", m_panels);
    }

    /// <summary>Starts a spin, or stops the one under way.</summary>
    public void OnClickSpin()
    {
        if (m_panel is null)
            return;
        if (IsSpinning)
        {
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.SpinStop);
            return;
        }
        IsSpinning = true;
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.StartSpin);
        foreach (Node part in m_wins?.Children ?? [])
            part.Send("StartSpin");
        m_panel.StartSpin();
        Invoke(nameof(Ask), 0.14f);
    }

    void Ask() => m_ControlMgr.m_DBMgr.m_slotsDB.F_RandFromServer();

    public void OnFast(bool on) => m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.FastMode, on ? "1" : "0");
}
