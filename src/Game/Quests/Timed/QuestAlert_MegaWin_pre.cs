namespace Game.Quests.Timed;

public class QuestAlert_MegaWin_pre() : QuestWindow(Quest.MegaWin)
{
    protected override void InitQusetData() => Popups.F_SetAlertBackAlpha(0.5f);
}
