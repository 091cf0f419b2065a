namespace Game.Quests.Timed;

public class QuestAlert_VIP_pre() : QuestWindow(Quest.VIP);
