using Engine;
using Engine.Scripting;
using Game.Core;
using Game.Data;
using Game.Data.Machines;
using Game.Lobby.Tiles;

namespace Desktop.Scripts;

/// <summary>Takes scripts and tests into a machine from any scene, or to an event, without the player's long way there.</summary>
public static class ShortWay
{
    public static ControlManager LogIn(Pilot pilot)
    {
        pilot.Until(() => HasBegun(pilot.World.SceneName), () => "the game doesn't begin", 60);
        ControlManager root = ViewBase.m_ControlMgr;
        if (root.m_DBMgr.m_LvDB.V_UserId == "0")
            root.m_PhoneHelper.F_CheckNewVersion();
        pilot.Until(() => root.m_DBMgr.m_LvDB.V_UserId != "0", () => "the server doesn't know the player");
        return root;
    }

    /// <summary>A guest who comes back is asked first whether he would rather log in with Facebook: he wouldn't. Messages before that are read.</summary>
    static bool HasBegun(string scene)
    {
        ControlManager? root = ViewBase.m_ControlMgr.OrNull();
        if (scene == "UserLogin")
            root?.m_AlertMgr.OrNull()?.FrontPopup?.Get<AlertBase>()?.OnClickClose();
        return root is { m_DBMgr.V_IfChangeing: false } && scene is not ("Boot" or "UserLogin");
    }

    /// <summary>Has the server start an event out of turn, or stock the album. The next lobby shows it.</summary>
    public static void Rehearse(Pilot pilot, string name)
    {
        string? answer = null;
        LogIn(pilot).AskServer("rehearse", (xml, _) => answer = xml, ("event", name));
        pilot.Until(() => answer != null, () => "the server doesn't answer");
        if (answer == Reply.Failed)
            throw new PilotException($"the server doesn't start {name}");
    }

    public static void Enter(Pilot pilot, string name)
    {
        ControlManager root = LogIn(pilot);
        DBManager data = root.m_DBMgr;
        bool told = false;
        root.m_WebHelper.F_PostInfoGetResult("getSlotDynamicInfo", null, (xml, document) =>
        {
            data.m_MissionDB.SlotsInfo_CallBack(xml, document, false);
            data.m_RaceDB.Spin_RaceReward_CallBack(xml, document);      // the server tells of a prize once
            told = true;
        }, false);
        pilot.Until(() => told, () => "the server doesn't tell of its machines");

        MissionDB.MissionInfo machine = data.m_MissionDB.F_GetChapterInfoByName(name) ?? throw new PilotException($"there is no machine {name}");
        data.m_MissionDB.V_WantEnterMission = -1;
        root.F_EnterMission(machine, delay: 0);
        pilot.Until(() => data.IsInGameScene && data.m_MissionDB.V_WantEnterMission == -1, () => $"{name} doesn't open", 60);
    }
}
