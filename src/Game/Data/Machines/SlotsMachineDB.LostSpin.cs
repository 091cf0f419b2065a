using Game.Lobby.Tiles;

namespace Game.Data.Machines;

/// <summary>A spin without a reply. The server may have played it, and what it has won would wait unseen.</summary>
public partial class SlotsMachineDB
{
    enum LostSpin { None, Unknown, Played }

    LostSpin m_lostSpin;

    /// <summary>The stake goes back until the server has been asked.</summary>
    public void LoseSpin()
    {
        Player.ReturnStake();
        m_lostSpin = Player.IsBalanceInDoubt ? LostSpin.Unknown : LostSpin.None;      // else it was refused
    }

    /// <summary>Asks how the machine and the player's coins stand now; false when no spin was lost.</summary>
    public bool AskLostSpin()
    {
        if (m_NowMission is null)
            m_lostSpin = LostSpin.None;     // the player has left: the way back in tells all
        if (m_lostSpin != LostSpin.Unknown)
            return false;
        string before = Waiting(m_state);
        AskState((xml, document) =>
        {
            Player.EndDoubt(xml, document);
            if (xml != Reply.Failed && m_lostSpin == LostSpin.Unknown)
                m_lostSpin = Waiting(m_state) == before ? LostSpin.None : LostSpin.Played;
        }, netLostAlert: false);
        return true;
    }

    /// <summary>Enters the machine anew when the lost spin has changed how it stands.</summary>
    public bool TakeUpLostSpin()
    {
        if (m_lostSpin != LostSpin.Played || m_NowMission is null)
            return false;
        m_lostSpin = LostSpin.None;
        m_NowMission.ReadState(m_state, Player.m_Multiple[^1] * 50);
        return m_ControlMgr.F_EnterMission(m_NowMission, delay: 0);
    }

    /// <summary>What waits on the machine and what its bars have collected, without the jackpots, which always grow.</summary>
    static string Waiting(Reply state) => string.Join(';', [state.Text("f"), state.Text("sf"), state.Text("g"),
        .. state.Split("pl", ';').Texts().Where(play => !play.StartsWith("28:", StringComparison.Ordinal))]);
}
