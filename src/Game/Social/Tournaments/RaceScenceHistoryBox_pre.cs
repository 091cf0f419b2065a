namespace Game.Social.Tournaments;

public class RaceScenceHistoryBox_pre : RaceHistoryBox_pre
{
    public Sprite MissionIcon = null!;

    public override void F_InitHistoryBox(int index)
    {
        if (Settings.F_GetScenceHistoryByIndex(index) is not { } past)
            return;
        Show(past.rank, past.reward, past.missionName, past.WinTime);
        MissionIcon.ShowPicture(Files.F_LoadImgFromResFile($"icon/{past.missionName}.png"));
    }
}
