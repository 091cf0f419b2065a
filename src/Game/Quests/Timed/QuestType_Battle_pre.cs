namespace Game.Quests.Timed;

public class QuestType_Battle_pre() : QuestWidget(Quest.Battle)
{
    public void OnClickIcon() =>
        Popups.F_ShowAlert(Player.QuestInfo_Status_Battle is null ? EM_AlertStyle.QuestAlert1_Battle : EM_AlertStyle.QuestAlert2_Battle);
}
