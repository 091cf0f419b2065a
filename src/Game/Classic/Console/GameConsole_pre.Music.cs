using Game.Features;

namespace Game.Classic.Console;

/// <summary>The music of a machine: its background, what plays while the reels turn and a while after, and both in free spins.</summary>
public partial class GameConsole_pre
{
    const string SpinMusic = "Spin", RespinMusic = "RespinNewBg", FreeSpinMusic = "FreeSpin";

    /// <summary>Seconds before its end at which the music after a spin becomes soft.</summary>
    const float Fading = 2;

    /// <summary>How loud the machine's background is between spins, and how much of that it gains or loses in a second.</summary>
    const float Soft = 0.35f, Swelling = 1.5f;

    /// <summary>A machine may have one of its own.</summary>
    public Clip? ClickspinSound;

    Clip? m_SpinAudio, m_FreeSpinAudio, m_BGSoundAudio, m_BGFreeAudio, m_AudioMan;
    AudioSourceItem? m_SpinSource, m_FreeSpinSource, m_BGSoundSource, m_BGFreeSource;

    // the music after a spin
    bool m_DelayPause, m_DelayPause3;
    float m_DelayPauseAll = 8, m_DelayPauseGo;

    // the music on entry and after free spins, unless a spin comes first
    bool m_DelayPause2 = true;
    float m_DelayPauseGo2;
    public float m_DelayPauseAll2 = 4;

    // the background is full while the reels turn, and soft between spins
    bool m_isLively;
    float m_musicVolume = 1, m_swell;
    bool m_isOff;               // by the player

    static bool PlaysFreeSpins => Slots.V_FreeSpinNum > 0 && TutorialDone;

    Clip? FindClip(string name, bool optional = false) =>
        name == "" ? null : Files.F_GetAudioClipInResPack(Machine.name, name, optional: optional);

    public void InitScenceSpinEff()
    {
        m_PlusBtnAudio = Audio.F_GetResAudioClip("Sound/UI/ClickPlus");
        m_MinusBtnAudio = Audio.F_GetResAudioClip("Sound/UI/ClickMinus");
        m_SpinAudio = FindClip(SpinMusic);
        m_FreeSpinAudio = FindClip(FreeSpinMusic);
        m_BGSoundAudio = FindClip(Slots.V_BGSound);
        m_BGFreeAudio = FindClip(Slots.V_BGFreeSound);
        ClickspinSound = FindClip("clickspinSound", optional: true) ?? ClickspinSound;
    }

    /// <summary>The machine's voice greets the player.</summary>
    public void AudioManEnter()
    {
        m_AudioMan = FindClip("AudioMan", optional: true);
        if (m_AudioMan != null)
            Audio.F_PlayNewAudioClip(m_AudioMan);
    }

    /// <summary>Goes on with a loop, or starts it.</summary>
    static void Loop(ref AudioSourceItem? source, Clip? clip, Tune kind = Tune.Reels)
    {
        if (source is { IsPlaying: true } && source.Clip == clip)
            source.Paused = false;
        else if (clip != null)
            source = Audio.AsTune(Audio.F_PlayNewAudioClip(clip, IsLoop: true), kind);
    }

    static bool IsHeard(AudioSourceItem? source) => source is { IsPlaying: true, Paused: false };

    public void PlayBGMusicWhenEnterGame()
    {
        if (Slots.V_IfTurntableFreeSpin || Slots.V_IfTurntableFreeSpin2)
            return;
        if (m_BGFreeAudio != null && (Slots.V_FreeSpinNum > 0 || Slots.V_FirstEndFreeSpin) && TutorialDone)
            PlayFreeBackground();
        else if (!PlaysFreeSpins || !PlayFreeSpinMusic())
            PlayBackground();
    }

    void PlayBackground()
    {
        Loop(ref m_BGSoundSource, m_BGSoundAudio, Tune.Place);
        TurnBackground();
    }

    void PlayFreeBackground()
    {
        if (m_BGFreeAudio is null)
            return;
        m_BGSoundSource?.Stop();
        Loop(ref m_BGFreeSource, m_BGFreeAudio, Tune.Place);
    }

    public void PlaySpinEff()
    {
        m_DelayPause2 = false;      // else it would tell of free spins before the reels do
        if (PlaysFreeSpins)
        {
            PlayFreeBackground();
            if (m_BGFreeAudio != null ? Slots.V_BGAndSpinMusic == "" : PlayFreeSpinMusic())
                return;
        }
        else
        {
            PlayBackground();
            m_isLively = true;
            if (m_BGSoundAudio != null && Slots.V_BGAndSpinMusic == "" && !HasRespinMusic)
                return;
            if (FunctionUtil.IsNewFramework() && IsInInnerRespin && !Global.PlaySpinBgmInRespin)
            {
                StopFreeSpinBGEff();
                return;
            }
        }
        PlaySpinSound();
    }

    /// <summary>The music has been changed for respins. It rests while their symbols settle, and nothing else plays then but under a popup.</summary>
    bool HasRespinMusic => m_SpinAudio?.Name == RespinMusic;

    /// <summary>The reels' own loop plays, which other music would disturb.</summary>
    static bool IsRespinLoopOn => World.Current.Find<SlotsAndRewardMgr>("SlotsAndReward") is { IsRespinSoundOn: true };

    static bool IsInInnerRespin => RespinManager.Instance is { IsInRespin: true, IsOutterRespin: false };

    bool PlayFreeSpinMusic()
    {
        if (m_FreeSpinAudio is null)
            return false;
        if (!IsHeard(m_FreeSpinSource))
        {
            StopSpinEff();
            PlayFreespinBgSound();
        }
        return true;
    }

    public void PlaySpinSound()
    {
        if (IsHeard(m_SpinSource))
            return;
        StopFreeSpinBGEff();
        Loop(ref m_SpinSource, m_SpinAudio);
    }

    public void PlayFreespinBgSound()
    {
        if (!IsInInnerRespin || Global.FreespinRespinUseSameBGM)
            Loop(ref m_FreeSpinSource, m_FreeSpinAudio);
    }

    public void StopSpinEff()
    {
        m_FreeSpinSource?.Stop();
        m_SpinSource?.Stop();
    }

    public void StopFreeSpinBGEff()
    {
        if (Slots.V_FreeSpinNum < 1)
            m_BGFreeSource?.Stop();
    }

    public void PauseSpinEff()
    {
        m_SpinSource?.Paused = true;
    }

    void SetMusicVolume(float volume)
    {
        m_musicVolume = volume;
        foreach (AudioSourceItem? source in (AudioSourceItem?[])[m_SpinSource, m_FreeSpinSource, m_BGFreeSource])
            source?.Volume = volume;
        TurnBackground();
    }

    void Swell()
    {
        float aim = m_isLively ? 1 : Soft;
        if (m_BGSoundSource is null || m_swell == aim)
            return;
        float step = Swelling * World.Delta;
        m_swell += Math.Clamp(aim - m_swell, -step, step);
        TurnBackground();
    }

    /// <summary>Between spins it is soft enough to need no lowering for a win.</summary>
    void TurnBackground() => m_BGSoundSource?.Volume = Math.Min(m_musicVolume, m_swell);

    /// <param name="isTaken">A popup takes over the sound, or the player has switched it off.</param>
    void OnChangeSound(bool isTaken)
    {
        bool wasOff = m_isOff;
        m_isOff = Settings.V_Effect == 0;
        if (!isTaken)
        {
            if (wasOff)
                PlayBGMusicWhenEnterGame();
            return;
        }
        StopFreeSpinBGEff();
        StopSpinEff();
        if (m_isOff)
            m_BGSoundSource?.Stop();
    }

    void BeginMusicHold()
    {
        bool won = Slots.V_RewardStyle != EM_RewardStyle.noReward;
        bool goesOn = won && (Slots.V_DiamondBarName == "" ? Slots.V_JackPotValue || Slots.V_IfReveal : Slots.V_IfGetDiamond);
        if (Slots.V_NoWin == "0" && goesOn)
            return;
        HoldMusicFor(Slots.V_NoWin == "0" && !won ? 5 : 8);
    }

    void HoldMusicFor(float seconds) => (m_DelayPause, m_DelayPause3, m_DelayPauseGo, m_DelayPauseAll) = (true, true, 0, seconds);

    /// <summary>A show follows that needs the music.</summary>
    public void DelaySpin(int seconds)
    {
        if (m_DelayPause)
        {
            m_DelayPauseAll += seconds;
            return;
        }
        if (!Slots.V_MoneyNotEnough)
            PlaySpinEff();
        HoldMusicFor(seconds);
    }

    /// <summary>After the reels have stopped the music goes on, becomes soft and rests until the next spin.</summary>
    void HoldMusic()
    {
        m_BGSoundSource?.Paused = HasRespinMusic && Machine.RespinSpinNumNow > 0 && !Popups.HasPopups;
        Swell();
        if (HasPassed(ref m_DelayPause2, ref m_DelayPauseGo2, m_DelayPauseAll2))
        {
            (m_isLively, m_swell) = (false, Math.Min(m_swell, Soft));
            PlayBGMusicWhenEnterGame();
        }
        if (m_DelayPause && m_DelayPause3 && m_DelayPauseGo > m_DelayPauseAll - Fading)
        {
            m_isLively = false;     // it swells down first
            if (m_BGSoundSource is null || m_swell <= Soft)
            {
                m_DelayPause3 = false;
                Turn(3);
            }
        }
        if (!HasPassed(ref m_DelayPause, ref m_DelayPauseGo, m_DelayPauseAll))
            return;
        (m_isLively, m_swell) = (false, Soft);
        Turn(10);
        PauseSpinEff();
    }

    /// <summary>A show that has silenced the music ends that itself.</summary>
    void Turn(int tenths)
    {
        if (m_musicVolume > 0)
            SceneMusic.SetVolume(tenths);
    }

    public void ChangeReSpinSound()
    {
        if (m_SpinAudio is null || HasRespinMusic)
            return;
        ChangeReSpinSound2();
        PlaySpinEff();
    }

    public void ChangeReSpinSound2() => SwapSpinMusic(RespinMusic);

    public void ChangeSpinSound() => SwapSpinMusic(SpinMusic);

    /// <summary>Respins have music of their own, where the machine has any.</summary>
    void ChooseSpinMusic()
    {
        if (Machine.RespinSpinNumNow > 0)
            ChangeReSpinSound2();
        else
            ChangeSpinSound();
    }

    void SwapSpinMusic(string name)
    {
        if (m_SpinAudio is null || m_SpinAudio.Name == name || FindClip(name, optional: true) is not { } clip)
            return;
        m_SpinSource?.Stop();
        m_SpinSource = null;
        m_SpinAudio = clip;
    }

    /// <summary>A respin is due: the music ends, and the next spin begins with the machine's usual one.</summary>
    public void ResetSpinMusic()
    {
        Audio.StopAndReleaseSound(ref m_SpinSource);
        InitScenceSpinEff();
    }

    /// <summary>Wheels and features bring music for their free spins.</summary>
    public void ChangeFreeSpinAudio(Clip clip)
    {
        if (m_FreeSpinAudio == clip)
            return;
        bool isHeard = IsHeard(m_FreeSpinSource);
        m_FreeSpinSource?.Stop();
        m_FreeSpinAudio = clip;
        if (isHeard)
            PlayFreespinBgSound();
    }

    void OnRespinBonus()
    {
        ChangeSpinSound();
        Invoke(nameof(WinNumChange), 1);
    }
}
