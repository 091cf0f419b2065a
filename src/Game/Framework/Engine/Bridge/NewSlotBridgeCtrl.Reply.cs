using System.Xml;
using Game.Net;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: the data objects read the answer to a spin, as it refreshes much more than the machine.</summary>
public partial class NewSlotBridgeCtrl
{
    RequestCallbackStringTable[] Readers =>
    [
        Global.ParseData,
        (xml, document) => Player.AmazingCard_CardBox_CallBack(xml, document, false),
        Vip.VipInfo_CallBack,
        Player.JWJ_CallBack,
        Settings.VuderEzar_CallBack,
        Player.QuestInfoAll_CallBack,
        Player.BadgeBonus_CallBack,
        Player.DailyTasksOpenLvl_CallBack,
        Settings.DailyTasks_CallBack,
        Settings.Interstitials_CallBack,
        Player.UserCollect_CallBack,
        Settings.SpinMission,
        Settings.SpinTurntable,
        Settings.SpinTurntable2,
        LevelUpAnalysis,
        (xml, document) => FreeSpinAnalysis(xml, document),
        Player.Refresh_CallBack,
        Race.Spin_RaceReward_CallBack,
        Settings.PreferentialInfo_CallBack2,
        Race.RaceInfo_CallBack3,
        Player.Video777_CallBack,
        (xml, document) => Settings.RazizIveze_CallBack(xml, document, true),
        Settings.VezazevOdevi_CallBack,
        Settings.ThanksgivingData_CallBack,
        Boosters.PropInfo_CallBack,
        Shop.Refresh,
    ];

    public void OldReslutDecode(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root))
            return;
        XmlDocument document = root.Document;
        foreach (RequestCallbackStringTable reader in Readers)
            World.Guard(() => reader(xml, document), "A part of the spin's reply");
        Slots.ReadActivity(root);
        Slots.DailyBar_CallBack(root["result"].Text("task"), root["result"].Has("task") ? document : null);
        Settings.V_RateCoins = root["rate"].Long("bonus", Settings.V_RateCoins);
    }

    public void LevelUpAnalysis(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root) || root["result"] is not { Exists: true } result)
            return;
        Player.TakeBalance(result);
        UnseenPrize.Note(result);
        if (result.Has("isLvlUp"))
            Player.F_GetUserCanLevelUp();
        else if (result.Read("exp", out decimal all) && Settings.V_NoviceTips == 1)
            Player.F_SetPlayerExp(all, result.Decimal("cutexp"));
    }

    public void FreeSpinAnalysis(string xml, XmlDocument? tmpXmlDoc, bool resetPlg = false)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root) || root["result"] is not { Exists: true } result)
            return;
        Slots.ReadFreeSpinsOfFramework(result);
    }
}
