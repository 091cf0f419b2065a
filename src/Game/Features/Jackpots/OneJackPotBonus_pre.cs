namespace Game.Features.Jackpots;

/// <summary>Three closed boxes: whichever the player picks holds the jackpot that the server has chosen, which is then counted and paid.</summary>
public class OneJackPotBonus_pre : MachinePopup
{
    static readonly string[] s_tiers = ["MINOR", "MAJOR", "GRAND"];

    /// <summary>Seconds of the count, and from the payment to the close.</summary>
    public float NumSpeed = 8, m_DelayTime = 3;

    public Label MainLab = null!;
    public Node? MainEff, YanHuaObj;

    /// <summary>Picking, and the prize.</summary>
    public Node FristObj = null!, SecondObj = null!;
    public Sprite? BGUp;

    /// <summary>Each box: what a touch meets, its idle motion, its picture, the tier in it, its glow.</summary>
    public List<Node> ClickBox = [], ClickEff = [];
    public List<TweenScale> ClickScale = [];
    public List<Sprite> ClickSprite = [];
    public List<Label> ClickLab = [];

    /// <summary>Banners of the tiers.</summary>
    public List<Node> WinAni_RewardObj = [];

    public Label WinBouns_Lab = null!;
    public Node WinCollectGo = null!;

    AudioSourceItem? m_music;
    readonly Counter m_count = new();
    int m_faded;
    bool m_isCounting, m_isPicked, m_isCollected;

    /// <summary>Counted from 0. Anything else is a prize without a banner.</summary>
    static int Tier => Slots.V_OneJackPotBonusType - 1;

    static string Found => s_tiers.ElementAtOrDefault(Tier) ?? s_tiers[^1];

    static long Prize => Slots.V_OneJackPotBonusValue;

    protected override void OnStart()
    {
        base.OnStart();
        MachineArt.ShowInPopup(BGUp, "OneJackPotSelect");
        for (int i = 0; i < ClickSprite.Count; i++)
            MachineArt.ShowInPopup(ClickSprite[i], $"OneJackPotBox{i + 1}");
        bool hasChests = Slots.V_OneJackPotType == 1;
        MainLab.Text = Text(hasChests ? 10293 : 10274);
        if (hasChests && MainEff != null)
            MainEff.Position = new(0, -230, 8.5f);
        m_music = Audio.AsTune(MachineArt.Play("JackPotSelect"));
    }

    public void OnClick0() => Pick(0);

    public void OnClick1() => Pick(1);

    public void OnClick2() => Pick(2);

    void Pick(int box)
    {
        if (m_isPicked || m_isCollected)
            return;
        m_isPicked = true;
        MachineArt.Play("BoxOpenClip");
        ClickBox.ForEach(static each => each.SetActive(false));
        ClickEff.ForEach(static each => each.SetActive(false));
        ClickScale.ForEach(static each => each.Enabled = false);
        var others = new Queue<string>(s_tiers.Where(static tier => tier != Found));
        for (int i = 0; i < ClickLab.Count; i++)
        {
            ClickSprite[i].Node.Scale = System.Numerics.Vector3.One;
            ClickLab[i].Text = i == box ? Found : others.Dequeue();
            if (i != box)
                ClickSprite[i].Color = new(0.5f, 0.5f, 0.5f);
        }
        ClickLab[box].Node.SetActive(true);
    }

    /// <summary>Called by each label when it has faded in: the player's own first, then the two others.</summary>
    public void LabEnd()
    {
        if (++m_faded == 1)
        {
            MachineArt.Play("BoxOpenClip");
            ClickLab.ForEach(static label => label.Node.SetActive(true));
        }
        else if (m_faded == ClickLab.Count && !m_isCollected)
            StartSecond();
    }

    void StartSecond()
    {
        FristObj.SetActive(false);
        SecondObj.SetActive(true);
        YanHuaObj?.SetActive(true);
        if (WinAni_RewardObj.ElementAtOrDefault(Tier) is { } banner)
        {
            banner.SetActive(true);
            m_music = Audio.AsTune(MachineArt.Play("jackpot-fanfare"));
        }
        m_count.Run(Prize, NumSpeed);
        m_isCounting = true;
    }

    protected override void OnFrame()
    {
        if (!m_isCounting)
            return;
        if (m_count.Step())
            ShowAll();
        else
            WinBouns_Lab.Text = m_count.ToString();
    }

    void ShowAll()
    {
        m_isCounting = false;
        WinBouns_Lab.Text = $"{Prize:n0}";
        WinCollectGo.SetActive(true);
        CloseInAutoSpins();
    }

    /// <summary>The back button collects, too, at any time.</summary>
    public override void OnClickClose()
    {
        if (m_isCollected)
            return;
        m_isCollected = true;
        if (m_isCounting)
            ShowAll();
        WinCollectGo.SetActive(false);
        if (Prize > 0)
            CountPrize(Prize);
        Invoke(nameof(Finish), m_DelayTime);
    }

    void Finish()
    {
        Close();
        m_music?.Stop();
        Send(EM_GAMEEVENT.OneJackPot, "1");
    }
}
