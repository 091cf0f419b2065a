using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Lanterns;

/// <summary>A reel of lanterns has won its jackpot and its bonus; closing pays both and begins the board anew.</summary>
public class VirizOriviza_GrandWin_pre : MachinePopup
{
    /// <summary>Mini, Minor, Grand.</summary>
    public List<Node> winType = [];
    public Label lb_jackpotWin = null!, lb_colWin = null!;

    AudioSourceItem? m_fanfare;
    long m_unpaid;

    protected override void ShowAlert(string Parameter)
    {
        if (NewSlotModel.Instance.spinResult?.Play<PlayType213Parse>() is not { } won)
            return;
        m_unpaid = FreespinManager.Instance.IsInFreespin ? 0 : won.finalWin;       // free spins pay it with their total
        (lb_jackpotWin.Text, lb_colWin.Text) = ($"{won.winJackpotValue * won.freespinRate:n0}", $"+{won.goldValue * won.freespinRate:n0}");
        (winType.ElementAtOrDefault(-won.winJackPotType - 1) ?? winType[0]).SetActive(true);
        m_fanfare = Audio.AsTune(MachineArt.Play("JackpotAlert"));
        CloseInAutoSpins();
    }

    public override void OnClickClose()
    {
        if (m_unpaid > 0)
            CountPrize(m_unpaid);      // the balance has had it since the reply
        m_unpaid = 0;
        m_fanfare?.Stop();
        NewSlotCtrl.Instance.OrNull()?.GetPlayType<PlayType_VirizOriviza_pre>()?.ResetAfterJackpot();
        Close(EM_AlertRetVal.Cancel);
    }

    [Unused("the popup only pays out")]
    public void OnClickFBLike() => Phone.F_LikeUs();

    [Unused("the popup only pays out")]
    public void OnClickSupport() => Phone.F_SupportUser();

    [Unused("the popup only pays out")]
    public void OnClickEmail() => Phone.F_SendEmail();
}
