using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Roses;

/// <summary>What the respins of roses have won, and how much of it were jackpots.</summary>
public class RavudureVoruve_Respin_End_pre : MachinePopup
{
    public Label countLabel = null!, countJackpotLabel = null!, countWinLabel = null!;

    AudioSourceItem? _audioSource;
    long m_unpaid;

    protected override void ShowAlert(string Parameter)
    {
        long jackpots = NewSlotModel.Instance.spinResult?.Play<PlayType140Parse>()?.jackpotTotalValue ?? 0;
        m_unpaid = Math.Max(0, RespinManager.Instance.RespinTotal);
        (countLabel.Text, countJackpotLabel.Text, countWinLabel.Text) = ($"{m_unpaid:n0}", $"{jackpots:n0}", $"{m_unpaid - jackpots:n0}");
        _audioSource = MachineArt.Play("RespinEndClip");
        CloseInAutoSpins();
    }

    public void OnButtonClick() => OnClickClose();

    public override void OnClickClose()
    {
        CountPrize(Take(ref m_unpaid));
        Close(EM_AlertRetVal.Cancel);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _audioSource?.Stop();
    }
}
