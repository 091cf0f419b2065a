namespace Game.Events.Trip;

/// <summary>A line of the trip's ranking.</summary>
public class VuderEzar_Race_P_pre : ViewBase
{
    /// <summary>The first three have a medal in place of their number, and a larger heap of coins.</summary>
    public Sprite rankS = null!, racegold = null!;

    public Label rankL = null!, playerNameL = null!, loveNumL = null!, prizeL = null!;
    public Sprite UserHeadIcon = null!;
    public Node bg = null!;
    public Bubble tips = null!;

    public void InitRace_P(Reply line, bool self)
    {
        string rank = line.Text("rank", "1");
        long prize = line.Long("prize");
        bool hasMedal = rank is "1" or "2" or "3";
        bg.SetActive(!self);
        rankS.Node.SetActive(hasMedal);
        rankL.Node.SetActive(!hasMedal);
        racegold.Node.SetActive(prize != 0);
        if (hasMedal)
            (rankS.SpriteName, racegold.SpriteName) = ("racecpu" + rank, "racegold" + rank);
        (rankL.Text, playerNameL.Text, loveNumL.Text, prizeL.Text) = (rank, line.Text("playerName"), "+" + line.Text("loveNum", "0"), $"{prize:n0}");
        if (Assets.Texture("Icon/" + line.Text("avatar", "0")) is { } face)
            UserHeadIcon.Whole = face;
    }

    public void OnClickTips() => tips.Show();
}
