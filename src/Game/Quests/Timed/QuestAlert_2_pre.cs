namespace Game.Quests.Timed;

public class QuestAlert_2_pre() : QuestWindow(Quest.Simple);
