namespace Game.Social.Tournaments;

/// <summary>A player in a list of the best.</summary>
public abstract class RankRow : ViewBase
{
    public Medal TopNumIcon = null!;
    public Head HeadIcon = null!;
    public Label NickName = null!, ScoreNum = null!;
    public Node SelfFlag = null!;

    protected void Show(RaceDB.RankInfo entry, string score)
    {
        TopNumIcon.Show(entry.rank);
        (NickName.Text, ScoreNum.Text) = (entry.Nick, score);
        SelfFlag.SetActive(entry.IsOwn());
        HeadIcon.Show(entry.FBID, entry.avatar);
    }
}
