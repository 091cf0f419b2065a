namespace Game.Features.Jackpots;

/// <summary>A jackpot that was collected in one spin.</summary>
public class OnceJackPotBonus_pre : MachinePopup
{
    /// <summary>Titles of Minor, Major and Grand.</summary>
    public List<Node> winJackPotAlert = [];

    public Node? winEff;
    public Label WinBonus = null!;

    AudioSourceItem? m_music;

    /// <param name="Parameter">The jackpot's name.</param>
    protected override void ShowAlert(string Parameter)
    {
        WinBonus.Text = $"{Machine.OnceRewardNum:n0}";
        winJackPotAlert.ElementAtOrDefault(Array.IndexOf(["Minor", "Major", "Grand"], Parameter))?.SetActive(true);
        winEff?.SetActive(true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        m_music = Audio.AsTune(MachineArt.Play("JackPotSelect"));
        CloseInAutoSpins();
    }

    public void OnClickGoto() => OnClickClose();

    public override void OnClickClose()
    {
        if (!Once())
            return;
        m_music?.Stop();
        Machine.OnceMinor = Machine.OnceMajor = Machine.OnceGrand = 0;
        World.Find<OnceJackPotBar_pre>("OnceJackpotBarObj")?.BeginAnew();
        Slots.EndRewardTopCollect();
        CountPrize(Machine.OnceRewardNum);
        Close();
        Send(EM_GAMEEVENT.DiamondPointEnd);
    }
}
