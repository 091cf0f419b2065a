namespace Game.Quests.Timed;

public class QuestBonus_2_pre() : QuestReward(Quest.Simple)
{
    protected override long Bonus => Player.QuestInfo_Bonus_2;
}
