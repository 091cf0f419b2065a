using System.Xml;
using Game.Classic.Console;

namespace Game.Core;

/// <summary>What scenes and subsystems share: flags that carry a decision from one scene to another.</summary>
public partial class GlobalDB
{
    // stored settings of the timed events: whether a popup tells of new dice (empty counts as yes), tips already shown
    public static readonly string RazizIveze_GetDice_Notify = "RazizIveze_GetDice_Notify";
    public static readonly string RazizIveze_GetDice_Notify_Time = "RazizIveze_GetDice_Notify_Time";
    public static readonly string VezazevOdevi_GetDice_Notify = "VezazevOdevi_GetDice_Notify";
    public static readonly string VezazevOdevi_GetDice_Notify_Time = "VezazevOdevi_GetDice_Notify_Time";
    public static readonly string VezazevOdevi_PlayTips = "VezazevOdevi_PlayTips";
    public static readonly string ThanksgivingDay_GetDice_Notify = "ThanksgivingDay_GetDice_Notify";
    public static readonly string ThanksgivingDay_GetDice_Notify_Time = "ThanksgivingDay_GetDice_Notify_Time";
    public static readonly string ThanksgivingDay_PlayTips = "ThanksgivingDay_PlayTips";
    public static readonly string Scratch_GetDice_Notify = "Scratch_GetDice_Notify";
    public static readonly string Scratch_GetDice_Notify_Time = "Scratch_GetDice_Notify_Time";
    public static readonly string Scratch_PlayTips = "Scratch_PlayTips";

    readonly List<Action> actions = [];

    /// <summary>Open the event's board when the checks after this spin reach it.</summary>
    public bool willEnterRazizIvezeMap, willEnterVezazevOdevi, willEnterThanksgivingDay, willEnterScratch;

    /// <summary>How a board opens: in the full-screen event scene, or, at 0, as a popup.</summary>
    public int razizIvezeEnterType = 1, vezazevOdeviEnterType = 1, thanksgivingDayEnterType = 1, ScratchEnterType = 1;

    public bool IsCommonJackpot, JackpotNotAddMoney;
    public bool IsSuperPigActive => Boosters.GetLoginPropDetail((int)PropType.Superpiggy) != null;
    public SceneTabShowType sceneTabShowType = SceneTabShowType.Featur;

    /// <summary>The machine was entered through the view of high bets.</summary>
    public bool showHighLimeBetView;

    public bool IsInAutoSpinState;

    /// <summary>The player wants fast reels, whatever he plays until he ends the game.</summary>
    public bool IsFast;

    /// <summary>The lobby was reached from a machine.</summary>
    public bool IsBackFromGame;

    /// <summary>On the way back from the full-screen event scene to a machine, or to the lobby.</summary>
    public bool BackGameFromAlertActivity, BackHallFromAlertActivity;

    public bool IsInOpenActivityScence;
    public bool EnterAlertSceneceFromVMission;
    public bool EnterHighRollerFromGame;

    /// <summary>Free spins and respins keep the music of the spin.</summary>
    public bool FreespinRespinUseSameBGM = true;

    public ResolutionRatio resolutionRatio = null!;
    public bool HallCanShowRacePopInfo, HallCanShowJackpotPopInfo;
    public bool PlaySpinBgmInRespin = true;

    /// <summary>The machine's controls are locked by a spin, or by what follows it.</summary>
    public bool IsSpinRolling => Engine.World.Current.Find<GameConsole_pre>("GameConsole") is { m_isSpinRoll: true };

    public readonly ScratchData scratchData = new();

    /// <summary>The server allows the popup that cheers a small win.</summary>
    public bool CanShowGameSmallWinGuLiYu;

    public void Init() => resolutionRatio = new();

    public void AddToSecondCall(Action? ac)
    {
        if (ac != null && !actions.Contains(ac))
            actions.Add(ac);
    }

    public void RemoveFromSecondCall(Action? ac)
    {
        if (ac != null)
            actions.Remove(ac);
    }

    /// <summary>Once a second. Actions may add and remove actions: the list is read anew for each.</summary>
    public void SecondCallActionLs()
    {
        for (int i = 0; i < actions.Count; i++)
            World.Guard(actions[i], "Once a second");
    }

    /// <summary>What every spin reply and lobby sync may say.</summary>
    public void ParseData(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root))
            return;
        if (root["result"] is { Exists: true } result)
            CanShowGameSmallWinGuLiYu = bool.TryParse(result.Text("hearten"), out bool allowed) && allowed;
        ScratchData_CallBack(xml, tmpXmlDoc ?? root.Document);
    }

    public void ScratchData_CallBack(string xml, XmlDocument? tmpXmlDoc) => scratchData.ParseData(xml, tmpXmlDoc);
}
