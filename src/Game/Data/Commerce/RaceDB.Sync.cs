/*
 * Requests tournament data and passes the replies on. F_SpinR posts a sync whose one reply
 * SpinR_CallBack hands to several stores in turn. Longer lists take F_GetRaceMoreStart first, then
 * F_GetRaceMore, whose reply goes through TakeLists.
 */
using System.Xml;

namespace Game.Data.Commerce;

public partial class RaceDB
{
    /// <summary>Shown while a sync runs.</summary>
    public Node? LoadForSpinObj;

    public void F_SpinR(Node? tmpLoadForSpin)
    {
        LoadForSpinObj = tmpLoadForSpin;
        string spinId = Phone.spinId;
        if (spinId == "")
            Post("spinr", SpinR_CallBack, ("sid", MachineId));
        else
            Post("spinr", SpinR_CallBack, ("sid", MachineId), ("spinId", spinId));
    }

    public void SpinR_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        // Removed before the reply is checked, so a failed sync doesn't leave it on screen.
        LoadForSpinObj.OrNull()?.Destroy();
        if (!Open(xml, tmpXmlDoc, out _))
            return;
        XmlDocument document = m_xmlDoc;
        Slots.TimeBar_CallBack(xml, document);
        // Runs before RaceInfo_CallBack3 because both append to m_raceEndInfo: a "tour" result
        // queues ahead of a "win" one.
        RaceReward_CallBack(xml, document);
        Player.JWJ_CallBack(xml, document);
        RaceInfo_CallBack3(xml, document);
        Settings.SpinMission(xml, document);
        Player.UserCollect_CallBack(xml, document);
    }

    public void F_GetRaceMoreStart()
    {
        // TakeLists keeps a list that the reply omits, so old rows would survive without this.
        m_AllGetRewardInfo.Clear();
        m_HistoryInfo.Clear();
    }

    public void F_GetRaceMore() => Post("tournament_more", RaceMore_CallBack, ("sid", MachineId));

    public void RaceMore_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root) || !root["result"].Exists)
            return;
        TakeLists(root["result"]);
        Send(EM_GAMEEVENT.RaceInfoChange);
    }

    public void F_GetRaceEnd() =>
        Post("tournament_result", RaceEnd_CallBack, ("sid", MachineId), ("tid", m_raceInfo.m_RaceId));

    // The result itself comes with the next spin or sync.
    public void RaceEnd_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
