namespace Game.Quests.Timed;

public class QuestBonus_MegaWin_pre() : QuestReward(Quest.MegaWin)
{
    protected override long Bonus => Player.QuestInfo_Bonus_MegaWin;
}
