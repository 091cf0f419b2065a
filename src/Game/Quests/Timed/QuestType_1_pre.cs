namespace Game.Quests.Timed;

/// <summary>Early access: the way to a machine that is still locked, and then its door.</summary>
public class QuestType_1_pre() : ProgressWidget(Quest.EarlyAccess)
{
    public Slider ProgressUI = null!;
    public Label ProgressLable = null!;
    public Node LockUI = null!, Title2 = null!, PlayBottom = null!;

    protected override bool InitQusetData()
    {
        if (Player.QuestInfo_Status_1 == "0" || Player.QuestInfo_Target_1 == 0)
            return FillTo(Player.QuestInfo_Finish_1, Player.QuestInfo_Target_1, most: 0.99f);
        FillUp();
        ProgressLable.Node.SetActive(false);
        LockUI.ShowLook("UnLock");
        Title2.ShowLook("UnLockTitle");
        PlayBottom.SetActive(true);
        return true;
    }

    protected override void ShowFill(float fill) => (ProgressUI.Value, ProgressLable.Text) = (fill, $"{(int)(fill * 100)}%");

    public void OnClickIcon() => Slide();

    public void OnClickPlay()
    {
        if (Quest.EarlyMachine is { } machine)
            this.PlayMachine(machine);
    }
}
