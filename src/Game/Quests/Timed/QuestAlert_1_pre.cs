using Game.Lobby.Tiles;

namespace Game.Quests.Timed;

/// <summary>Early access: how far the machine is unlocked, and the way into it.</summary>
public class QuestAlert_1_pre() : QuestWindow(Quest.EarlyAccess)
{
    public Slider Progress = null!;
    public Label ProgressLable = null!;
    public Node Button = null!, LockUI = null!;
    public Img_MissionIcon_pre MissionIcon = null!;

    static bool IsLocked => Player.QuestInfo_Status_1 == "0";

    protected override void InitQusetData()
    {
        Progress.Value = IsLocked ? Share(Player.QuestInfo_Finish_1, Player.QuestInfo_Target_1) : 1;
        ProgressLable.Text = $"{(int)(Progress.Value * 100)}%";
        MissionIcon.SetPicPrefabXiao("", Quest.EarlyMachine);
        if (IsLocked)
            return;
        LockUI.ShowLook("UnLock");
        Button.ShowLook("Play");
    }

    public void OnClickPlay()
    {
        if (IsLocked)
            Close();
        else if (Quest.EarlyMachine is { } machine && !this.PlayMachine(machine))
            Close();        // the player is in that machine
    }
}
