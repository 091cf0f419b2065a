namespace Game.Quests.Timed;

public class QuestType_FreeSpinWin_pre() : QuestWidget(Quest.FreeSpinWin)
{
    public Label BonusLabel = null!;

    protected override bool InitQusetData()
    {
        BonusLabel.Text = Player.QuestInfo_Bonus_FreeSpinWin == 0 ? "" : $"{Player.QuestInfo_Bonus_FreeSpinWin:n0}";
        return true;
    }

    public void OnClickIcon() => Popups.F_ShowAlert(EM_AlertStyle.QuestAlert_FreeSpinWin);
}
