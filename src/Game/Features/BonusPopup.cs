namespace Game.Features;

/// <summary>A wheel or a pick game. The server has decided it; the popup plays it out to its end, whatever the back button says.</summary>
public abstract class BonusPopup : MachinePopup
{
    AudioSourceItem? m_music;

    /// <summary>A popup is told again when it returns from below another one. This one then goes on where it was.</summary>
    public override void F_ShowAlert(string Parameter)
    {
        if (Once())
            ShowAlert(Parameter);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId != EM_GAMEEVENT.EscCloseAlert)
            HandleEvent(EventId, Parameter1, Parameter2);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopMusic();
    }

    /// <summary>Shows one of some pages and hides the others.</summary>
    protected static void ShowOnly(Node? page, params ReadOnlySpan<Node> pages)
    {
        foreach (Node each in pages)
            each.SetActive(each == page);
    }

    protected static AudioSourceItem? Play(string sound) => MachineArt.Play(sound);

    /// <summary>Plays a sound and tells its seconds; 0 when it isn't heard.</summary>
    protected static float PlayTimed(string sound) => Play(sound)?.Clip?.Seconds ?? 0;

    /// <summary>The popup's one tune, which ends with it at the latest.</summary>
    protected void PlayMusic(string tune, bool loop = true)
    {
        StopMusic();
        m_music = Audio.AsTune(MachineArt.Play(tune, loop));
    }

    protected void LowerMusic() => m_music?.Volume = 0.5f;

    protected void StopMusic() => Audio.StopAndReleaseSound(ref m_music);

    protected static void HushMachine(bool isHushed = true) => SceneMusic.SetVolume(isHushed ? 0 : 10);

    /// <summary>The four usual jackpots by the numbers 1 to 4.</summary>
    protected static JackpotTier? TierOf(int number) =>
        number switch { 1 => JackpotTier.Mini, 2 => JackpotTier.Minor, 3 => JackpotTier.Major, 4 => JackpotTier.Grand, _ => null };

    /// <summary>The word for a jackpot that its popup understands.</summary>
    protected static string NameOf(JackpotTier tier) => tier == JackpotTier.Mini ? "Min" : tier.ToString();

    /// <summary>The jackpot's own popup shows the amount and pays it.</summary>
    /// <param name="tier">As that popup names them: "Min", "Minor", "Maxi", "Major", "Grand".</param>
    protected static void AwardJackpot(string tier, long coins)
    {
        Machine.OnceRewardNum = coins;
        Popups.F_ShowAlert(EM_AlertStyle.ComJackPotBonus, tier);
    }

    /// <summary>Lets the console go on, unless a collecting bar still has something to show and will do that itself.</summary>
    protected static void AllowSpin()
    {
        if (Slots.StartRewardTopCollectNum == 0)
            Send(EM_GAMEEVENT.CanSpin);
        else
            Log.Info("The next spin waits for a collecting bar.");
    }
}
