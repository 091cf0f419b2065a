namespace Game.Quests.Timed;

public class QuestType_CashBack_pre() : QuestWidget(Quest.CashBack)
{
    public void OnClickPlay() => Popups.F_ShowAlert(EM_AlertStyle.QuestAlert_CashBack);
}
