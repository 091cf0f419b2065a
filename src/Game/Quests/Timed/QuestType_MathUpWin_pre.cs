namespace Game.Quests.Timed;

/// <summary>The best win is paid again: an offer until it has been bought.</summary>
public class QuestType_MathUpWin_pre() : QuestWidget(Quest.MathUpWin)
{
    public Label BonusLabel = null!;

    protected override bool InitQusetData()
    {
        BonusLabel.Text = $"{Player.QuestInfo_Bonus_MathUpWin:n0}";
        return true;
    }

    protected override void SlideByItself()
    {
        if (Player.QuestInfo_Status_MathUpWin == "1")
            Slide();
    }

    public void OnClickIcon()
    {
        if (Player.QuestInfo_Status_MathUpWin == "0")
            Popups.F_ShowAlert(EM_AlertStyle.QuestAlert_MathUpWin);
        else
            SlideByItself();
    }
}
