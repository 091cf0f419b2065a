using Game.Features;
using static Game.Core.EM_GAMEEVENT;
using static Game.Core.EM_WinRewardAudioStyle;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: the win is counted, sounds as large as it is, and goes to the balance.</summary>
public partial class NewSlotBridgeCtrl
{
    /// <summary>The jackpot among the win.</summary>
    long jackpotWin;

    /// <summary>Coins that the balance doesn't show yet.</summary>
    long NeedAddMoney;

    AudioSourceItem? m_WinAudioSource;

    /// <summary>Lets the console count the win for as long as its sound lasts.</summary>
    bool Account()
    {
        Slots.V_LastWin = Model.GetWin();
        (Clip? sound, float seconds) = SetWinStyleHandler();
        if (View.HasTurn(AfterSpin.Coins))
            View.TakeTurn(AfterSpin.Coins);
        bool isBig = Model.EM_WinRewardAudioStyle == none;
        if (!isBig && sound != null)
            m_WinAudioSource = Audio.F_PlayNewAudioClip(sound);
        if (!isBig && ShowFreeSpin!.m_isPanelShow)
        {
            Send(GoldChangeSpec); // the free spins' panel counts, and goes on with the chain
            return true;
        }
        if (!isBig)
        {
            NeedAddMoney = winNum;
            Send(StartAddGold, $"{winNum}_{jackpotWin}", seconds.ToString());
        }
        if (_canSkip)
            Send(CanSkip);
        return GoOn(seconds);
    }

    /// <summary>Finds the win's tier, its sound and the seconds to count.</summary>
    (Clip? sound, float seconds) SetWinStyleHandler()
    {
        WinTier.Cheer(winNum);
        WinTier? tier = WinTier.Of(winNum);
        Model.EM_WinRewardAudioStyle = tier?.Size ?? none;
        if (tier != null)
            return (tier.Clip, tier.Seconds);
        Slots.m_BigWinShow = true;
        return (null, 0.1f);
    }

    /// <summary>The spin or respin that wins free spins adds nothing yet: its win is part of their total.</summary>
    bool AddMoney()
    {
        long coins = Take(ref NeedAddMoney);
        if (FreeSpins.IsEnterFreespin || Slots.V_FreeSpinNum > 0)
            return GoOn(0);
        CountIntoCoins(coins);
        return GoOn(0.2f);
    }

    /// <summary>The balance takes a second, and clinks: not in automatic spins, where it would do so all the time.</summary>
    static void CountIntoCoins(long coins)
    {
        CountWin(coins, "1");
        if (coins > 0 && !Global.IsInAutoSpinState)
            Audio.PlaySound("coinsCollect", needStopPreClip: false);
    }

    bool OpenBigWin()
    {
        float seconds = View.HasTurn(AfterSpin.FreeSpinRate) && FreeSpins.IsInFreespin ? View.TakeTurn(AfterSpin.FreeSpinRate) ?? 0 : 0;
        m_waits.After(seconds, () =>
        {
            if (!Open(EM_AlertStyle.BigWinNew, $"{WinTier.BigWin(winNum) - 1}", nameof(CloseBigWin)))
                CloseBigWin();
        });
        return true;
    }

    public void CloseBigWin()
    {
        if (ShowFreeSpin.OrNull() is not { m_isPanelShow: true } && !FreeSpins.IsEnterFreespin)
        {
            CountIntoCoins(winNum);
            Send(StartAddGold, $"{winNum}_{jackpotWin}", "1");
        }
        CloseAlertAndCheckNext();
    }

    /// <summary>The player doesn't wait for the end of the count.</summary>
    void StepWinBonus() => Audio.StopAndReleaseSound(ref m_WinAudioSource);

    /// <summary>Animates the symbols; the spin that wins free spins or respins waits for them.</summary>
    static bool PlayWinAnim()
    {
        float seconds = Ctrl.PlayWinAnim();
        return GoOn(FreeSpins.IsEnterFreespin || Respins.IsEnterRespin ? seconds : 0);
    }
}
