using System.Xml;
using Game.Features;
using Game.Framework.Engine.Bridge;
using Game.Framework.Reels;

namespace Game.Framework.Engine;

/// <summary>Here: a spin, from the request to the end of all that follows.</summary>
public partial class NewSlotCtrl
{
    /// <summary>The reels are on their way back to the result that had won the free spins or respins.</summary>
    public bool IsResetToPreView;

    /// <summary>The last answer.</summary>
    public XmlDocument m_xmlDoc = new();

    /// <summary>The checks at the machine's entry are no spin.</summary>
    bool canHandleNew_BridgeFlowComplete;

    // A view or play type that shows its own respins switches these off.
    public bool PlayWinLineAmiEnable { get; set; } = true;
    public bool PlayWinAnimEnable { get; set; } = true;

    public void NoticeStartSpin() => newSlotView.StartSpinFlow(() =>
    {
        if (!Slots.V_MoneyNotEnough)
            StartReels();
        RequestSpinResult();
    });

    void StartReels() =>
        newSlotView.DoStartSpin(new(false, true, Model.typeViewConfigVo.stopAnchorType, Model.typeViewConfigVo.stopEffect));

    public void RequestSpinResult()
    {
        PostAloud("spin", RespondSpinResult, Slots.TakeSpinForm());
        Phone.AllSpinNum++;
        if (!Slots.IsFree)
            Phone.AllSpinBet += Model.curSelMult;
    }

    public void RespondSpinResult(string xml, XmlDocument? tmpXmlDoc)
    {
        bool isAnswered = Reply.Open(xml, tmpXmlDoc, out Reply root);
        if (!this.Exists())
        {
            if (isAnswered)
                Player.TakeBalance(root["result"]);
            return;
        }
        bool hasResult = isAnswered && root["result"].Exists;
        if (hasResult && Slots.V_MoneyNotEnough)    // but the server knows of more coins than the game
        {
            Slots.V_MoneyNotEnough = false;
            StartReels();                           // before there is a result, as they forget the last one
        }
        if (hasResult && TakeResult(xml, root.Document))
            ShowResult();
        else
            TakeSpinBack();
    }

    /// <summary>Each of these builds on those before it; whatever goes wrong, the reels must not roll for ever.</summary>
    bool TakeResult(string xml, XmlDocument document)
    {
        try
        {
            m_xmlDoc = document;
            Model.ParseSpinResult(xml);
            NewSlotBridgeCtrl.Instance.OrNull()?.OldReslutDecode(xml, document);
            JackpotCtrl.Instance.OrNull()?.UpdateJackPotData();
            FreespinManager.Instance.UpdateFreeSpinState();
            FreespinManager.Instance.CheckAndUpdateState();
            KeepRespins();
            Model.CheckChangeResult();
            return true;
        }
        catch (Exception error)
        {
            Log.Error("The result of the spin can't be read", error);
            return false;
        }
    }

    void ShowResult()
    {
        float seconds = 0;
        if (Slots.breakingNews && Slots.V_BeforeBigWinEff2 != -1)
        {
            seconds = Slots.V_BeforeBigWinTime2;
            Popups.F_ShowAlert(EM_AlertStyle.BreakingNews, "", null, "");
        }
        m_waits.After(seconds, StopReels);
    }

    void StopReels()
    {
        newSlotView.ShowSpinResult();
        if (FreespinManager.Instance.IsEnterFreespin || RespinManager.Instance.IsEnterRespin)
            Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        Send(EM_GAMEEVENT.slotsResultOk3);
    }

    /// <summary>No result: the reels stop on anything, and the stake goes back.</summary>
    void TakeSpinBack()
    {
        Player.ReturnStake();
        bool hasBegun = !Slots.V_MoneyNotEnough;
        if (hasBegun)
            newSlotView.ShowSpinResult();       // they tell themselves when they have stopped
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        Send(EM_GAMEEVENT.slotsResultOk3);
        if (!hasBegun)
        {
            Send(EM_GAMEEVENT.SpinEnd);
            Send(EM_GAMEEVENT.CanSpin3);
        }
        Send(EM_GAMEEVENT.LoseWebNet);
        Send(EM_GAMEEVENT.BackHomeClickState, "true");      // the end of the respins may be among what was lost
        Slots.AskState();
    }

    public bool CheckWinLine() => Model.spinResult is { CheckHaveLine: true } && newSlotView.IsMainSlot && HasStoppedOnResult;

    public bool CheckWinAnim() => Model.spinResult is { GetAllRewordIcon.Count: > 0 } && newSlotView.IsMainSlot && HasStoppedOnResult;

    /// <summary>After a failed request the reels stop on anything, and the last result isn't theirs.</summary>
    bool HasStoppedOnResult => !newSlotView.slotColumns.Any(column => column.startChangeIconIndex == -1);

    /// <summary>The spin has won a jackpot. Of several records of a play type the first one counts.</summary>
    public bool CheckJackPot() => Model.spinResult?.FirstRecords.Any(record => record.WonJackpot) == true;

    public void PlayWinLineAmi()
    {
        if (PlayWinLineAmiEnable)
            newSlotView.PlayWinLineAmi();
    }

    public float PlayWinAnim() => PlayWinAnimEnable ? newSlotView.PlayAllRewordIconAmi() : 0;

    /// <summary>Tells the console which line is shown; during free spins it shows their win instead.</summary>
    public static void SendPlayLineInfoEvent(string info, string lineType)
    {
        if (!FreespinManager.Instance.IsInFreespin)
            Send(EM_GAMEEVENT.SlotFramework_PlayWinLineInfo, info, lineType);
    }

    /// <summary>All is done; returns the seconds until the next spin is allowed.</summary>
    public float New_BridgeFlowComplete()
    {
        float seconds = canHandleNew_BridgeFlowComplete ? newSlotView.New_BridgeFlowComplete() : 0;
        canHandleNew_BridgeFlowComplete = true;
        return seconds;
    }

    /// <summary>When free spins or respins are over, some machines show again what had won them.</summary>
    public void ResetToFreespinPre()
    {
        if (!Model.returnFreespinPreView || FreespinManager.Instance is { IsInFreespin: true, IsOuterFreespin: false })
            return;
        RespinManager respins = RespinManager.Instance;
        bool freeSpinsEnd = FreespinManager.Instance.IsOuterFreespin && Model.freeSpinTriggerResult != null;
        if (!freeSpinsEnd && !(respins.IsOutterRespin && respins.showTriggerView && Model.reSpinTriggerResult != null))
            return;
        IsResetToPreView = true;
        newSlotView.ResetToFreespinPreView();
    }
}
