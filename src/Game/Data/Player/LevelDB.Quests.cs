/*
 * Spreads each quest over fields that share a suffix instead of keeping an object per quest, so
 * adding or clearing a kind means going through every row. All eight kinds have an id, a resource
 * and a time left, but only some have a status, a target or a bonus.
 */
using System.Xml;

namespace Game.Data.Player;

/// <summary>The eight quests, one of each kind at a time; id 0 means there is none.</summary>
public partial class LevelDB
{
    public int QuestInfo_ID_1, QuestInfo_ID_2, QuestInfo_ID_VIP, QuestInfo_ID_CashBack,
        QuestInfo_ID_FreeSpinWin, QuestInfo_ID_MathUpWin, QuestInfo_ID_MegaWin, QuestInfo_ID_Battle;

    public string QuestInfo_Resource_1 = "", QuestInfo_Resource_2 = "", QuestInfo_Resource_VIP = "", QuestInfo_Resource_CashBack = "",
        QuestInfo_Resource_FreeSpinWin = "", QuestInfo_Resource_MathUpWin = "", QuestInfo_Resource_MegaWin = "", QuestInfo_Resource_Battle = "";

    /// <summary>
    /// The start values differ: the last of these is "1" while the other two are "0", and the
    /// battle's status below is null, so one common check for "0" doesn't treat untouched quests
    /// alike.
    /// </summary>
    public string QuestInfo_Status_1 = "0", QuestInfo_Status_FreeSpinWin = "0", QuestInfo_Status_MathUpWin = "1";
    public string? QuestInfo_Status_Battle;

    /// <summary>
    /// Targets start at 0. Check for that before dividing the finished amount by the target, since
    /// whole-number division by 0 throws.
    /// </summary>
    public long QuestInfo_Target_1, QuestInfo_Target_2, QuestInfo_Target_MegaWin;
    public long QuestInfo_Finish_1, QuestInfo_Finish_2, QuestInfo_Finish_MegaWin;

    public long QuestInfo_LeftTime_1, QuestInfo_LeftTime_2, QuestInfo_LeftTime_VIP, QuestInfo_LeftTime_CashBack,
        QuestInfo_LeftTime_FreeSpinWin, QuestInfo_LeftTime_MathUpWin, QuestInfo_LeftTime_MegaWin, QuestInfo_LeftTime_Battle;

    public long QuestInfo_Bonus_2, QuestInfo_Bonus_FreeSpinWin, QuestInfo_Bonus_MathUpWin, QuestInfo_Bonus_MegaWin, QuestInfo_Bonus_Battle;

    public string QuestInfo_LevelId_1 = "0";
    public float QuestInfo_Purchase_FreeSpinWin;
    public string? QuestInfo_Team_Battle;
    public int QuestInfo_TeamA_Battle, QuestInfo_TeamB_Battle;

    /// <summary>Reads all quests of the reply that another reader of this object has just made current.</summary>
    public void QuestInfoAll_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void F_ChooseVsTeamBattle(string teamId) { }
}
