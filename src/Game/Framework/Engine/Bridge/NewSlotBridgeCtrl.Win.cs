using static Game.Core.EM_GAMEEVENT;
using static Game.Core.EM_WinRewardAudioStyle;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: the win is counted, sounds as large as it is, and goes to the balance.</summary>
public partial class NewSlotBridgeCtrl
{
    static readonly string[] s_shouts = ["amazing1", "greatwin", "impressive1", "nice", "sweet3", "terrific", "winning"];
    static readonly string[] s_bigShouts =
        ["amazing", "congratulations3", "incredable3", "unblievable3", "youareamazing3", "youareunstoppable1"];

    /// <summary>The jackpot among the win.</summary>
    long jackpotWin;

    /// <summary>Coins that the balance doesn't show yet.</summary>
    long NeedAddMoney;

    AudioSourceItem? m_WinAudioSource;

    /// <summary>From each of these multiples of the bet on a win has a tier; the sound of the machine, and the built-in one.</summary>
    static (float from, EM_WinRewardAudioStyle tier, string own, string sound)[] Tiers => FreeSpins.IsInFreespin || FreeSpins.IsOuterFreespin
        ?
        [
            (Global.midmidWin_freespin_Limit, midWin, "", "MidWin_freespin"),
            (Global.smallWin_freespin_Limit, midmidWin, "", "midmidWin_freespin"),
            (Global.smallsmallWin_freespin_Limit, smallWin, "", "smallWin_freespin"),
            (Global.tinyWin_freespin_Limit, smallsmallWin, "", "smallsmallWin_freespin"),
            (Global.tinytinyWin_freespin_Limit, tinyWin, "", "tinyWin_freespin"),
            (0, tinytinyWin, "", "tinytinyWin_freespin"),
        ]
        :
        [
            (Global.midmidWin_Limit, midWin, "midWin", "MidWin"),
            (Global.smallWin_Limit, midmidWin, "midmidWin", "MidMidWin"),
            (Global.smallsmallWin_Limit, smallWin, "smallWin", "SmallWin"),
            (Global.addWin_Limit, smallsmallWin, "smallsmallWin", "SmallSmallWin"),
            (Global.addAddWin_Limit, addWin, "AddWin", "AddWin"),
            (Global.tinyWin_Limit, addAddWin, "AddAddWin", "AddAddWin"),
            (Global.tinytinyWin_Limit, tinyWin, "tinyWin", "TinyWin"),
            (0, tinytinyWin, "tinytinyWin", "TinyTinyWin"),
        ];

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
        float bet = Slots.V_PlayCost;
        if (winNum >= 10 * bet)
        {
            Shout(s_bigShouts, "10");
            Model.EM_WinRewardAudioStyle = none;
            Slots.m_BigWinShow = true;
            return (null, 0.1f);
        }
        if (winNum >= 5 * bet)
            Shout(s_shouts, "3");
        var (_, tier, own, builtIn) = Tiers.First(t => winNum >= t.from * bet);
        Model.EM_WinRewardAudioStyle = tier;
        Clip? sound = Files.Package?.Clip(own) ?? Audio.SearchDefaultAudioClip(builtIn);
        int seconds = (int)(sound?.Seconds ?? 0);
        TierTime(tier) = seconds + 1;
        return (sound, Math.Max(1, seconds));
    }

    static ref long TierTime(EM_WinRewardAudioStyle tier)
    {
        switch (tier)
        {
            case midWin: return ref Slots.m_MidWinTime;
            case midmidWin: return ref Slots.m_MidMidWinTime;
            case smallWin: return ref Slots.m_SmallWinTime;
            case tinyWin: return ref Slots.m_TinyWinTime;
            case tinytinyWin: return ref Slots.m_TinyTinyWinTime;
            default: return ref Slots.m_SmallSmallWinTime;
        }
    }

    /// <param name="music">Volume of the music meanwhile, in tenths.</param>
    void Shout(string[] shouts, string music)
    {
        if (Settings.V_Effect != 0)
            Audio.F_PlayNewAudioClip(Audio.SearchDefaultAudioClip(shouts[World.Random.Next(shouts.Length)]));
        Send(SpinSound, music);
    }

    /// <summary>The spin that wins free spins adds nothing yet: its win is part of their total.</summary>
    bool AddMoney()
    {
        long coins = Take(ref NeedAddMoney);
        if (FreeSpins.IsEnterFreespin)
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
            string size = ((float)winNum / Slots.V_PlayCost) switch { >= 100 => "3", >= 50 => "2", >= 20 => "1", _ => "0" };
            if (!Open(EM_AlertStyle.BigWinNew, size, nameof(CloseBigWin)))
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
