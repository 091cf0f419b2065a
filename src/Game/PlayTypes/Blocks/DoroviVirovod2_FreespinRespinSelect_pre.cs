using System.Xml;
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.Bridge;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Blocks;

/// <summary>Lets the player choose between respins and free spins, and begins what the server then grants.</summary>
public class DoroviVirovod2_FreespinRespinSelect_pre : BonusPopup
{
    /// <summary>Its parameter when the choice was left at the last visit.</summary>
    public const string Login = "login";

    const int Respins = 1, FreeSpins = 2;
    const float TransitionTime = 5.1f;

    public Label respinCount = null!, freespinCount = null!;

    /// <summary>Light for what is chosen, and shade for the other.</summary>
    public Node respinSelectEft = null!, freespinSelectEft = null!, markRespin = null!, markFreespin = null!;

    /// <summary>Leads into the free spins.</summary>
    public Template? guoDu;

    string _mark = "";
    bool m_isAsking;

    static NewSlotModel Model => NewSlotModel.Instance;

    /// <summary>The choice that the machine remembers as open.</summary>
    public static PlayType158Parse? SavedOffer =>
        Machine.new_Filed3 is { Length: > 0 } saved && new PlayType158Parse(saved) is { freespinTime: > 0, respinTime: > 0 } offer ? offer : null;

    protected override void ShowAlert(string Parameter)
    {
        _mark = Parameter;
        if ((Model.spinResult is { } result ? result.Play<PlayType158Parse>() : SavedOffer) is { } offer)
            (respinCount.Text, freespinCount.Text) = (offer.respinTime.ToString(), offer.freespinTime.ToString());
        Model.spinResult?.RemovePlayTypeData(PlayType.Type_158_DoroviVirovod2_FreespinRespinSelect);
        Play("vivodorid-4-selectafeature");
    }

    public void OnBtnRespinClick() => RequestSelect(Respins);

    public void OnBtnFreespinClick() => RequestSelect(FreeSpins);

    void RequestSelect(int select)
    {
        if (m_isAsking)
            return;
        Mark(select);
        Post("selectSpin", RequestCallback, ("selectId", select), ("sid", Model.curMissonId));
    }

    /// <param name="select">0 for none.</param>
    void Mark(int select)
    {
        m_isAsking = select != 0;
        respinSelectEft.SetActive(select == Respins);
        markFreespin.SetActive(select == Respins);
        freespinSelectEft.SetActive(select == FreeSpins);
        markRespin.SetActive(select == FreeSpins);
    }

    void RequestCallback(string xml, XmlDocument? document)
    {
        if (!this.Exists())
            return;
        if (Web.IsPlayedElsewhere)
        {
            Machine.new_Filed3 = null;
            Slots.BeginAnew(betweenSpins: true);
            Close(EM_AlertRetVal.Cancel);
            Send(EM_GAMEEVENT.SpinEndRuleCheckAgain, "0", _mark == Login ? "true" : null);
            return;
        }
        if (!Reply.Open(xml, document, out Reply root) || !root["respin"].Exists && !root["result"].Exists)
        {
            Mark(0);        // the server hasn't heard it: he chooses again
            TellIfLost(onTop: true);
            return;
        }

        Machine.new_Filed3 = null;
        NewSlotBridgeCtrl.Instance.OrNull()?.FreeSpinAnalysis(xml, root.Document);
        bool isRespin = root["respin"].Exists;
        if (isRespin)
            BeginRespins(root["respin"].Int("count"));
        else
        {
            FreespinManager.Instance.IsEnterFreespin = true;
            Model.RecordFreeSpinTriggerResult();
        }
        Slots.V_LastWin = isRespin ? Model.GetWin() : 0;        // it is in the coins already, and no part of what free spins win
        Close(EM_AlertRetVal.Cancel);
        NewSlotCtrl.Instance.OrNull()?.StartRoutine(GoOn(isRespin, _mark == Login, guoDu));
    }

    static void BeginRespins(int count)
    {
        RespinManager respins = RespinManager.Instance;
        respins.RespinStateReset();
        (respins.respinLeftTime, respins.respinTotalTime, respins.IsEnterRespin) = (count, count, true);
        Machine.SetLockRespin(true);
        Model.RecordReSpinTriggerResult();
    }

    /// <param name="isAnew">No spin was before it, so all that follows one begins anew.</param>
    static IEnumerator<Wait> GoOn(bool isRespin, bool isAnew, Template? transition)
    {
        yield return Wait.Seconds(0.5f);
        Send(EM_GAMEEVENT.BackHomeClickState, "false");
        if (!isRespin)
        {
            ScreenEffect.Play(transition, TransitionTime, "AudioFreeSpinAfterStart");
            yield return Wait.Seconds(TransitionTime);
            Send(EM_GAMEEVENT.FreespinChangBg, "MainBg2");
        }
        Send(EM_GAMEEVENT.SpinEndRuleCheckAgain, "0", isAnew ? "true" : null);
    }
}
