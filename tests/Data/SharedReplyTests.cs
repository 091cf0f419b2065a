using Engine;
using Game.Core;
using Game.Data;
using Server.Commerce;
using Tests.Rig;

namespace Tests.Data;

/// <summary>The server's big replies, read by everybody who finds something in them.</summary>
public sealed class SharedReplyTests : IDisposable
{
    readonly GameRig m_rig = new();
    readonly List<string> m_complaints = [];

    public SharedReplyTests()
    {
        m_rig.LogIn();
        Log.Received += Hear;
    }

    public void Dispose()
    {
        Log.Received -= Hear;
        m_rig.Dispose();
        Assert.None(m_complaints);
    }

    void Hear(string text, string trace, LogLevel level)
    {
        if (text.Contains("is not a number") || text.Contains("is missing"))
            m_complaints.Add(text);
    }

    string Fetch(string action) => m_rig.Answer(action, new Dictionary<string, string>
    {
        ["uuid"] = m_rig.Root.m_PhoneHelper.F_GetUUID(),
        ["id"] = m_rig.DB.m_LvDB.V_UserId,
        ["refresh"] = "True",
    });

    [Fact]
    public void The_lobbys_sync_is_understood()
    {
        m_rig.Server.Players.Single().Get<TimedPacks.PackTimes>().FirstUntil = m_rig.Server.Now.AddMinutes(20);
        string xml = Fetch("getSlotDynamicInfo");
        DBManager db = m_rig.DB;
        Reply.Open(xml, null, out Reply root);
        var document = root.Document;

        db.m_LvDB.AmazingSlotInfo_CallBack(xml, document);
        db.m_LvDB.UserCollect_CallBack(xml, document);
        db.m_LvDB.TimeTurntable2_CallBack(xml, document);
        db.m_SettingDB.ActivityPurchases_CallBack(xml, document);
        db.m_LvDB.DayBonus_CallBack(xml, document);
        db.m_LvDB.JWJ_CallBack(xml, document);
        db.m_RaceDB.RaceReward_CallBack(xml, document);
        db.m_SettingDB.VuderEzar_CallBack(xml, document);
        db.m_LvDB.AmazingCards_Enter_CallBack(xml, document);
        db.m_LvDB.QuestInfoAll_CallBack(xml, document);
        db.m_SettingDB.PreferentialInfo_CallBack2(xml, document);
        db.m_LvDB.ExitInfo_CallBack(xml, document);
        db.m_LvDB.Information_CallBack(xml, document);
        db.m_LvDB.GetBadge_CallBack(xml, document);
        db.m_LvDB.Video777_CallBack(xml, document);
        db.m_LvDB.DailyTasksOpenLvl_CallBack(xml, document);
        db.m_SettingDB.DailyTasks_CallBack(xml, document);
        db.m_SettingDB.Interstitials_CallBack(xml, document);
        db.m_SettingDB.FirstBuy_CallBack(xml, document);
        db.m_PropDB.PropInfo_CallBack(xml, document);
        db.m_ShopDB.Refresh(xml, document);

        Assert.Equal((10, 15, 5), (db.m_LvDB.V_DailyTurntable.Count, db.m_LvDB.V_PlayerDayPayBonus.dayBonus.Count, db.m_LvDB.BadgesInfoList.Count));
        Assert.Equal((5, 3, true), (db.m_SettingDB.DailyTasksDic.Count, db.m_LvDB.TasksOpenLvl, db.m_SettingDB.hasMallFreeCoins));
        Assert.Equal((20 * 60, true), (db.m_SettingDB.FirstBuy_remainder, db.m_LvDB.V_IFAd));
        Assert.True(db.IsCanTapJWJ);
    }
}
