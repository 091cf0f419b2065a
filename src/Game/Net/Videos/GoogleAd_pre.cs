using System.Globalization;

namespace Game.Net.Videos;

/// <summary>Pays the bonus of a promotion.</summary>
public class GoogleAd_pre : AlertBase
{
    public Label BonusLab = null!;
    public string m_Bonus = "";

    long Bonus => long.TryParse(m_Bonus, CultureInfo.InvariantCulture, out long bonus) ? bonus : 0;

    protected override void ShowAlert(string Parameter)
    {
        m_Bonus = Parameter;
        BonusLab.Text = Text(10131, Bonus.ToString("n0"));
    }

    /// <summary>The back button collects, too.</summary>
    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Node.Active)
            OnClickCollect();
    }

    public void OnClickCollect()
    {
        CountWin(Bonus);
        LogGain(CoinSource.Video, Bonus);
        OnClickClose();
    }
}
