namespace Game.Lobby;

/// <summary>Slides in when somebody has won something. Each notice is told once on this device.</summary>
/// <param name="kind">With which the event tells of its notices.</param>
/// <param name="pause">Seconds between two looks for news.</param>
public abstract class NoticeTicker(string kind, string prize, float pause) : Listening
{
    /// <summary>Seconds to the next look after news that was told before, and that the banner stays.</summary>
    const float ShortPause = 1, Stay = 2;

    /// <summary>Notices that are remembered.</summary>
    const int Remembered = 21;

    /// <summary>The ticker stands in the lobby: only there it announces anything.</summary>
    public bool IfScence = true;

    public Label JackPotStr = null!, JackPotBonus = null!;

    /// <summary>Forwards brings the banner in, backwards takes it out; both end with JackPotMoveEnd.</summary>
    public TweenPosition JackPotTween = null!;

    bool m_isBusy, m_isIn;

    protected abstract bool HasNotices { get; }

    /// <summary>The lobby is ready for it.</summary>
    protected abstract bool MayShow { get; }

    /// <summary>Both kinds of news slide into the same place.</summary>
    bool IsPlaceTaken => Node.Parent!.GetAllInChildren<NoticeTicker>().Any(ticker => ticker != this && ticker is { m_isBusy: true, Node.Active: true });

    protected abstract string TakeId();

    protected abstract MissionDB.ScenceJackPotInfo? Find(string id);

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.JackPotMissonOk);
        Watch();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Parameter1 == kind)
            Watch();
    }

    void Watch()
    {
        if (!IsInvoking(nameof(Look)) && HasNotices)
            Invoke(nameof(Look), pause);
    }

    void Look()
    {
        if (!IfScence || !HasNotices)
            return;
        if (!MayShow || IsPlaceTaken)
        {
            Invoke(nameof(Look), ShortPause);
            return;
        }
        string id = TakeId();
        bool isNew = Remember(id);
        Invoke(nameof(Look), isNew ? pause : ShortPause);
        if (isNew && !m_isBusy && Find(id) is { } notice && Missions.F_GetChapterInfoById2(notice.sid) is { } machine)
            Announce(notice, machine.Title);
    }

    /// <summary>False when it was told before.</summary>
    static bool Remember(string id)
    {
        List<string> told = Missions.HasPlayJackPotID;
        if (told.Contains(id))
            return false;
        if (told.Count >= Remembered)
            told.RemoveAt(0);
        told.Add(id);
        Missions.HasPlayJackPotID = told;
        return true;
    }

    void Announce(MissionDB.ScenceJackPotInfo notice, string machine)
    {
        if (char.IsDigit(machine[^1]))
            machine = machine[..^1];
        JackPotStr.Text = $"{notice.name} Just Won {prize} on {machine}";
        JackPotBonus.Text = double.TryParse(notice.bonus, out double coins) ? $"{coins:n0}" : "";
        m_isBusy = m_isIn = true;
        JackPotTween.PlayForward();
    }

    public void JackPotMoveEnd() => Invoke(nameof(JackPotMoveEndLate), Stay);

    void JackPotMoveEndLate()
    {
        m_isBusy = m_isIn;
        if (m_isIn)
            JackPotTween.PlayReverse();
        m_isIn = false;
    }
}
