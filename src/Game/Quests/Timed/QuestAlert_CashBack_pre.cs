namespace Game.Quests.Timed;

public class QuestAlert_CashBack_pre() : QuestWindow(Quest.CashBack);
