namespace Game.Framework.Reels;

/// <summary>
/// The jackpots of a machine of the configurable framework: values that count up to what the server says, and locks on those that need
/// a higher bet.
/// </summary>
public partial class JackpotCtrl : Listening
{
    /// <summary>One of the jackpots; its value is a fixed part and some times the bet.</summary>
    sealed class Tier(Label? label, bool counts, Func<MissionDB.MissionInfo, (long Fixed, double Rate)> find)
    {
        public long Target, Base;
        readonly Counter m_count = new(label);

        /// <summary>A higher value is counted up to, a lower one is there at once.</summary>
        public void Aim(MissionDB.MissionInfo machine, long bet)
        {
            if (!counts)
                return;
            (long part, double rate) = find(machine);
            Base = (long)(rate * bet);
            Target = part + Base;
            m_count.Run(Target);
        }

        public void Count() => m_count.Step();
    }

    /// <summary>The part of the panel that is seen.</summary>
    public Node view = null!;

    /// <summary>A machine needn't have all of them.</summary>
    public Label? MiniValue, MinorValue, MajorValue, GrandValue, MaxiValue;

    JackpotCtrl? _preInstance;
    MissionDB.MissionInfo m_myMission = null!;
    Tier m_mini = null!, m_minor = null!, m_major = null!, m_grand = null!, m_maxi = null!;
    Tier[] m_tiers = [];

    /// <summary>The panel that was made last and is still there.</summary>
    public static JackpotCtrl? Instance { get; private set; }

    public long MiniBonus => m_mini.Target;
    public long MinorBonus => m_minor.Target;
    public long MajorBonus => m_major.Target;
    public long GrandBonus => m_grand.Target;
    public long MaxiBonus => m_maxi.Target;

    // what a jackpot falls back to when it has been won

    public long BaseMiniBonus => m_mini.Base;
    public long BaseMinorBonus => m_minor.Base;
    public long BaseMajorBonus => m_major.Base;
    public long BaseGrandBonus => m_grand.Base;
    public long BaseMaxiBonus => m_maxi.Base;

    protected override void OnCreate()
    {
        (_preInstance, Instance) = (Instance.OrNull(), this);
        m_mini = new(MiniValue, MiniValue != null, machine => (machine.OnceMini, machine.OnceMiniBase));
        m_minor = new(MinorValue, true, machine => (machine.OnceMinor, machine.OnceMinorBase));
        m_major = new(MajorValue, true, machine => (machine.OnceMajor, machine.OnceMajorBase));
        m_grand = new(GrandValue, true, machine => (machine.OnceGrand, machine.OnceGrandBase));
        m_maxi = new(MaxiValue, MaxiValue != null, machine => (machine.OnceMaxi, machine.OnceMaxiBase));
        m_tiers = [m_mini, m_minor, m_major, m_grand, m_maxi];
    }

    protected override void OnStart()
    {
        m_myMission = Machine;
        Hear(EM_GAMEEVENT.slotsResultOk, EM_GAMEEVENT.slotsResultOk3, EM_GAMEEVENT.slotsInfoChange);
        ChangeBetStatusOutOfLock();
        Aim();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Instance == this)
            Instance = _preInstance.OrNull();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        ChangeBetStatus();
        Aim();
    }

    void Aim()
    {
        foreach (Tier tier in m_tiers)
            tier.Aim(m_myMission, Slots.V_PlayCost);
    }

    protected override void OnFrame()
    {
        CloseOldTip();
        foreach (Tier tier in m_tiers)
            tier.Count();
    }

    public void Show() => view.SetActive(true);

    public void Hide() => view.SetActive(false);
}
