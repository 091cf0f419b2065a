namespace Game.Features.Respins;

/// <summary>A prize that is held on its cell during respins: coins or a jackpot. At the end of the series it flies into the win.</summary>
public class ReSpinIconLable_pre : Listening
{
    const int Prize = 20;

    static readonly string[] s_names = ["Minor", "Major", "Grand"];

    /// <summary>Decorations of the three jackpots.</summary>
    public List<Node> JackpotObj = [];

    public Label? JackpotNum;
    public Label ReSpinLable = null!;
    public Sprite? ReSpinBg;

    /// <summary>Where the frames lie in a machine's own picture.</summary>
    public Atlas? ReSpinAtlas;

    public TweenScale? LableTween;
    public Node? shandianEff;

    /// <summary>What flies: for a jackpot, and for coins.</summary>
    public TweenPosition? feiEff, feiEff2;

    /// <summary>The symbol holds a jackpot.</summary>
    public bool JackpotIcon;

    protected override void OnCreate()
    {
        // without a picture for it the prize moves as its symbol does
        Atlas? frames = ((string[])["ReSpinAnim", MachineFrames.NameOf(Prize)])
            .Select(picture => MachineFrames.InitWildAnimRes(picture, ReSpinAtlas, optional: true)).FirstOrDefault(found => found != null);
        if (ReSpinBg is null || frames is null)
            return;
        (ReSpinBg.Atlas, ReSpinBg.SpriteName) = (frames, "01");
        ReSpinBg.MakePixelPerfect();
    }

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.ReSpinNewReset, EM_GAMEEVENT.SpinEnd);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.ReSpinNewReset)
        {
            PlayAnim(8, false);
            Node.Beat(5);
            PlayActivateAudioSound();
            return;
        }
        StopSpriteAnim();
        if (EventId == EM_GAMEEVENT.StartSpin && Machine.RespinSpinNumNow < 1 && Machine.RespinBonus < 1)
            Node.Destroy();
    }

    /// <param name="Type">"0" for coins, "1" for a jackpot.</param>
    /// <param name="bonus">The coins, or the jackpot's number from the smallest up.</param>
    public void SetIconLable(string Type, string bonus)
    {
        PlayAnim(12, false);
        Invoke(nameof(PlayAppearAudioSound), 0.3f);
        if (Type == "0")
        {
            _ = long.TryParse(bonus, out long coins);
            ReSpinLable.Text = Write(coins);
            PrizeAtBet.Follow(ReSpinLable.Node, coins, Write);
            feiEff = feiEff2 ?? feiEff;
            return;
        }
        JackpotIcon = true;
        if (!int.TryParse(bonus, out int jackpot) || jackpot < 0 || jackpot >= s_names.Length)
            return;
        ReSpinLable.Text = s_names[jackpot];
        JackpotObj.ElementAtOrDefault(jackpot)?.SetActive(true);
        JackpotNum?.Text = $"{Machine.GetPrize(JackpotTier.Minor + jackpot, Slots.V_PlayCost):n0}";
    }

    static string Write(long coins) => "$" + FunctionUtil.ChangeKM(coins, "KM");

    /// <summary>The prize flies off to be paid.</summary>
    public void PlayBonusAnim(Node? toTf)
    {
        MachineArt.Play(JackpotIcon ? "RespinIconJackpotExplodeClip" : "RespinIconFlyClip");
        LableTween?.PlayForward();
        PlayAnim(18, false);
        shandianEff?.SetActive(true);
        if (feiEff is null)
            return;
        if (toTf != null)
            feiEff.To = feiEff.Node.Parent!.ToLocal(toTf.WorldPosition) with { Z = 0 };
        feiEff.Node.SetActive(true);
        feiEff.PlayForward();
    }

    public void PlayAnim(int speed, bool loop)
    {
        if (ReSpinBg?.Node is not { } ground)
            return;
        FrameAnimation frames = ground.Get<FrameAnimation>() ?? ground.Add<FrameAnimation>();
        (frames.Rate, frames.Loop) = (speed, loop);
        frames.ResetToStart();
        frames.Play();
    }

    public void StopSpriteAnim()
    {
        ReSpinBg?.Node.Get<FrameAnimation>()?.Remove();
        if (ReSpinBg is { Atlas: { } atlas } && atlas.Find("01") != null)
            ReSpinBg.SpriteName = "01";
    }

    public void PlayActivateAudioSound() => MachineArt.Play("RespinActivate");

    public void PlayAppearAudioSound() => MachineArt.Play("RespinAppear");
}
