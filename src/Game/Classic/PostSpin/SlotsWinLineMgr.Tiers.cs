using Game.Features;

namespace Game.Classic.PostSpin;

/// <summary>Here: the win sounds as large as it is.</summary>
public partial class SlotsWinLineMgr
{
    const string Cheer = "Cheer";

    AudioSourceItem? m_tierSource;

    /// <summary>A big win or a shout has been started for this result.</summary>
    static bool HasCheered => Slots.SeenOfResult.Contains(Cheer);

    /// <summary>Plays the sound of a tier, once for each result.</summary>
    void PlayTierSound(WinTier tier)
    {
        if (Settings.V_Effect != 0 && FirstTimeInSpin(tier.Sound))
            m_tierSource = Audio.F_PlayNewAudioClip(tier.Clip);
    }

    /// <summary>The class of a big win, 1 to 4; 0 for all below. The largest of these are cheered, too.</summary>
    public int CheckWinRewardNumUseAnim(float winNum)
    {
        int size = WinTier.BigWin(winNum);
        if (!WinTier.Cheer(winNum))
            return size;
        if (Settings.V_Effect != 0)
            FirstTimeInSpin(Cheer);
        if (size == 0)
            WinNumFather?.Send("SetPlayEff");
        return size;
    }
}
