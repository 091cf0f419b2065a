using Game.Features;
using Game.Framework.Engine;

namespace Game.Core;

/// <summary>
/// Checks after a spin, and on the way into the lobby, that may open a popup. A check that answers true has opened one, and
/// the caller goes on when the popup calls its method; each popup is offered once until the next spin.
/// </summary>
public class GameFlow : DataBase
{
    Node? _callBackTarget;
    string _callBackParam = "";
    bool _scratch_GetDice_Checked, _hadCheckSmallWinGuliYu, _hadCheckBoostmePop, _hadCheckLuckystickerPop, _hadCheckHighrollerPop;

    public override void F_InitData() => Log.Info("Init GameFlow ...");

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }

    public void CheckReset() => _scratch_GetDice_Checked = _hadCheckSmallWinGuliYu = _hadCheckBoostmePop
        = _hadCheckLuckystickerPop = _hadCheckHighrollerPop = false;

    public void ResetcallBackTarget(Node? callBackTarget, string callBackParam) =>
        (_callBackTarget, _callBackParam) = (callBackTarget, callBackParam);

    public bool CheckGameFlow1(Node? callBackTarget, string callBackParam)
    {
        ResetcallBackTarget(callBackTarget, callBackParam);
        return CheckSmallWinGuliYu();
    }

    /// <summary>A stage without checks.</summary>
    public bool CheckGameFlow2(Node? callBackTarget, string callBackParam)
    {
        ResetcallBackTarget(callBackTarget, callBackParam);
        return false;
    }

    public bool CheckGameFlow3(Node? callBackTarget, string callBackParam)
    {
        ResetcallBackTarget(callBackTarget, callBackParam);
        return CheckBoostmePop() || CheckLuckystickerPop() || CheckHighrollerPop() || CheckScratch_Enter() || CheckScratch_GetDice();
    }

    /// <summary>None of the offers and scratch-card popups is pending.</summary>
    public bool CheckCanSkip(out float delay)
    {
        delay = 0;
        return Shop.boostmePopData is null && Shop.luckystickerPopData is null && !IsInvited
            && !SimleCheckScratch_Enter() && !SimpleCheckScratch_GetDice();
    }

    /// <summary>Cheers a win that is more than the bet, but no big one.</summary>
    public bool CheckSmallWinGuliYu()
    {
        if (!DB.IsInGameScene || !Global.CanShowGameSmallWinGuLiYu || !FirstTime(ref _hadCheckSmallWinGuliYu))
            return false;
        long win = FunctionUtil.IsNewFramework() ? NewSlotModel.Instance.GetWin() : Slots.V_LastWin;
        if (win <= Slots.V_PlayCost || WinTier.BigWin(win) > 0)
            return false;
        Global.CanShowGameSmallWinGuLiYu = false;
        return Open(EM_AlertStyle.GameSmallWinGuLiYu);
    }

    public bool CheckBoostmePop() =>
        FirstTime(ref _hadCheckBoostmePop) && Shop.boostmePopData != null && Open(EM_AlertStyle.BoostmePop);

    public bool CheckLuckystickerPop() =>
        FirstTime(ref _hadCheckLuckystickerPop) && Shop.luckystickerPopData != null && Open(EM_AlertStyle.LuckystickerPop);

    public bool CheckHighrollerPop() =>
        FirstTime(ref _hadCheckHighrollerPop) && IsInvited && Open(EM_AlertStyle.HighrollerPop);

    /// <summary>Into the room for high bets; who has come from there needs no invitation.</summary>
    static bool IsInvited => Shop.highrollerPopData != null && Missions.V_NeedMissionType != "3";

    /// <summary>Without such a popup the caller's method would never be called, so it goes on by itself.</summary>
    bool Open(EM_AlertStyle style) => Popups.F_ShowAlert(style, "", _callBackTarget, _callBackParam);

    /// <summary>Opens the scratch-card board that this spin earned.</summary>
    public bool CheckScratch_Enter()
    {
        if (!SimleCheckScratch_Enter())
            return false;
        Global.willEnterScratch = false;
        if (Global.ScratchEnterType == 0)
            return Popups.F_WaitForShowAlert(EM_AlertStyle.Scratch, 0, "fromSpinTrigger", _callBackTarget, _callBackParam);
        Send(EM_GAMEEVENT.OpenBigAlert, "Scratch&fromSpinTrigger", "game");
        return true;
    }

    /// <summary>Tells of new scratch cards.</summary>
    public bool CheckScratch_GetDice()
    {
        if (!Global.scratchData.getNewDiceCount || _scratch_GetDice_Checked)
            return false;
        Audio.PlaySound("GetCollectMoveClip");
        Global.scratchData.getNewDiceCount = false;
        _scratch_GetDice_Checked = true;
        return WantsDiceNotice
            && Popups.F_WaitForShowAlert(EM_AlertStyle.Scratch_GetDice, 1.5f, "", _callBackTarget, _callBackParam);
    }

    public bool SimleCheckScratch_Enter() => Global.willEnterScratch;

    public bool SimpleCheckScratch_GetDice() => Global.scratchData.getNewDiceCount && WantsDiceNotice;

    static bool WantsDiceNotice =>
        World.Current.Settings.Text(GlobalDB.Scratch_GetDice_Notify).ToLowerInvariant() is "" or "true";
}
