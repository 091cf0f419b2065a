/*
 * Keeps eight quests as flat fields and refreshes them from server replies. Each single callback
 * goes through ReadQuest, which opens the reply, picks that quest's element and hands it to a Take
 * method; this overwrites the quest's fields and then raises its event through Announce. A missing
 * element takes the same path, so the fields fall back to their defaults and the id to 0.
 * QuestInfoAll_CallBack opens the reply once and runs all eight callbacks on the same document.
 * Fields are written before the event is sent, so that listeners find the new state.
 */
using System.Xml;
using Game.Net;

namespace Game.Data.Players;

/// <summary>The eight quests, one of each kind at a time; id 0 means there is none.</summary>
public partial class LevelDB
{
    public int QuestInfo_ID_1, QuestInfo_ID_2, QuestInfo_ID_VIP, QuestInfo_ID_CashBack,
        QuestInfo_ID_FreeSpinWin, QuestInfo_ID_MathUpWin, QuestInfo_ID_MegaWin, QuestInfo_ID_Battle;

    public string QuestInfo_Resource_1 = "", QuestInfo_Resource_2 = "", QuestInfo_Resource_VIP = "", QuestInfo_Resource_CashBack = "",
        QuestInfo_Resource_FreeSpinWin = "", QuestInfo_Resource_MathUpWin = "", QuestInfo_Resource_MegaWin = "", QuestInfo_Resource_Battle = "";

    /// <summary>
    /// The highest-win status starts at "1" because TakeHighestWin adds 1 to the server's number,
    /// so "1" here matches "0" in the other two.
    /// </summary>
    public string QuestInfo_Status_1 = "0", QuestInfo_Status_FreeSpinWin = "0", QuestInfo_Status_MathUpWin = "1";
    /// <summary>
    /// Null while no reply has brought a status; TakeBattle reads it with null as the fallback, not
    /// "0".
    /// </summary>
    public string? QuestInfo_Status_Battle;

    public long QuestInfo_Target_1, QuestInfo_Target_2, QuestInfo_Target_MegaWin;
    public long QuestInfo_Finish_1, QuestInfo_Finish_2, QuestInfo_Finish_MegaWin;

    public long QuestInfo_LeftTime_1, QuestInfo_LeftTime_2, QuestInfo_LeftTime_VIP, QuestInfo_LeftTime_CashBack,
        QuestInfo_LeftTime_FreeSpinWin, QuestInfo_LeftTime_MathUpWin, QuestInfo_LeftTime_MegaWin, QuestInfo_LeftTime_Battle;

    public long QuestInfo_Bonus_2, QuestInfo_Bonus_FreeSpinWin, QuestInfo_Bonus_MathUpWin, QuestInfo_Bonus_MegaWin, QuestInfo_Bonus_Battle;

    public string QuestInfo_LevelId_1 = "0";
    /// <summary>
    /// Survives ClearFreeSpinWin, but every reply that TakeFreeSpinWin reads overwrites it.
    /// </summary>
    public float QuestInfo_Purchase_FreeSpinWin;
    public string? QuestInfo_Team_Battle;
    public int QuestInfo_TeamA_Battle, QuestInfo_TeamB_Battle;

    /// <summary>A reply without a quest ends it.</summary>
    public void QuestInfoAll_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        // A reply that doesn't open leaves all eight quests as they were.
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        // Passes on root.Document, since tmpXmlDoc may be null. The callbacks run in the order of
        // this array, so events go out in that order too.
        foreach (RequestCallbackStringTable read in (RequestCallbackStringTable[])[QuestInfo_1_CallBack, QuestInfo_2_CallBack, QuestInfo_VIP_CallBack,
            QuestInfo_CashBack_CallBack, QuestInfo_FreeSpinWin_CallBack, QuestInfo_MathUpWin_CallBack, QuestInfo_MegaWin_CallBack, QuestInfo_Battle_CallBack])
            read(xml, root.Document);
    }

    /// <summary>
    /// The element names are the server's and differ from the field names: "earlyAccess" fills the
    /// fields that end in _1, "simpleQuest" those that end in _2.
    /// </summary>
    public void QuestInfo_1_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "earlyAccess", TakeEarlyAccess);

    public void QuestInfo_2_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "simpleQuest", TakeSimpleQuest);

    public void QuestInfo_VIP_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "doubleVipPoints", TakeDoubleVipPoints);

    public void QuestInfo_CashBack_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "doubleCashBack", TakeDoubleCashBack);

    public void QuestInfo_FreeSpinWin_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "matchUpHighestFreespin", TakeFreeSpinWin);

    public void QuestInfo_MathUpWin_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "matchUpHighestWin", TakeHighestWin);

    public void QuestInfo_MegaWin_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "megawinQuest", TakeMegaWin);

    public void QuestInfo_Battle_CallBack(string xml, XmlDocument? tmpXmlDoc) => ReadQuest(xml, tmpXmlDoc, "vsBattle", TakeBattle);

    /// <summary>
    /// Two kinds of absence differ here. If the reply doesn't open, take is not called and the old
    /// quest stays. If it opens without the element, take still runs with a Reply whose Exists is
    /// false, and that is what clears the quest.
    /// </summary>
    void ReadQuest(string xml, XmlDocument? document, string element, Action<Reply> take)
    {
        if (Open(xml, document, out Reply root))
            take(root[element]);
    }

    /// <summary>
    /// Nothing is merged with the earlier quest: an attribute that the reply leaves out goes back
    /// to its default, "0" for status and levelId.
    /// </summary>
    internal void TakeEarlyAccess(Reply quest)
    {
        QuestInfo_ID_1 = quest.Int("id");
        QuestInfo_Resource_1 = quest.Text("resource");
        QuestInfo_Status_1 = quest.Text("status", "0");
        QuestInfo_Target_1 = quest.Long("target");
        QuestInfo_Finish_1 = quest.Long("finish");
        QuestInfo_LeftTime_1 = quest.Long("leftTime");
        QuestInfo_LevelId_1 = quest.Text("levelId", "0");
        Announce(quest.Exists, EM_GAMEEVENT.Quest_1InfoOver);
    }

    internal void TakeSimpleQuest(Reply quest)
    {
        QuestInfo_ID_2 = quest.Int("id");
        QuestInfo_Resource_2 = quest.Text("resource");
        QuestInfo_Target_2 = quest.Long("target");
        QuestInfo_Finish_2 = quest.Long("finish");
        QuestInfo_LeftTime_2 = quest.Long("leftTime");
        // The assignment is also the argument: the bonus is stored and the same value goes to
        // UnseenPrize.Await. This runs before the event, and also for a reply without the quest.
        UnseenPrize.Await(QuestInfo_Bonus_2 = quest.Long("bonus"));
        Announce(quest.Exists, EM_GAMEEVENT.Quest_2InfoOver);
    }

    internal void TakeDoubleVipPoints(Reply quest)
    {
        QuestInfo_ID_VIP = quest.Int("id");
        QuestInfo_Resource_VIP = quest.Text("resource");
        QuestInfo_LeftTime_VIP = quest.Long("leftTime");
        Announce(quest.Exists, EM_GAMEEVENT.Quest_VIPInfoOver);
    }

    internal void TakeDoubleCashBack(Reply quest)
    {
        QuestInfo_ID_CashBack = quest.Int("id");
        QuestInfo_Resource_CashBack = quest.Text("resource");
        QuestInfo_LeftTime_CashBack = quest.Long("leftTime");
        Announce(quest.Exists, EM_GAMEEVENT.Quest_CashBackInfoOver);
    }

    void TakeFreeSpinWin(Reply quest)
    {
        QuestInfo_ID_FreeSpinWin = quest.Int("id");
        QuestInfo_Resource_FreeSpinWin = quest.Text("resource");
        QuestInfo_Status_FreeSpinWin = quest.Text("status", "0");
        QuestInfo_Bonus_FreeSpinWin = quest.Long("reward");
        QuestInfo_LeftTime_FreeSpinWin = quest.Long("leftTime");
        QuestInfo_Purchase_FreeSpinWin = quest.Float("purchase");
        // Status "2" keeps the event back, but the fields above are stored all the same: a reply
        // with id 5 and status "2" leaves the id at 5 without any announcement.
        Announce(quest.Exists && QuestInfo_Status_FreeSpinWin != "2", EM_GAMEEVENT.Quest_FreeSpinWinInfoOver);
    }

    /// <summary>Ends the quest; what was paid for it stays known.</summary>
    internal void ClearFreeSpinWin()
    {
        // Set aside first, because TakeFreeSpinWin writes all of this quest's fields, the purchase
        // among them. The default Reply has no element, so the call clears the rest and raises no
        // event.
        float purchase = QuestInfo_Purchase_FreeSpinWin;
        TakeFreeSpinWin(default);
        QuestInfo_Purchase_FreeSpinWin = purchase;
    }

    /// <summary>The server counts this quest's status from 0, the windows from 1.</summary>
    internal void TakeHighestWin(Reply quest)
    {
        QuestInfo_ID_MathUpWin = quest.Int("id");
        QuestInfo_Resource_MathUpWin = quest.Text("resource");
        // The server's 0 becomes "1" and its 1 becomes "2". A reply without a status counts as 0,
        // so a cleared quest ends at "1", the same as the field's first value.
        QuestInfo_Status_MathUpWin = (quest.Int("status") + 1).ToString();
        QuestInfo_Bonus_MathUpWin = quest.Long("reward");
        QuestInfo_LeftTime_MathUpWin = quest.Long("leftTime");
        // Compares the shifted status, so "2" here is the server's 1.
        Announce(quest.Exists && QuestInfo_Status_MathUpWin != "2", EM_GAMEEVENT.Quest_MathUpWinInfoOver);
    }

    internal void TakeMegaWin(Reply quest)
    {
        QuestInfo_ID_MegaWin = quest.Int("id");
        QuestInfo_Resource_MegaWin = quest.Text("resource");
        QuestInfo_Target_MegaWin = quest.Long("target");
        QuestInfo_Finish_MegaWin = quest.Long("finish");
        QuestInfo_LeftTime_MegaWin = quest.Long("leftTime");
        // Stores the bonus and reports it in one step, as TakeSimpleQuest does.
        UnseenPrize.Await(QuestInfo_Bonus_MegaWin = quest.Long("bonus"));
        Announce(quest.Exists, EM_GAMEEVENT.Quest_MegaWinInfoOver);
    }

    /// <summary>Two sides collect against each other; a bonus means that it is over.</summary>
    internal void TakeBattle(Reply quest)
    {
        QuestInfo_ID_Battle = quest.Int("id");
        QuestInfo_Resource_Battle = quest.Text("resource");
        QuestInfo_LeftTime_Battle = quest.Long("leftTime");
        // Null as the fallback lets readers tell a missing status or team from one that the server
        // sent.
        QuestInfo_Status_Battle = quest.Text("status", null);
        QuestInfo_Team_Battle = quest.Text("team", null);
        QuestInfo_TeamA_Battle = quest.Int("teamA");
        QuestInfo_TeamB_Battle = quest.Int("teamB");
        QuestInfo_Bonus_Battle = quest.Long("bonus");
        // A battle that is over still has its result stored, but isn't announced: a bonus of 500
        // fills the field and sends nothing, while a missing bonus reads as 0 and the event goes
        // out.
        Announce(quest.Exists && QuestInfo_Bonus_Battle == 0, EM_GAMEEVENT.Quest_BattleInfoOver);
    }

    /// <summary>
    /// Called last in each Take method, once the fields are set. The end of a quest changes the
    /// fields without an event, so code that has to notice it must look at the id.
    /// </summary>
    void Announce(bool hasNews, EM_GAMEEVENT eventId)
    {
        if (hasNews)
            Send(eventId);
    }

    /// <param name="teamId">"0" or "1".</param>
    public void F_ChooseVsTeamBattle(string teamId) =>
        Post("chooseVsTeam", QuestInfo_Battle_CallBack, ("activityId", QuestInfo_ID_Battle), ("teamId", teamId));
}
