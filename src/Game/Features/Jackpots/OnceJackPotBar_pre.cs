using Game.Classic.Console;

namespace Game.Features.Jackpots;

/// <summary>A machine's own jackpots, with marks for the symbols that a spin has collected: eight win the greatest.</summary>
public class OnceJackPotBar_pre : MachineBar
{
    const int Most = 8;
    const float Landing = 0.1f;

    static readonly JackpotTier[] s_tiers = [JackpotTier.Minor, JackpotTier.Major, JackpotTier.Grand];

    public List<Node> SpriteCollects = [];
    public Template CollectSpriteIcon = null!;

    /// <summary>Bring the two halves of the bar in; backwards they take them away.</summary>
    public TweenPosition? OnceJackPotBarAnim1, OnceJackPotBarAnim2;

    public Label? MiniValue, MajorValue, GrandValue;
    public Sprite? OnceJackPotUpBg, OnceJackPotDownBg;

    Counter m_mini = null!, m_major = null!, m_grand = null!;
    bool ifPlayAnim = true;

    /// <summary>The jackpot of the symbols that now fly in. They may land when another bet is set or the next result is known.</summary>
    string? m_won;

    /// <summary>The marks for them; none when the next spin has begun.</summary>
    int m_marks;

    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        Hear(EM_GAMEEVENT.CollectSprite, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.StartSpin);
        MachineArt.Show(OnceJackPotUpBg, "OnceJackPotUpBg");
        MachineArt.Show(OnceJackPotDownBg, "OnceJackPotDownBg");
        (m_mini, m_major, m_grand) = (new(MiniValue) { Near = 10 }, new(MajorValue) { Near = 10 }, new(GrandValue) { Near = 10 });
    }

    protected override void OnStart()
    {
        OnceJackPotBarAnim1?.JumpToEnd();
        OnceJackPotBarAnim2?.JumpToEnd();
        CheckOpenBar();
    }

    protected override void OnFrame()
    {
        m_mini.Glide(Worth(JackpotTier.Minor));
        m_major.Glide(Worth(JackpotTier.Major));
        m_grand.Glide(Worth(JackpotTier.Grand));
        Fade(OnceJackPotBarAnim1, OnceJackPotBarAnim2);
    }

    /// <summary>After a win the jackpots are seen to fill again.</summary>
    public void BeginAnew()
    {
        foreach (Counter value in (Counter[])[m_mini, m_major, m_grand])
            value.Show(0);
    }

    static long Worth(JackpotTier tier) => Machine.GetPrize(tier, Slots.V_PlayCost);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin:
                m_marks = 0;
                SpriteCollects.ForEach(static mark => mark.SetActive(false));
                break;
            case EM_GAMEEVENT.CanSpin:
                CheckOpenBar();
                break;
            case EM_GAMEEVENT.CollectSprite:
                Collect();
                break;
        }
    }

    /// <summary>Shows the bar, which makes room during free spins.</summary>
    public void CheckOpenBar()
    {
        if (InFreeSpins != ifPlayAnim)
            return;
        ifPlayAnim = !InFreeSpins;
        OnceJackPotBarAnim1?.Play(ifPlayAnim);
        OnceJackPotBarAnim2?.Play(ifPlayAnim);
        TellSize(ifPlayAnim);
    }

    /// <summary>The player may go on while the symbols fly, unless they win a jackpot: whatever else is new comes after that.</summary>
    void Collect()
    {
        MachineArt.Play("CollectStart");
        m_marks = Machine.OnceCollectNum = Math.Min(Machine.OnceCollectNum, Most);
        long prize = Machine.OnceRewardNum;
        m_won = prize < 1 ? null : s_tiers.Where(tier => prize == Worth(tier)).Select(static tier => $"{tier}").FirstOrDefault();
        int marks = 0;
        foreach (int cell in (Machine.OnceCollectPos ?? []).Where(static cell => int.TryParse(cell, out _)).Select(int.Parse))
        {
            System.Numerics.Vector3 mark = PlaceOf(SpriteCollects[Math.Min(marks++, Most - 1)]);
            Node icon = CollectSpriteIcon.Create(Node);
            System.Numerics.Vector3 start = PlaceOf(cell);
            icon.Position = start with { Z = -1 };
            icon.Get<CollectSpriteIcon_pre>()?.F_Init(start.X, start.Y, mark.X, mark.Y, 0);
        }
        if (m_won is null)
            Send(EM_GAMEEVENT.DiamondPointEnd);
        else if (marks == 0)        // nothing flies that could land
            Land();
    }

    /// <summary>Called by each symbol when it has landed.</summary>
    public void EndWalletPoint()
    {
        if (!IsInvoking(nameof(Land)))
            Invoke(nameof(Land), Landing);
    }

    void Land()
    {
        MachineArt.Play("CollectFinish");
        Invoke(nameof(CreatCollect), Landing);
    }

    /// <summary>Lights the marks, and tells of a jackpot.</summary>
    void CreatCollect()
    {
        foreach (Node mark in SpriteCollects.Take(m_marks))
            mark.SetActive(true);
        if (Take(ref m_won) is { } tier && !Popups.F_WaitForShowAlert(EM_AlertStyle.OnceJackPotBonus, 1, tier))
            Send(EM_GAMEEVENT.DiamondPointEnd);
    }
}
