namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Four jackpots that chains of wilds win. In free spins it counts the wilds instead, and the music rises near their goal.</summary>
public class WolfWild3_pre : WolfJackpotBar
{
    const int Near = 16, Goal = 20;

    /// <summary>Its two faces, of which one is clear so that both keep counting, and the light of a changed count.</summary>
    public Node JackpotObj = null!, FreespinObj = null!, eff = null!;
    public Label CollectNum = null!;

    protected override ref string Code => ref Machine.WolfWild3;
    protected override JackpotTier Smallest => JackpotTier.Mini;

    protected override void Init()
    {
        base.Init();
        CollectNum.Text = $"{Machine.WolfWild3FreeWild}";
        After(0.5f, RaiseMusic);        // back in free spins, when the console has found its own
        On(EM_GAMEEVENT.SpinEnd, CountWilds);
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            eff.SetActive(false);
            if (InFreeSpins)
                ShowFace(inFreeSpins: true);
        });
        OnFreeSpinsOver(() =>
        {
            (Machine.WolfWild3FreeWild, CollectNum.Text) = (0, "0");
            ShowFace(inFreeSpins: false);
        });
    }

    protected override void OnWon(JackpotTier tier)
    {
        base.OnWon(tier);
        Audio.AsTune(Play("WolfWinJackpot"));
    }

    void ShowFace(bool inFreeSpins)
    {
        JackpotObj.Alpha = inFreeSpins ? 0 : 1;
        FreespinObj.Alpha = inFreeSpins ? 1 : 0;
    }

    void CountWilds()
    {
        int wilds = Machine.WolfWild3FreeWild;
        if (CollectNum.Text != $"{wilds}")
        {
            eff.SetActive(true);
            if (wilds == Goal)
                Play("Wild20Audio");
            else
                RaiseMusic();
        }
        CollectNum.Text = $"{wilds}";
    }

    void RaiseMusic()
    {
        bool isDue = InFreeSpins && Machine.WolfWild3FreeWild > Near && Settings.V_Effect != 0;
        if (isDue && Audio.GetAudioClip("FreeSpin2") is { } tune)
            GameConsole.ChangeFreeSpinAudio(tune);
    }
}
