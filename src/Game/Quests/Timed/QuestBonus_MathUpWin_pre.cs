namespace Game.Quests.Timed;

public class QuestBonus_MathUpWin_pre() : QuestReward(Quest.MathUpWin, "getMHWBonus")
{
    protected override long Bonus => Player.QuestInfo_Bonus_MathUpWin;
}
