using System.Globalization;

namespace Game.Net.Videos;

/// <summary>Pays the bonus of a promotion.</summary>
public class GoogleAd_pre : ViewBase, AlertHandler, EventHandler
{
    public Label? BonusLab;
    public string m_Bonus = "";

    protected override void OnStart() => RegisterEventHandle(EM_GAMEEVENT.EscCloseAlert, this);

    int Bonus => int.TryParse(m_Bonus, CultureInfo.InvariantCulture, out int bonus) ? bonus : 0;

    public void F_ShowAlert(string Parameter)
    {
        m_Bonus = Parameter;
        BonusLab!.Text = string.Format(m_ControlMgr.m_DBMgr.F_GetStrById(10131), Bonus.ToString("n0"));
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.EscCloseAlert)
            OnClickCollect();
    }

    public void OnClickCollect()
    {
        LevelDB player = m_ControlMgr.m_DBMgr.m_LvDB;
        m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.OnlyAddCoinAdmin, m_Bonus, "true");
        player.F_ChangePlayerPointOnly(Bonus);
        int machine = m_ControlMgr.m_DBMgr.m_slotsDB.m_NowMission?.Id ?? 0;
        m_ControlMgr.m_PhoneHelper.CallZumiAnalysislog("T0G",
            $"U:{player.V_UserId}|M:0|G:{machine}|E:7|I:0|C:{m_Bonus}|A:{player.V_GetNowPoint}|O:0");
        OnClickClose();
    }

    public void OnClickClose()
    {
        UnregisterObjEvent(this);
        m_ControlMgr.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.forgo);
    }
}
