namespace Game.Features.Jackpots;

/// <summary>A jackpot that comes out of nothing.</summary>
public class SurpriseJackPotBonus_pre : MachinePopup
{
    public Node btnCollect = null!;

    /// <summary>The plates of the jackpots, in the order of the server's codes -1 to -4.</summary>
    public List<Node> winJackPotAlert = [];

    /// <summary>The plate of a jackpot that has no name.</summary>
    public Node Unnamed = null!;

    public Label WinBonus = null!;

    readonly Counter m_count = new() { Near = 10 };
    AudioSourceItem? m_fanfare;
    bool m_isCounted, m_isClosed;

    static long Prize => Machine.SurpriseJackpotBonus;

    protected override void ShowAlert(string Parameter)
    {
        SceneMusic.SetVolume(0);
        Dim(0.2f);
        (winJackPotAlert.ElementAtOrDefault(-Machine.SurpriseJackpotIndex - 1) ?? Unnamed).SetActive(true);
        m_count.RunDuring(Audio.GetAudioClip("jackpot-fanfare"), Prize);
        m_fanfare = Audio.AsTune(MachineArt.Play("jackpot-fanfare"));
        Invoke(nameof(ShowCollectBtn), 2);
    }

    void ShowCollectBtn() => btnCollect.SetActive(true);

    protected override void OnFrame()
    {
        if (m_isClosed || m_isCounted)
            return;
        m_isCounted = m_count.Step();
        WinBonus.Text = m_count.ToString();
        if (m_isCounted)
            CloseInAutoSpins(nameof(OnClickCollect));
    }

    public void OnClickGoto() => OnClickCollect();

    /// <summary>Does nothing: only its own button closes the popup.</summary>
    public override void OnClickClose() { }

    public void OnClickCollect()
    {
        if (m_isClosed)
            return;
        m_isClosed = true;
        m_fanfare?.Stop();
        CountPrize(Prize);
        (Machine.SurpriseJackpotIndex, Machine.SurpriseJackpotBonus) = (0, 0);
        SceneMusic.SetVolume(10);
        Close();
    }
}
