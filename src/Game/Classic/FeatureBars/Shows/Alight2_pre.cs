namespace Game.Classic.FeatureBars.Shows;

/// <summary>A phoenix that also throws ingots with coins or a jackpot, and celebrates them when the reels have stopped.</summary>
public class Alight2_pre : Alight_pre
{
    const float Celebration = 3;

    /// <summary>Darken the reels while it throws, and for the ingots.</summary>
    public TweenAlpha hei = null!, hei2 = null!;

    static bool HasJackpot => Slots.AlightIconPos.Any(icon => icon.Value == Ingot && icon.Key.Contains("~-"));

    protected override void Init()
    {
        base.Init();
        On(EM_GAMEEVENT.HasAlightYuanBao, PlayYuanBaoAmin);
    }

    protected override void OnThrowing(bool throws) => hei.Play(throws);

    void PlayYuanBaoAmin()
    {
        hei2.PlayForward();
        Play(HasJackpot ? "phoenixYuanBaoAudio2" : "phoenixYuanBaoAudio");
        After(Celebration, () =>
        {
            Forget();
            hei2.PlayReverse();
            End();
        });
    }
}
