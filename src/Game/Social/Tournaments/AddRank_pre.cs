using System.Numerics;

namespace Game.Social.Tournaments;

/// <summary>Flies in when the player has entered one of the five top lists; the first time that he closes it, it leads to the board.</summary>
public class AddRank_pre : Listening
{
    static readonly Vector3[] s_starts = [new(566, -266, -35), new(10, -613, -35), new(566, -263, -35), new(566, -402, -35), new(566, -402, -35)];

    /// <summary>One for each list, each with its tween.</summary>
    public Node[] EffList = [];

    /// <summary>Shown while the player is among the best ten of a list.</summary>
    public Node RankEff = null!;

    public Clip? Fanfare;

    int m_Type;

    protected override void OnStart() => Hear(EM_GAMEEVENT.AddRank, EM_GAMEEVENT.AddRankEff);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.AddRankEff)
            RankEff.SetActive(Settings.V_RankEff);
        else if (Number(Parameter1) is >= 1 and <= 5 and long list)
            FlyIn((int)list);
    }

    void FlyIn(int list)
    {
        Leave();
        (m_Type, Settings.V_ClickTop1) = (list - 1, list);
        TweenPosition flight = EffList[m_Type].Get<TweenPosition>()!;
        (flight.From, flight.To) = (s_starts[m_Type], default);
        flight.ResetToStart();
        flight.PlayForward();
        Popups.F_TellBeside(EffList[m_Type]);
        StopAllRoutines();
        StartRoutine(Greet());
    }

    /// <summary>Other news may have their turn first.</summary>
    IEnumerator<Wait> Greet()
    {
        yield return Wait.Until(() => EffList[m_Type].Active);
        Play(Fanfare);
    }

    /// <summary>It goes by itself, too: then the player spins on, and no board may come over his reels.</summary>
    public void Leave() => Popups.F_EndBeside(EffList[m_Type]);

    public void OnClickClose()
    {
        Leave();
        if (Slots.TakeFirstTop() != 0)
            Popups.F_ShowAlert(EM_AlertStyle.Top100, $"{m_Type + 1}");
    }
}
