namespace Game.Quests.Timed;

/// <summary>The quest of spins: its countdown and its count take turns.</summary>
public class QuestType_2_pre() : ProgressWidget(Quest.Simple)
{
    public Slider QuestSlider1 = null!, QuestSlider2 = null!;
    public Label QuestLabel1 = null!, QuestLabel2 = null!;

    protected override bool InitQusetData()
    {
        QuestLabel1.Text = QuestLabel2.Text = $"{Player.QuestInfo_Finish_2}/{Player.QuestInfo_Target_2}";
        return FillTo(Player.QuestInfo_Finish_2, Player.QuestInfo_Target_2);
    }

    protected override void ShowFill(float fill) => QuestSlider1.Value = QuestSlider2.Value = fill;

    protected override void SlideByItself()
    {
        QuestLabel2.Node.SetActive(TimeToUnLock.Node.ActiveSelf);
        TimeToUnLock.Node.SetActive(!TimeToUnLock.Node.ActiveSelf);
        Slide();
    }

    public void OnClickIcon1() => Slide();

    public void OnClickIcon2() => Popups.F_ShowAlert(EM_AlertStyle.QuestAlert_2);
}
