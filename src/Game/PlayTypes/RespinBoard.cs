using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes;

/// <summary>Hold and spin on a panel of its own, which takes the place of the main reels for one round and goes with it.</summary>
public abstract class RespinBoard : HoldAndSpin
{
    const string Panel = "respinSlot", Backgrounds = "Game/SlotFrameworkProject/NewSlotsBg";

    /// <summary>Hides the change of panels.</summary>
    public Template? Eft_Pre_RespinGuodo;
    public float CostTime_RespinDuodu = 4;

    /// <summary>Flies from a cell into the win, and bursts there.</summary>
    public Template? flyIcon, Eft_Pre_GetReword;
    public Node Parent_GetReword_Eft = null!;
    public NumberAni winNumberAni = null!;
    public float duration_flyIcon = 0.3f, duration_AddCoin = 0.5f;

    /// <summary>Shows at the count of respins when the server has changed it.</summary>
    public Template? Eft_Pre_Cishu;
    public Node Parent_Cishu_Eft = null!;

    protected int leftTime;

    public static void Enter()
    {
        (NewSlotCtrl.Instance!.newSlotView as NewSlotView)?.PlayLineTimerCancel();
        NewSlotCtrl.Instance.CreateAndSwitchSubSlot(Panel, true);
    }

    /// <summary>Outside a round its beginning is announced, and nobody is asked to start it.</summary>
    public static void AwaitRound()
    {
        (Respins.showTriggerView, Respins.ShowAlertWhenTriggerRespin) = (false, true);
        Respins.ShowAlertPressStartRespin = Respins.RespinPressStartHadShow = false;
    }

    protected void BeginRound()
    {
        Send(EM_GAMEEVENT.ReSpinNewBGM2, "false");
        (Respins.ShowAlertWhenTriggerRespin, Respins.ShowAlertPressStartRespin) = (false, true);
        ShowNoPrizes();
        ShowGray();
        slotView.UpdateGrigPos();
        winNumberAni.SetLabel(0);
    }

    public override float StartResetExtendCallBackStart()
    {
        leftTime--;
        UpdateTimeInfo();
        Sound("RespinTimeChangeClip");
        return 0;
    }

    protected abstract void UpdateTimeInfo();

    public override void OneStopCallBack(int colIndex)
    {
        foreach (int cell in NewCells(colIndex))
            LockInFlash(cell, "IconAppearClip");
    }

    public void Play_Eft_CiShu() => Flash(Eft_Pre_Cishu, Parent_Cishu_Eft, 1);

    /// <summary>The prize of a cell leaves it for the win.</summary>
    protected void FlyOneLock(int cell, float seconds, Action? arrived = null)
    {
        slotView.GetIconByIndex(cell)?.CleanSimpleLabel();
        Replace(_lockMap, cell, null);
        Replace(_iconGoldAniMap, cell, null);
        Sound(PrizeOf(cell) < 0 ? "RespinIconJackpotExplodeClip" : "RespinIconFlyClip");
        Fly(flyIcon, cell, winNumberAni.Node, seconds)?.Destroy(seconds);
        After(seconds, () =>
        {
            Flash(Eft_Pre_GetReword, Parent_GetReword_Eft, 1);
            Sound("RespinIconExplodeClip");
            arrived?.Invoke();
        });
    }

    protected void Play_Eft_RespinGuoDu() => ScreenEffect.Play(Eft_Pre_RespinGuodo, CostTime_RespinDuodu, "RespinTransitionClip");

    /// <summary>Goes back to the main reels under the transition.</summary>
    /// <param name="covered">Seconds until it hides the board.</param>
    /// <param name="rest">Seconds from then until what follows the spin goes on: the board's own wait ends with the board.</param>
    protected void Leave(float covered, float rest)
    {
        Machine.SetLockRespin(false);
        AwaitRound();
        Model.ResetUnRollCols();
        Play_Eft_RespinGuoDu();
        After(covered, () =>
        {
            HideGray();
            NewSlotCtrl.Instance!.CleanSubSlot();
            var main = (NewSlotView)NewSlotCtrl.Instance.CreateAndSwitchSubSlot(NewSlotCtrl.MainSlot, true)!;
            main.UpdateLevelBg("MainBg", Backgrounds);
            main.UpdateSlotPanelBg("MainBg", Backgrounds);
            Send(EM_GAMEEVENT.FreespinChangBg, "MainBg");
            Send(EM_GAMEEVENT.BackHomeClickState, "true");
            main.HandlerInBridgeFlowEnd_EventType_Three(rest);
        });
    }
}
