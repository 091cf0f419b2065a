using Game.Classic.Console;
using Game.Features;

namespace Game.Wheels;

/// <summary>The lucky wheel: one bought spin multiplies what was just won.</summary>
public class SpinTurntable2_pre : BonusPopup
{
    const float CountTime = 5;

    public FortuneWheel TurntableObj = null!;
    public Label Mult = null!, Value = null!, Price = null!;

    /// <summary>What starts the purchase, and what points at it.</summary>
    public List<Node> buyBox = [];
    public Node jiantouEft = null!;

    public Node closeButton = null!;
    public WheelSum Bonus = null!;
    public Till loading = null!;
    [Names(Named.Clip)] public string BgSound = "VevoDivoWheelBgm";

    bool canClickSpin;
    int index;
    long m_won;

    static float[] Factors => [.. (Settings.SpinTurntable2_wheel ?? []).Select(text => float.TryParse(text, out float factor) ? factor : 0)];
    static long Amount => long.TryParse(Settings.SpinTurntable2_value, out long coins) ? coins : 0;

    protected override void ShowAlert(string Parameter) => Dim(0.8f);

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.CheckPay);
        if (Settings.SpinTurntable2_wheel is null)
        {
            Settings.SpinTurntable2_Active = "0";
            Close();
            return;
        }
        Price.Text = "FOR $" + Settings.SpinTurntable2_price;
        Till.Prepare(Settings.SpinTurntable2_pid);
        TurntableObj.Show(Factors.Select(factor => $"{factor}X"), "Kit/coin");
        Mult.Text = $"{Factors.Append(0).Max()}X";
        Value.Text = $"{Amount:n0}";
        PlayMusic(BgSound, loop: false);
        Invoke(nameof(AllowPurchase), 1);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ClearOffer();
        Settings.SpinTurntable2_Type = "0";
    }

    void AllowPurchase()
    {
        canClickSpin = true;
        jiantouEft.SetActive(true);
    }

    public void OnClickTurntable()
    {
        if (!canClickSpin)
            return;
        ShowOffer(false);
        loading.Buy(Settings.SpinTurntable2_pid, PurchaseKind.LuckyWheel);
    }

    void ShowOffer(bool isOpen)
    {
        canClickSpin = isOpen;
        Price.Node.SetActive(isOpen);
        buyBox.ForEach(control => control.SetActive(isOpen));
    }

    /// <summary>The purchase has been looked at.</summary>
    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        Log.Info($"The lucky wheel brings {Shop.V_GetGold}");
        if (Shop.V_GetGold < 1)
        {
            ShowOffer(true);        // declined; one whose answer is lost is kept and tells nothing here, so nobody pays twice
            return;
        }
        closeButton.SetActive(false);
        (index, m_won) = (Shop.V_RaceIndex, Shop.V_GetGold);
        LowerMusic();
        TurntableObj.Turn(index, () =>
        {
            PlayMusic("TurntableBonusAudio", loop: false);
            Invoke(nameof(SpinEnd), 0.5f);
        });
        if (Settings.SpinTurntable2_Type == "freespin")
            Slots.TakeFreeSpinBonusAll();
    }

    void SpinEnd()
    {
        Slots.m_BuyTurntablShow = true;
        Bonus.Write(Amount, TurntableObj[index].Value.Text, 0);
        Bonus.Show();
        Counter.Roll(Bonus.total, m_won, CountTime);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        if (m_won > 0)
        {
            CountWin(m_won);
            World.Find<GameConsole_pre>("GameConsole")?.ShowMultiplied(m_won);
        }
        StopMusic();
        ClearOffer();
        if (Global.IsInOpenActivityScence)
            Invoke(nameof(Leave), 2);
        else
            Leave();
    }

    void Leave()
    {
        AllowSpin();
        Close();
    }

    static void ClearOffer()
    {
        Settings.SpinTurntable2_Active = "0";
        Settings.SpinTurntable2_value = Settings.SpinTurntable2_pid = Settings.SpinTurntable2_price = Settings.SpinTurntable2_vippo = null;
        Settings.SpinTurntable2_wheel = null;
        Shop.V_GetGold = 0;
    }
}
