namespace Game.Cards;

/// <summary>Pays a season that is complete.</summary>
public class AmazingCards_AllThemeBox_pre : AlbumPopup
{
    public Sprite Season = null!;
    public Label Bonus = null!;

    long m_prize;

    protected override void ShowAlert(string Parameter)
    {
        LoadRes.PlayAudioClip(0);
        Season.SpriteName = "S" + Player.AmazingCards_CardBox_season;
        m_prize = Number(Player.AmazingCards_CardBox_seasonBonus);
        Bonus.Text = $"{m_prize:n0}";
    }

    public override void OnClickClose()
    {
        CountWin(m_prize);
        Player.AmazingCards_CardBox_seasonBonus = "0";
        HandOver();
    }
}
