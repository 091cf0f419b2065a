namespace Game.Quests.Timed;

public class QuestType_MegaWin_pre() : ProgressWidget(Quest.MegaWin)
{
    public Slider QuestSlider = null!;
    public Label QuestLabel = null!;

    protected override bool InitQusetData()
    {
        QuestLabel.Text = $"{Player.QuestInfo_Finish_MegaWin}/{Player.QuestInfo_Target_MegaWin}";
        return FillTo(Player.QuestInfo_Finish_MegaWin, Player.QuestInfo_Target_MegaWin);
    }

    protected override void ShowFill(float fill) => QuestSlider.Value = fill;

    public void OnClickIcon() => Popups.F_ShowAlert(EM_AlertStyle.QuestAlert_MegaWin);
}
