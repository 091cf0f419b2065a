namespace Game.Quests.Timed;

public class QuestBonus_FreeSpinWin_pre() : QuestReward(Quest.FreeSpinWin, "getMHFBonus")
{
    protected override long Bonus => Player.QuestInfo_Bonus_FreeSpinWin;
}
