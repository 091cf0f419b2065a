using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Reels.Results;
using Game.MiniGames;

namespace Game.PlayTypes;

/// <summary>A machine's wheel, which a play entry of the spin fills and stops; the next spin waits until it has been played.</summary>
public abstract class ToldWheelPopup : BonusPopup
{
    /// <summary>The sections of that entry.</summary>
    protected Fields m_told;

    protected abstract PlayType Entry { get; }

    protected abstract void Fill();

    protected override void ShowAlert(string Parameter)
    {
        Dim(0.8f);
        if (NewSlotModel.Instance.spinResult?.GetPlayByType(Entry) is not { } play)
        {
            Invoke(nameof(Finish), 0);
            return;
        }
        m_told = play.Sections;
        HushMachine();
        Fill();
    }

    public void Finish()
    {
        HushMachine(false);
        MiniGameMamager.Instance.MiniGamePlayEnd();
        Close();
    }
}
