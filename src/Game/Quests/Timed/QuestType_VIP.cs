namespace Game.Quests.Timed;

public class QuestType_VIP() : QuestWidget(Quest.VIP)
{
    public void OnClickPlay() => Popups.F_ShowAlert(EM_AlertStyle.QuestAlert_VIP);
}
