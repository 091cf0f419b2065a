using System.Xml;
using Game.Classic.Console;
using Game.Features;

namespace Game.Wheels;

/// <summary>Bought spins of a wheel multiply a win. Each fills a slot, and a full row earns one spin of the gold wheel.</summary>
public class SpinTurntable_pre : BonusPopup
{
    const int MostSpins = 10, Gold = 1;

    /// <summary>The pages: both wheels, the question before leaving, and the one that sells.</summary>
    public Node MainTurntable = null!, GoldTurntable = null!, Out = null!, Buy = null!;

    /// <summary>The main wheel and the gold wheel.</summary>
    public List<FortuneWheel> TurntableObj = [];

    /// <summary>The slots' labels, and a mark for each spin that is bought and not used.</summary>
    public List<Label> MiniGoldTurntableLable = [];
    public List<Node> BuyTurntable = [];

    /// <summary>What the question before leaving is about.</summary>
    public Node SpinsLeft = null!, GoldLeft = null!;

    /// <summary>The promise of the gold wheel, which turns once.</summary>
    public Node GoldTurn = null!;

    public Node BuyButton = null!, HasSpinGold = null!, CollectButtonObj = null!, LockButton = null!;

    /// <summary>Leads to the gold wheel while that is earned.</summary>
    public Node goldButton = null!;

    public Label price = null!, collect = null!, TotalWin = null!;
    public Till LoadingAdmin = null!;
    [Names(Named.Clip)] public string BgAudio = "VevoDivoWheelBgm", BoomAudio = "WheelUpgradeClip", BuyEnd = "purchase";

    readonly SlowingTurn m_turn = new(speed: 600, window: 5);
    int TurntableNum, StopIndex, m_bought;

    static int Bought => (int)Number(Settings.SpinTurntable_buyCount);
    static int Used => (int)Number(Settings.SpinTurntable_spinCount);
    static Fields Row => new(Settings.SpinTurntable_collect, '_', "collect");
    static long allWin => (long)(Number(Settings.SpinTurntable_base) * Number(Settings.SpinTurntable_m));
    static bool HasUsedGold => Settings.SpinTurntable_goldSpinCount != "0";
    static bool HasEarnedGold => !HasUsedGold && Row[0] == Row[1] && Row.Text != "0_0";

    static decimal Number(string text) => decimal.TryParse(text, out decimal number) ? number : 0;

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.CheckPay);
        TurntableObj[0].Show((Settings.SpinTurntable_value ?? []).Select(factor => factor + "\nX"));
        TurntableObj[Gold].Show((Settings.SpinTurntable_goldValue ?? []).Select(factor => factor + "\nX"));
        price.Text = "$" + Settings.SpinTurntable_price;
        m_bought = Bought;
        ShowOffer();
        PlayMusic(BgAudio);
        Till.Prepare(Settings.SpinTurntable_pid);
    }

    void ShowOffer()
    {
        collect.Text = Row.Text.Replace('_', '/');
        TotalWin.Text = $"{allWin:n0}";
        goldButton.SetActive(HasEarnedGold);
        ShowSpins();
    }

    void ShowSpins()
    {
        for (int i = 0; i < BuyTurntable.Count; i++)
            BuyTurntable[i].SetActive(i >= Used && i < Bought);
        BuyButton.SetActive(Bought < MostSpins);
    }

    void ShowPage(Node? page)
    {
        ShowOnly(page, MainTurntable, GoldTurntable, Out, Buy);
        CollectButtonObj.SetActive(page != Out && Settings.SpinTurntable_m != "1");     // there LEAVE collects
    }

    public void OnClickI()
    {
        ShowPage(Buy);
        GoldTurn.SetActive(!HasUsedGold);
    }

    public void OnCloseI()
    {
        CancelInvoke(nameof(OnCloseI));
        LockButton.SetActive(false);
        ShowPage(MainTurntable);
    }

    public void OnClickGold()
    {
        if (!HasEarnedGold)
            return;
        ShowPage(GoldTurntable);
        Play(BoomAudio);
    }

    public void OnClickBuy() => LoadingAdmin.Buy(Settings.SpinTurntable_pid, PurchaseKind.MultiplierWheel);

    /// <summary>A purchase has been looked at, which may have been declined.</summary>
    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Bought == m_bought)
            return;
        m_bought = Bought;
        ShowSpins();
        Play(BuyEnd);
        OnCloseI();
        Popups.F_ShowAlert(EM_AlertStyle.PurchasePropReword, priority: true);       // the next purchase brings a list of its own
    }

    public void OnClickSpin()
    {
        if (Bought <= Used)
            OnClickI();
        else
            RequestSpin(0);
    }

    public void OnClickSpinGold() => RequestSpin(Gold);

    void RequestSpin(int wheel)
    {
        if (LockButton.ActiveSelf)      // it stops the pointer, but not the keyboard
            return;
        LockButton.SetActive(true);
        Post("winMultiplySpin", Spin_CallBack, ("type", wheel.ToString()));
    }

    void Spin_CallBack(string xml, XmlDocument? document)
    {
        if (!this.Exists())
            return;
        Settings.SpinTurntable(xml, document);
        if (!Reply.Open(xml, document, out Reply root) || !root["result"].Exists)
        {
            LockButton.SetActive(false);
            TellIfLost(onTop: true);
            return;
        }
        (TurntableNum, StopIndex) = (Math.Clamp(root["result"].Int("type"), 0, Gold), root["result"].Int("index"));
        UnseenPrize.Note(allWin);       // the server pays it also to who leaves now
        TurntableObj[TurntableNum].Turn(StopIndex, () => Invoke(nameof(StopSpinNow), 1), m_turn);
    }

    void StopSpinNow()
    {
        if (TurntableNum == Gold)
        {
            MiniGoldTurntableLable.ForEach(slot => slot.Text = "");
            HasSpinGold.SetActive(true);
            collect.Node.SetActive(false);
            Invoke(nameof(OnCloseI), 2);
        }
        else
        {
            foreach (Label slot in MiniGoldTurntableLable.Take(Row.Int(0)).Where(slot => !slot.Node.Parent!.ActiveSelf))
            {
                slot.Node.Parent!.SetActive(true);
                slot.Text = Settings.SpinTurntable_value?.ElementAtOrDefault(StopIndex) ?? "";
            }
            LockButton.SetActive(false);
        }
        PlayMusic("TurntableBonusAudio", loop: false);
        ShowOffer();
        CollectButtonObj.SetActive(true);
    }

    /// <summary>Collects the win. A player who hasn't used all that he has is asked first.</summary>
    public void OnClickCollect()
    {
        if (!HasEarnedGold && (Bought <= Used || HasUsedGold))
        {
            OnClickClose();
            return;
        }
        ShowOnly(HasEarnedGold ? GoldLeft : SpinsLeft, GoldLeft, SpinsLeft);
        ShowPage(Out);
    }

    public override void OnClickClose()
    {
        if (LockButton.ActiveSelf)
            return;
        LockButton.SetActive(true);
        if (Settings.SpinTurntable_m == "1")
            OnClickCloseLate();
        else
            Post("getWinMultiplyBonus", Bonus_CallBack);
    }

    /// <summary>Coins show only when the server has paid them; otherwise the player may try again.</summary>
    void Bonus_CallBack(string xml, XmlDocument? document)
    {
        bool isPaid = Reply.Open(xml, document, out Reply root) & root["result"].Read("plg", out long coins);
        long added = coins - Player.V_GetNowPoint;      // the win itself has been paid before
        if (isPaid)
            Player.TakePrize(coins);
        if (!this.Exists())
            return;
        if (!isPaid)
        {
            TellIfLost(onTop: true);
            OnCloseI();
            return;
        }
        StopMusic();
        ShowPage(null);
        TotalWin.Node.Parent!.SetActive(false);
        Dim(0);
        Slots.m_BuyTurntablShow = true;
        CountWin(added);
        World.Find<GameConsole_pre>("GameConsole")?.ShowMultiplied(allWin);
        Invoke(nameof(OnClickCloseLate), 5);
    }

    void OnClickCloseLate()
    {
        Settings.ClearSpinTurntable();     // first, or the console would open this popup again
        AllowSpin();
        Close();
    }
}
