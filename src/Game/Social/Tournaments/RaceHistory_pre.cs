namespace Game.Social.Tournaments;

/// <summary>The prizes that the player has won before.</summary>
public class RaceHistory_pre : ViewBase
{
    public RowList List = null!;
    public Node NoWinTip = null!;

    protected virtual int Count => Race.V_GetHistoryNum;

    public void F_InitAllHistory()
    {
        Log.Info("初始化历史信息");
        NoWinTip.SetActive(Count == 0);
        List.Update<RaceHistoryBox_pre>("HistoryBox_", Count, (row, index) => row.F_InitHistoryBox(index));
    }
}
