namespace Game.Features.Jackpots;

/// <summary>A jackpot of the bar is full; the player collects it.</summary>
public class JackPotBonus_pre : ViewBase
{
    public Label m_BonusLab = null!, m_BonusValue = null!;
    public Node StartObj = null!;

    AudioSourceItem? m_sound;
    Node? m_father;
    long m_bonus;

    public void Init(EM_JackPotType type, double bonus, Node father)
    {
        (m_bonus, m_father) = ((long)bonus, father);
        m_BonusLab.Text = type.ToString();
        m_BonusValue.Text = FunctionUtil.Exact(bonus);
        m_sound = Audio.AsTune(MachineArt.Play("JackPotFull"));
        this.TapInAutoSpins(nameof(OnClickCollect));
    }

    public void OnClickCollect()
    {
        if (!StartObj.ActiveSelf)
            return;
        StartObj.SetActive(false);
        m_sound?.Stop();
        Popups.F_SetAlertBackAlpha(0.2f);
        CountPrize(m_bonus);
        m_BonusValue.Node.Beat(3);
        Invoke(nameof(TellEnd), 3);
    }

    void TellEnd() => m_father?.Send("EndJackPotBonus");
}
