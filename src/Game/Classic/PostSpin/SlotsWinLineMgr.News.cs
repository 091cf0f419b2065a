using Game.Net;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Classic.PostSpin;

/// <summary>Here: big wins, and what is asked when the next spin is allowed.</summary>
public partial class SlotsWinLineMgr
{
    /// <summary>Celebrates a win of ten times the bet or more.</summary>
    /// <param name="fromMiniGame">The win of a pick game that is waiting to be credited, not of the spin.</param>
    bool IsPlayWinRewardAnim(long WinNum, string CallBack, bool fromMiniGame = false)
    {
        if (!fromMiniGame && HasCheered || CheckWinRewardNumUseAnim(WinNum) is not (> 0 and int size))
            return false;
        FirstTimeInSpin(Cheer);
        if (m_ControlMgr.PlatformType == EM_PlatformType.Amazon)
            m_ControlMgr.m_AmazonHelper.F_AddAchievement((int)(size == 1 ? AmazonHelper.EM_AchievementsId.bigWin5 : AmazonHelper.EM_AchievementsId.megaWin5));
        bool opens = Open(BigWinNew, $"{size - 1 + (fromMiniGame ? 4 : 0)}", CallBack);
        m_IfBigWin = opens && CallBack == nameof(CloseWinAnim);
        return opens;
    }

    /// <summary>A happy player may be asked for a rating later.</summary>
    public void CloseWinAnim()
    {
        m_IfBigWin = false;
        if (Player.V_IfRate != "1" && World.Random.Next(99) <= 9 && Player.V_Level >= 6)
            Settings.V_NeedShowRate = true;
        SpinEndShowWinRule();
    }

    public void PlayLevelAddCoinAnim() => Send(LevelUpAddCoinAinm, "0");

    public void PlayRaceAddCoinAnim() => Send(RaceEndAddCoinAinm);

    /// <summary>What the console asks for once the spin is released; false when a popup has opened, whose close makes it ask again.</summary>
    public bool CheckSpecEvent2()
    {
        if (Machine.IsInsideFeature || Machine.GloriousPlayMiniGameAll != null || Machine.AllPoseidonMiniGame != null)
        {
            Slots.EndActivity();
            Settings.V_RateCoins = 0;
            return true;
        }
        if (Settings.V_RateCoins != 0 && Phone.m_GooglePlayAdd != "" && Slots.V_AutoSpinNum <= 0)
            return !Open(GoToRate, end: nameof(CloseRateWin));
        if (Settings.SpinTurntable_base != "0")
            return !Open(SpinTurntable, end: nameof(CloseRateWin));
        if (Slots.M_RandomActivityType != "" && Slots.RandomActivityOnce && OpenRandomActivity(nameof(CloseRateWin)))
            return false;
        return !StartNext(RoundNews(nameof(CloseRateWin)));
    }

    public void CloseRateWin() => SpinEndShowWinRule2();

    public void SpinEndShowWinRule2() => Send(CanSpin2);

    public void CloseMaxIconShow() => SpinEndShowWinRule();

    public void CloseOneJackPotBonus() => SpinEndShowWinRule();

    public void CloseFreeBet() => SpinEndShowWinRule();
}
