using static Game.Features.FreeSpins.EM_SelectFreeSpinType;

namespace Game.Features.FreeSpins;

/// <summary>Lets the player choose his free spins. Nothing else closes it.</summary>
public class FreeSpinSelect_pre : FreeSpinPopup
{
    /// <summary>The option that hides anything.</summary>
    const int Mystery = 4;

    /// <summary>Where the machine's show comes, which leads in or goes around the buttons; a touch on the lead-in ends it.</summary>
    public Node? EffFreeSpinWild, FreeSpinWildObjClose;

    // numbers to choose from; coins and numbers; only one
    public Node FreeSpinWildObj = null!, FreeSpinPandasObj = null!, FreeSpinWildOnceObj = null!;
    public Sprite? FreeSpinWildBg, FreeSpinPandasBg, FreeSpinWildOnceBg;
    public List<Label> FreeSpinWildLab = [], PandaLab_backgrpund = [];
    public Label FreeSpinWildOnceLab3 = null!;
    public Node? EffPandaFreeSpin;

    /// <summary>
    /// Buttons that come with a machine's show, by its number; the last ones serve all others. Their children are "btn0" to "btn4".
    /// </summary>
    public List<Node> FreeFreeSpinBtn = [];

    /// <summary>Seconds until they come, by the number of the show.</summary>
    public List<float> OpenFreeSpinBtnTime = [];

    Node? m_art;
    AudioSourceItem? m_music, m_mysteryMusic;
    int m_option;
    bool m_hasPressed, m_isPicked;

    static EM_SelectFreeSpinType Type => (EM_SelectFreeSpinType)Slots.V_FreeSpinSelectType;
    static int Art => Slots.V_FreeSpinSelectEffType;
    static List<int> Spins => Machine.m_SellectFreeSpinNumOne;

    Node? Buttons => FreeFreeSpinBtn.ElementAtOrDefault(Art) ?? FreeFreeSpinBtn.LastOrDefault();

    protected override void OnStart()
    {
        base.OnStart();
        m_art = CreateArt("Select", Art.ToString(), parent: EffFreeSpinWild);
        m_music = MachineArt.Play("FreeSpinSelSound");
        if (m_art != null)
        {
            Write([.. Enumerable.Range(1, 3).Select(i => m_art.Find("EffObjLable" + i)?.Get<Label>())]);
            for (int option = 0; option < Spins.Count; option++)
                m_art.Find<Label>($"Times{option}/Text")?.Text += IsHidden(option) ? "?" : $"{Gift(option)}";
            for (int option = Spins.Count; option <= Mystery; option++)
                m_art.Find($"Times{option}")?.SetActive(false);
        }
        if (Type is FreeFreeSpinWild or LabelFreeFreeSpinWild)
            Invoke(nameof(ShowButtons), OpenFreeSpinBtnTime.ElementAtOrDefault(Art));
        else if (m_art is null)
            EndIntro();
        else
        {
            FreeSpinWildObjClose?.SetActive(true);
            Invoke(nameof(EndIntro), (Type, Art) switch { (WildFreeSpin, 1) => 8, (WildFreeSpin, 9) => 7, (BonusFreeSpin, 2) => 6, _ => 4 });
        }
    }

    /// <summary>The player has to choose.</summary>
    public override void OnClickClose() { }

    static void Write(List<Label?> labels)
    {
        for (int option = 0; option < Math.Min(labels.Count, Spins.Count); option++)
            if (labels[option] is { } label)
                label.Text = Text(10210, Spins[option]);
    }

    void ShowButtons()
    {
        if (Buttons is not { } buttons)
            return;
        buttons.SetActive(true);
        for (int option = 0; option <= Mystery; option++)
        {
            Node? button = buttons.Find("btn" + option);
            button?.SetActive(option < Spins.Count);
            if (option < Spins.Count && button != null && !IsHidden(option))
                Turn(button, option);
        }
    }

    static bool IsHidden(int option) => option == Mystery && Type == FreeFreeSpinWild;

    /// <summary>Shows what is on a card.</summary>
    static void Turn(Node button, int option)
    {
        button.Find("Closed")?.SetActive(false);
        button.Find("Open")?.SetActive(true);
        if (button.Find<Label>("Open/FreeSpinNum") is { } number)
            number.Text = Spins[option].ToString();
    }

    bool IsNumberedByArt => m_art?.Find("EffObjLable1") != null;

    public void OnClickEnd()
    {
        if (IsNumberedByArt || !IsInvoking(nameof(EndIntro)))
            return;
        CancelInvoke(nameof(EndIntro));
        m_music?.Stop();
        EndIntro();
    }

    void EndIntro()
    {
        if (IsNumberedByArt)
            FreeSpinWildLab.ForEach(static label => label.Node.SetActive(false));
        else
            m_art?.Destroy();
        FreeSpinWildObjClose?.SetActive(false);
        switch (Type)
        {
            case WildFreeSpin:
                Open(FreeSpinWildObj, FreeSpinWildBg);
                Write([.. FreeSpinWildLab]);
                break;
            case BonusFreeSpin:
                Open(FreeSpinPandasObj, FreeSpinPandasBg);
                EffPandaFreeSpin?.SetActive(Slots.V_LineMultipe != "");
                for (int option = 0; option < Math.Min(PandaLab_backgrpund.Count, Spins.Count); option++)
                    PandaLab_backgrpund[option].Text = Text(10210, $"{Gift(option):n0} coins\n+\n{Spins[option]} Free Spins");
                break;
            case WildFreeSpinOnce:
                Open(FreeSpinWildOnceObj, FreeSpinWildOnceBg);
                FreeSpinWildOnceLab3.Text = Text(10330, Spins.ElementAtOrDefault(2));
                break;
        }
    }

    static void Open(Node screen, Sprite? ground)
    {
        MachineArt.ShowInPopup(ground, "FreeSpinSelect");
        screen.SetActive(true);
    }

    /// <summary>What an option has beside its free spins: coins, or a multiplier of their wins.</summary>
    static long Gift(int option) => Machine.m_SellectFreeSpinBonusOne.ElementAtOrDefault(option);

    public void OnClickStart1() => Press(0);

    public void OnClickStart2() => Press(1);

    public void OnClickStart3() => Press(2);

    public void OnClickStart4() => Press(3);

    public void OnClickStart5() => Press(Mystery);

    public void OnClickStartSM5()
    {
        if (Type == LabelFreeFreeSpinWild)      // no mystery: its number can be read
        {
            OnClickStart5();
            return;
        }
        if (m_hasPressed)
            return;
        m_mysteryMusic = Audio.AsTune(MachineArt.Play("SMBG"));
        Press(Mystery, isMystery: true);
    }

    public void OnClickStartOnce3()
    {
        MachineArt.Play("FreeSpinSelectClick");
        if (Type == WildFreeSpinOnce)
            ConfirmIn(0, 2);
    }

    public void PandaOnClickStart1() => PickCoinsAndSpins(0);

    public void PandaOnClickStart2() => PickCoinsAndSpins(1);

    public void PandaOnClickStart3() => PickCoinsAndSpins(2);

    /// <summary>Only the first press counts.</summary>
    void Press(int option, bool isMystery = false)
    {
        if (m_hasPressed || option >= Spins.Count)
            return;
        m_hasPressed = true;
        MachineArt.Play("FreeSpinSelectClick");
        switch (Type)
        {
            case WildFreeSpin:
            case LabelFreeFreeSpinWild when !isMystery:
                ConfirmIn(0, option);
                break;
            case FreeFreeSpinWild:
                Reveal(option, isMystery);
                ConfirmIn(isMystery ? 5.8f : 2.8f, option);
                break;
        }
    }

    void Reveal(int option, bool isMystery)
    {
        if (Slots.V_ALLTopCollectName.Contains("VoziDidi") && !isMystery)
            Machine.WildChangeIcon = (option + 1).ToString();
        m_art?.Find($"xuanze/btn{option}")?.SetActive(false);
        for (int other = 0; other < Spins.Count; other++)
        {
            if (other == option)
                continue;
            Buttons?.Find("btn" + other)?.FadeTo(0, 0.3f);
            m_art?.Find("Times" + other)?.FadeTo(0, 0.3f);
        }
        if (!isMystery)
            return;
        if (Buttons?.Find("btn" + option) is { } button)
            Turn(button, option);
        if (m_art?.Find<Label>($"Times{option}/Text") is { } times)
            times.Text = times.Text.Replace("?", $"{Machine.SmFreeSpinMultL * Machine.SmFreeSpinMultR}");
        Machine.SmFreeSpinNum = Machine.SmFreeSpinMultL = Machine.SmFreeSpinMultR = 0;
        Invoke(nameof(StopMysteryMusic), 3.9f);
    }

    void StopMysteryMusic() => m_mysteryMusic?.Stop();

    void PickCoinsAndSpins(int option)
    {
        MachineArt.Play("FreeSpinSelectClick");
        if (Type != BonusFreeSpin || m_isPicked || option >= Spins.Count)
            return;
        long coins = Gift(option);
        if (coins > 0)
            GainCoins(coins);
        ConfirmIn(1.5f, option);
    }

    void ConfirmIn(float seconds, int option)
    {
        if (m_isPicked)
            return;
        m_isPicked = true;
        m_option = option;
        if (seconds > 0)
            Invoke(nameof(Confirm), seconds);
        else
            Confirm();
    }

    void Confirm()
    {
        Slots.SetSellectFreeSpin(m_option);
        if (Type == BonusFreeSpin)
            Slots.TakeFreeSpinBonusAll();
        m_music?.Stop();
        m_mysteryMusic?.Stop();
        Close(EM_AlertRetVal.OK);
        Send(EM_GAMEEVENT.EndFreeSpin, "0");
        TellRank();
    }
}
