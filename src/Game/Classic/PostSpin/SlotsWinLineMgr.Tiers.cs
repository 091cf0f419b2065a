using static Game.Core.EM_WinRewardAudioStyle;

namespace Game.Classic.PostSpin;

/// <summary>How large a win is against the bet, and how that sounds. The clips' lengths set the pace of counting and showing.</summary>
public partial class SlotsWinLineMgr
{
    /// <summary>The names of the clips, in the order of the tiers.</summary>
    static readonly string[] s_tierClips = ["MidWin", "MidMidWin", "SmallWin", "SmallSmallWin", "AddWin", "AddAddWin", "tinyWin", "tinytinyWin"];

    static readonly string[] s_shouts = ["amazing1", "greatwin", "impressive1", "nice", "sweet3", "terrific", "winning"];
    static readonly string[] s_bigShouts =
        ["amazing", "congratulations3", "incredable3", "unblievable3", "youareamazing3", "youareunstoppable1"];

    readonly Clip?[] m_tierAudio = new Clip?[s_tierClips.Length];
    readonly AudioSourceItem?[] m_tierSources = new AudioSourceItem?[s_tierClips.Length];
    readonly HashSet<EM_WinRewardAudioStyle> m_playedTiers = [];
    bool m_hasFreeSpinSounds;

    const string Cheer = "Cheer";

    /// <summary>A big win or a shout has been started for this result.</summary>
    static bool HasCheered => Slots.SeenOfResult.Contains(Cheer);

    /// <summary>Loads the clips of the game or, while they run, of the free spins, which have no clips of their own for two tiers.</summary>
    public void UpdateWinEftSounds()
    {
        bool free = m_hasFreeSpinSounds = m_ControlMgr.IsInFreespin;
        for (var tier = midWin; tier < none; tier++)
        {
            bool isAdd = tier is addWin or addAddWin;
            if (free && isAdd)
                continue;
            string clip = s_tierClips[(int)tier] + (free ? "_freespin" : "");
            m_tierAudio[(int)tier] = Audio.GetAudioClip(clip);
            long seconds = (long)(m_tierAudio[(int)tier]?.Seconds ?? 1);
            TierTime(tier) = isAdd ? seconds : Math.Max(1, seconds);
        }
    }

    /// <summary>Whole seconds for which a win of this size is counted.</summary>
    static ref long TierTime(EM_WinRewardAudioStyle tier)
    {
        switch (tier)
        {
            case midWin: return ref Slots.m_MidWinTime;
            case midmidWin: return ref Slots.m_MidMidWinTime;
            case smallWin: return ref Slots.m_SmallWinTime;
            case smallsmallWin: return ref Slots.m_SmallSmallWinTime;
            case addWin: return ref Slots.m_AddWinTime;
            case addAddWin: return ref Slots.m_AddAddWinTime;
            case tinyWin: return ref Slots.m_TinyWinTime;
            default: return ref Slots.m_TinyTinyWinTime;
        }
    }

    /// <summary>The tier of a win; none when there is no win, or a big one.</summary>
    public EM_WinRewardAudioStyle CheckWinRewardNumUseAudio(float winNum)
    {
        ReadOnlySpan<(float Below, EM_WinRewardAudioStyle Tier)> tiers = m_ControlMgr.IsInFreespin
            ?
            [
                (Global.tinytinyWin_freespin_Limit, tinytinyWin), (Global.tinyWin_freespin_Limit, tinyWin),
                (Global.smallsmallWin_freespin_Limit, smallsmallWin),
                (Global.smallWin_freespin_Limit, smallWin), (Global.midmidWin_freespin_Limit, midmidWin), (Global.midWin_freespin_Limit, midWin),
            ]
            :
            [
                (Global.tinytinyWin_Limit, tinytinyWin), (Global.tinyWin_Limit, tinyWin), (Global.addAddWin_Limit, addAddWin), (Global.addWin_Limit, addWin),
                (Global.smallsmallWin_Limit, smallsmallWin), (Global.smallWin_Limit, smallWin), (Global.midmidWin_Limit, midmidWin),
                (Global.midWin_Limit, midWin),
            ];
        if (winNum > 0)
            foreach ((float below, EM_WinRewardAudioStyle tier) in tiers)
                if (winNum < below * Slots.V_PlayCost)
                    return tier;
        return none;
    }

    /// <summary>Plays the sound of a tier, once for each result.</summary>
    void PlayTierSound(EM_WinRewardAudioStyle tier)
    {
        if (Settings.V_Effect != 0 && m_playedTiers.Add(tier))
            m_tierSources[(int)tier] = Audio.F_PlayNewAudioClip(m_tierAudio[(int)tier]);
    }

    void StopTierSounds()
    {
        foreach ((AudioSourceItem? source, Clip? clip) in m_tierSources.Zip(m_tierAudio))
            if (source?.Clip == clip)       // else it plays something else by now
                source?.Stop();
        Array.Clear(m_tierSources);
    }

    /// <summary>The class of a big win, 1 to 4; 0 for all below ten times the bet. From five times on somebody cheers.</summary>
    public int CheckWinRewardNumUseAnim(float winNum)
    {
        float bets = winNum / Slots.V_PlayCost;
        if (bets >= 10)
            PlayBigBigWinRandomSound();
        else if (bets >= 5)
        {
            PlayBigWinRandomSound();
            WinNumFather?.Send("SetPlayEff");
        }
        return bets switch { >= 100 => 4, >= 50 => 3, >= 20 => 2, >= 10 => 1, _ => 0 };
    }

    void PlayBigWinRandomSound() => Shout(s_shouts, 3);

    void PlayBigBigWinRandomSound() => Shout(s_bigShouts, 10);

    /// <param name="music">Volume of the music meanwhile, in tenths.</param>
    void Shout(string[] shouts, int music)
    {
        if (Settings.V_Effect != 0)
        {
            Audio.F_PlayNewAudioClip(Audio.GetAudioClip(shouts[World.Random.Next(shouts.Length)]));
            FirstTimeInSpin(Cheer);
        }
        SceneMusic.SetVolume(music);
    }
}
