namespace Game.Features.Jackpots;

/// <summary>
/// A machine's own jackpots, and a bar that fills with collected symbols. When it is full, one of the jackpots is won: a popup lets the
/// player pick it.
/// </summary>
public class OneJackPotBar_pre : MachineBar
{
    const string Target = "target", Won = "target2";
    const float FillTime = 0.5f, Landing = 0.1f, AfterDiamonds = 2.1f, Rise = 56.2f;

    public Node? MainObj, TargetEff;

    /// <summary>What the bar leads to; the bar, what fills it, and its head.</summary>
    public Sprite? box, BGUp, BGDown;
    public Sprite BGOld = null!;
    public Slider DiamondSlide = null!;

    /// <summary>The three jackpots from the smallest up, whatever their labels are called.</summary>
    public Label? MiniValue, MajorValue, MegaValue;

    /// <summary>The signs of the jackpot that the player has chosen to pay twice, the smallest jackpot first.</summary>
    public List<Node> Doubled = [];

    /// <summary>A collected symbol comes alive, and flies to the bar.</summary>
    public Template? Icon_16Pre;
    public Template OneJackPotPointPre = null!;

    JackpotLabels m_jackpots = null!;
    int m_playing;

    /// <summary>The prize follows the symbols that now fly in. Those of the spin before may land later than its result is known.</summary>
    bool m_hasPrize;

    /// <summary>What they fill the bar up to.</summary>
    float m_fill;

    /// <summary>More than a full bar has; what is left begins the next one.</summary>
    static float Fill => Machine.OneJackPotAll == 0 ? 0 : (float)Machine.OneJackPotGo / Machine.OneJackPotAll;

    public void InitOneJackPot()
    {
        ShowTarget(Target);
        if (MachineArt.Show(BGUp, "OneJackPotBar"))
            BGUp!.Width = 900;
        if (MachineArt.Show(BGDown, "OneJackPotPro"))
            BGDown!.Size = new(755, 15);
        MachineArt.Show(BGOld, "OneJackPotHead");
        DiamondSlide.Value = Fill;
    }

    protected override void OnStart()
    {
        m_jackpots = new((JackpotTier.Minor, MiniValue), (JackpotTier.Major, MajorValue), (JackpotTier.Grand, MegaValue));
        m_jackpots.Refresh();
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.OneJackPot);
        Hear(JackpotLabels.Changes);
    }

    protected override void OnFrame()
    {
        m_jackpots.Step();
        for (int i = 0; i < Doubled.Count; i++)
            Doubled[i].SetActive(i == Slots.DoubledJackpot);
    }

    /// <summary>In free spins the jackpots go, and the bar rises with the beam of the larger reels.</summary>
    public void ActiveTitle(bool shown)
    {
        if (MainObj is null || MainObj.ActiveSelf == shown)
            return;
        MainObj.SetActive(shown);
        BGOld.Node.Parent!.Y += shown ? -Rise : Rise;
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.StartSpin)
        {
            ShowTarget(Target);
            if (DiamondSlide.Value >= 1)        // it has been paid
                Node.Vary(1, 0, FillTime, value => DiamondSlide.Value = value);
        }
        else if (EventId != EM_GAMEEVENT.OneJackPot)
            m_jackpots.Refresh();
        else if (Parameter1 == "0")
            Collect();
    }

    /// <param name="look">Changes when the jackpot is won.</param>
    void ShowTarget(string look)
    {
        TargetEff?.SetActive(look == Won);
        MachineArt.Show(box, look);
    }

    void Collect()
    {
        m_playing = 0;
        if (Slots.V_OneJackPotAnim && Icon_16Pre != null)
            foreach (int cell in Slots.V_OneJackPotPos.Keys)
                PlaySymbol(cell);
        if (m_playing == 0)
            SendPoints();
    }

    void PlaySymbol(int cell)
    {
        Node symbol = Icon_16Pre!.Create(Node);
        symbol.Name = "new_Icon_16";
        symbol.Position = PlaceOf(cell) with { Z = -5 };
        if (symbol.Send("F_Init2", Node))
            m_playing++;
    }

    /// <summary>Called by each symbol when it has played: the last one lets all points go.</summary>
    public void EndIcon16_Anim()
    {
        if (--m_playing == 0)
            SendPoints();
    }

    /// <summary>Lets the points fly to the bar. Without a prize the player may go on meanwhile.</summary>
    void SendPoints()
    {
        if (Machine.OneJackPotGo > Machine.OneJackPotAll)
            Machine.OneJackPotGo -= Machine.OneJackPotAll;
        (m_hasPrize, m_fill) = (Slots.V_IfOneJackPotBonus, Fill);
        if (!m_hasPrize)
            Send(EM_GAMEEVENT.DiamondPointEnd);
        MachineArt.Play("CollectStart");
        System.Numerics.Vector3 head = PlaceOf(BGOld.Node);
        foreach (int cell in Slots.V_OneJackPotPos.Keys)
        {
            Node point = OneJackPotPointPre.Create(Node);
            System.Numerics.Vector3 start = PlaceOf(cell);
            point.Position = start with { Z = -1 };
            point.Get<OneJackPotPoint_pre>()?.F_Init(start.X, start.Y, head.X, head.Y);
        }
        Send(EM_GAMEEVENT.CollectSprite);
    }

    /// <summary>Called by each point when it has landed.</summary>
    public void EndWalletPoint()
    {
        if (!IsInvoking(nameof(Land)))
            Invoke(nameof(Land), Landing);
    }

    void Land()
    {
        MachineArt.Play("CollectFinish");
        Invoke(nameof(ChangeWalletValue), Landing);
    }

    void ChangeWalletValue()
    {
        if (DiamondSlide.Value > m_fill)
            DiamondSlide.Value = m_fill;
        else
            Node.Vary(DiamondSlide.Value, m_fill, FillTime, value => DiamondSlide.Value = value, Ease.Linear);
        if (!Take(ref m_hasPrize))
            return;
        MachineArt.Play("CollectMaxAudio");
        ShowTarget(Won);
        if (Machine.AllJackPotDia.Count == 0)
            TellEnd();
        else
            Invoke(nameof(TellEnd), AfterDiamonds);
    }

    void TellEnd() => Send(EM_GAMEEVENT.DiamondPointEnd);
}
