namespace Game.Features.Jackpots;

/// <summary>Three jackpots that are won by collecting symbols; the greatest one only at a high enough bet.</summary>
public class JackPotBar_pre : MachineBar
{
    /// <summary>Seconds in which a value counts up.</summary>
    const float Rise = 2;

    public Label? MiniValue, MajorValue, GrandValue, GrandMinBetLab;

    /// <summary>Symbols collected, and needed.</summary>
    public Label? MiniGo, MajorGo, GrandGo, MiniAll, MajorAll, GrandAll;

    /// <summary>Tells how high the bet has to be.</summary>
    public Node? GrandMinBet;

    (int Jackpot, Label? Value, Label? Go, Label? All)[] m_jackpots = [];
    Move? m_count;

    public void InitJackPot()
    {
        Slots.F_SetJackPotMission(Machine.JackPot);
        m_jackpots =
        [
            ((int)EM_JackPotType.Mini, MiniValue, MiniGo, MiniAll),
            ((int)EM_JackPotType.Major, MajorValue, MajorGo, MajorAll),
            ((int)EM_JackPotType.Grand, GrandValue, GrandGo, GrandAll),
        ];
        if (Slots.F_GetJackPotCount() == m_jackpots.Length)
        {
            foreach ((int jackpot, Label? value, _, _) in m_jackpots)
                Write(value, WorthOf(Slots.F_GetJackPotDataByIndex(jackpot)!));
            ChangeStatus();
        }
        ChangeBetStatus();
    }

    static double WorthOf(SlotsMachineDB.JackPotData jackpot) => jackpot.JackPotValue + jackpot.JackPotBase * Slots.V_PlayCost;

    static void Write(Label? label, double coins)
    {
        label?.Text = $"{coins:n0}";
    }

    protected override void OnStart() => Hear(EM_GAMEEVENT.slotsInfoChange, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.JackPotEnd);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.slotsInfoChange:
                ChangeBetStatus();
                CountValues();
                break;
            case EM_GAMEEVENT.CanSpin:
                CountValues();
                break;
            case EM_GAMEEVENT.JackPotEnd:
                ChangeStatus();
                break;
        }
    }

    void ChangeBetStatus()
    {
        bool isTooLow = Slots.V_JackPotMinBet > Slots.V_PlayCost;
        Slots.V_IfJackPotMinBetStart = isTooLow;
        GrandMinBet?.SetActive(isTooLow);
        if (isTooLow)
            Write(GrandMinBetLab, Slots.V_JackPotMinBet);
    }

    void CountValues()
    {
        m_count?.Stop();
        Action<float>? count = null;
        foreach ((int jackpot, Label? label, _, _) in m_jackpots)
            if (Slots.F_GetJackPotDataByIndex(jackpot) is { } data && label != null)
            {
                _ = double.TryParse(label.Text, out double shown);
                double worth = WorthOf(data);
                count += part => Write(label, double.Lerp(shown, worth, part));
            }
        if (count != null)
            m_count = Node.Vary(0, 1, Rise, count, Ease.Linear);
    }

    /// <summary>The collected symbols have arrived.</summary>
    void ChangeStatus()
    {
        foreach ((int jackpot, _, Label? go, Label? all) in m_jackpots)
        {
            if (Slots.F_GetJackPotDataByIndex(jackpot) is not { } data || go is null || all is null)
                continue;
            (go.Text, all.Text) = (data.JackPotGo.ToString(), data.JackPotAll.ToString());
        }
    }
}
