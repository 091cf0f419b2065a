namespace Game.Features.Jackpots;

/// <summary>
/// Sixteen covered diamonds: each touch finds the next one of the server's list, and the jackpot found three times is won. It pays nothing
/// itself.
/// </summary>
public class AllJackPotReward_pre : MachinePopup
{
    const int Diamonds = 16, Columns = 4, Needed = 3;

    public Sprite? JackpotBonus;
    public Node AllJackPotReward2 = null!;
    public Template AllJackpotValue = null!, AllJackpotDia = null!;
    public Node AllJackpotValueFather = null!, AllJackpotDiaFather = null!;

    readonly List<AllJackPotDiamond_pre> m_DiaScpList = [];
    readonly List<AllJackPotValue_pre> m_ValueScpList = [];

    /// <summary>How often each tier was found, the lowest first.</summary>
    int[] m_found = [];

    AudioSourceItem? m_music;
    int m_picks;
    bool m_isOver;

    static List<int> Finds => Machine.AllJackPotDia;

    protected override void ShowAlert(string Parameter) => Send(EM_GAMEEVENT.StopAutoSpinOutSide);

    protected override void OnStart()
    {
        base.OnStart();
        AllJackPotReward2.SetActive(true);
        MachineArt.ShowInPopup(JackpotBonus, "JackpotBonus");
        for (int place = 0; place < Math.Min(Diamonds, Finds.Count); place++)
            AddDiamond(place);
        AddValues();
        m_music = Audio.AsTune(MachineArt.Play("JackPotBG", loop: true));
    }

    void AddDiamond(int place)
    {
        Node made = AllJackpotDia.Create(AllJackpotDiaFather);
        made.Position = new(place % Columns * 133 - 400, 150 - place / Columns * 120, -1);
        if (made.Get<AllJackPotDiamond_pre>() is not { } diamond)
            return;
        diamond.InitAllJackpotDia(Node, place);
        m_DiaScpList.Add(diamond);
    }

    void AddValues()
    {
        int rows = Slots.V_AllJackPotBonusType switch { "0" => Machine.AllJackPot.Count, "1" => 3, _ => 0 };
        m_found = new int[rows];
        for (int row = 1; row <= rows; row++)
        {
            Node made = AllJackpotValue.Create(AllJackpotValueFather);
            (float x, float y, float scale) = PlaceOf(row, rows);
            made.Position = new(x, y, -1);
            made.Scale = new(scale, scale, 1);
            if (made.Get<AllJackPotValue_pre>() is not { } value)
                continue;
            int tier = rows - row;
            JackpotTier jackpot = (rows > 3 ? JackpotTier.Mini : JackpotTier.Minor) + tier;
            value.InitAllJackpotValue(row, tier + 1, jackpot, $"{Slots.V_JackPotOld.ElementAtOrDefault(tier):n0}");
            m_ValueScpList.Add(value);
        }
    }

    static (float X, float Y, float Scale) PlaceOf(int row, int rows) => rows switch
    {
        3 => (385, row switch { 1 => 150, 2 => -30, _ => -190 }, 1.4f - 0.2f * row),
        4 or 5 => (row % 2 == 1 ? 300 : 475, 150 - 75 * (row - 1), 0.8f),
        _ => (0, 350, 0),
    };

    /// <summary>Called by a diamond that was touched.</summary>
    public void OnClickDiamond(int index)
    {
        if (m_isOver || m_picks >= Finds.Count)
            return;
        int tier = Finds[m_picks++];
        m_DiaScpList[index].DiamondResult(true, tier);
        if (tier < 1 || tier > m_found.Length)
            return;
        m_ValueScpList[m_found.Length - tier].SetValueTrue(m_found[tier - 1]);
        if (++m_found[tier - 1] < Needed)
            return;
        m_isOver = true;
        foreach (AllJackPotValue_pre lost in m_ValueScpList.Where(value => value != m_ValueScpList[m_found.Length - tier]))
            lost.Node.Alpha = 0.4f;
        for (int place = 0; place < m_DiaScpList.Count; place++)
            m_DiaScpList[place].DiamondResult(false, Finds[place]);
        m_music?.Stop();
        Audio.AsTune(MachineArt.Play("JackPotSelect"));
        Invoke(nameof(Finish), 5);
    }

    /// <summary>Does nothing: the popup ends with the third find.</summary>
    public override void OnClickClose() { }

    void Finish()
    {
        Finds.Clear();
        Close();
    }
}
