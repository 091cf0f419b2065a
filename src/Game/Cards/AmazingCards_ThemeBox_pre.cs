namespace Game.Cards;

/// <summary>Pays a theme that is complete; its parameter is season-theme-coins.</summary>
public class AmazingCards_ThemeBox_pre : AlbumPopup
{
    public AmazingCards_Theme_pre Theme = null!;
    public Label Bonus = null!;

    long bonus;

    protected override void ShowAlert(string Parameter)
    {
        var prize = new Fields(Parameter, '-', "themeBonus");
        LoadRes.PlayAudioClip(0);
        Theme.InitCard(null, new(prize.Int(0), prize.Int(1)));
        bonus = prize.Long(2);
        Bonus.Text = $"{bonus:n0}";
        Player.AmazingCards_CardBox_themeBonus.Remove(Parameter);
    }

    public void OnClickCollect() => OnClickClose();

    public override void OnClickClose()
    {
        CountWin(bonus);
        HandOver();
    }
}
