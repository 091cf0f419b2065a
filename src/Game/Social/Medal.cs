namespace Game.Social;

/// <summary>A rank: the first three on medals.</summary>
public class Medal : Component
{
    public Node Looks = null!;
    public Label RankNum = null!;

    public void Show(string rank)
    {
        Looks.ShowLook(rank is "1" or "2" or "3" ? "Top" + rank : "Other");
        RankNum.Text = rank;
    }
}
