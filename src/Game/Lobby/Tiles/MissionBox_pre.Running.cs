using System.Numerics;

namespace Game.Lobby.Tiles;

/// <summary>What moves on a tile: jackpot and tournament take turns, and some machines have an effect of their own.</summary>
public partial class MissionBox_pre
{
    public bool m_IfJackpot = true;
    public float m_jackPotTime = 5;

    float m_JackPotGo = 5, CreatTime;
    Node? effObj;
    bool CloseEffCreat;

    void ShowRunningBadges()
    {
        JackPotFather.SetActive(false);
        RaceFather.SetActive(false);
        if (m_missionInfo.AllJackPot.Count == 0 || m_missionInfo.AllJackPot[^1] < 0)
            JackPotG?.Destroy();
        else if (Room != SceneTabShowType.Tournament)
            ShowJackpots();
        if (m_missionInfo.isRace)
            ShowRunning(RaceObj, RaceFather)?.Get<MissionBoxRaceInfo_pre>()?.Init(m_missionInfo);
        else
            RaceG?.Destroy();
        if (JackPotFather.ActiveSelf && RaceFather.ActiveSelf)
            JackPotFather.Get<TweenScale>()?.JumpToEnd();       // the tournament comes first
        if (!m_missionInfo.islcok)
            return;
        JackPotFather.SetActive(false);     // its level stands there
        RaceFather.SetActive(false);
    }

    /// <summary>The greatest one, or four that take turns.</summary>
    void ShowJackpots()
    {
        if (m_missionInfo is not { JackPotFourBase.Count: 4, jt: not null })
            ShowRunning(JackpotObj, JackPotFather)?.Get<MissionBoxJackPot_pre>()?.Init(m_missionInfo);
        else if (ShowRunning(UnionJackpot, JackPotFather) is { } four)
        {
            four.Position = -JackPotFather.Position;        // it is made for the middle of the tile
            four.Send("InfoJackpot", m_missionInfo);
        }
    }

    static Node? ShowRunning(Template? badge, Node holder)
    {
        holder.SetActive(true);
        holder.Scale = Vector3.One;
        return Attach(badge, holder);
    }

    protected override void OnFrame()
    {
        WatchLongPress();
        DailyScript?.DailyVersionUpdate();
        if (JackPotFather.ActiveSelf && RaceFather.ActiveSelf)
            TakeTurns();
    }

    void TakeTurns()
    {
        m_JackPotGo += World.Delta;
        if (m_JackPotGo < m_jackPotTime)
            return;
        m_JackPotGo = 0;
        JackPotFather.Get<TweenScale>()?.Play(m_IfJackpot);
        RaceFather.Get<TweenScale>()?.Play(!m_IfJackpot);
        m_IfJackpot = !m_IfJackpot;
        m_jackPotTime = m_IfJackpot ? 10 : 5;
    }

    /// <summary>Called while the tile stands in the middle of a carousel.</summary>
    public void CreatEff()
    {
        if (effObj.Exists() || CloseEffCreat || (CreatTime += World.Delta) < 1)
            return;
        CreatTime = 0;
        effObj = MachineEffect.Create(m_missionInfo.name, Node);
        CloseEffCreat = effObj is null;
    }

    public void KillEff()
    {
        CreatTime = 0;
        effObj?.Destroy();
        effObj = null;
    }
}
