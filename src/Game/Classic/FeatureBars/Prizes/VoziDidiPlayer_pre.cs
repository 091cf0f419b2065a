using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Three to five reels of roses win a jackpot: they shine, then its popup pays and leads on.</summary>
public class VoziDidiPlayer_pre : FeatureBar
{
    const float LeadIn = 3;

    static readonly string[] s_groups = ["0,1,2", "1,2,3", "2,3,4", "0,1,2,3", "1,2,3,4", "0,1,2,3,4"];

    public Sprite? JackPotBg;

    /// <summary>The light around each group of reels.</summary>
    public List<Node> CollectEffObj = [];

    protected override void Init()
    {
        MachineArt.Show(JackPotBg, "JackPotBg");
        On(EM_GAMEEVENT.VoziDidiJackPot, () => StartRoutine(CreatCollect()));
    }

    IEnumerator<Wait> CreatCollect()
    {
        Node? light = CollectEffObj.ElementAtOrDefault(Array.IndexOf(s_groups, Machine.VoziDidiCollect));
        light?.SetActive(true);
        AudioSourceItem? sound = Play("JackpotWinBefore");
        yield return Wait.Seconds(LeadIn);
        sound?.Stop();
        light?.SetActive(false);
        if (PrizePanel.NameOfAward() is { } tier)
            Popups.F_WaitForShowAlert(EM_AlertStyle.ComJackPotBonus, 0.2f, tier);
        else
            Chain.CheckVoziDidiPlayOK();
    }
}
