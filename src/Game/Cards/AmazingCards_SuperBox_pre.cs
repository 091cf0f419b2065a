namespace Game.Cards;

/// <summary>How many super cards the player has won towards their prize, and the prize once it is reached.</summary>
public class AmazingCards_SuperBox_pre : AlbumPopup
{
    const int ProgressSound = 0, FinishedSound = 1;

    /// <summary>The part of the bar that fills in a second.</summary>
    const float FillSpeed = 0.5f;

    public Sprite jinduSprite = null!;
    public Label jinduLabel = null!, BonusLabel = null!;
    public Node superObj = null!, superObjFinish = null!;

    float now, total;
    long m_prize;

    protected override void ShowAlert(string Parameter)
    {
        if (Player.AmazingCards_CardBox_superPro == "")
        {
            Close(EM_AlertRetVal.Cancel);
            return;
        }
        var progress = new Fields(Player.AmazingCards_CardBox_superPro, '-', "superPro");
        (now, total, m_prize) = (progress.Float(0), progress.Float(1), progress.Long(2));
        jinduLabel.Text = $"{now}/{total}";
        BonusLabel.Text = $"{m_prize:n0}";
        superObj.SetActive(now != total);
        superObjFinish.SetActive(now == total);
        LoadRes.PlayAudioClip(now == total ? FinishedSound : ProgressSound);
    }

    protected override void OnFrame() => jinduSprite.Fill = Math.Min(jinduSprite.Fill + FillSpeed * World.Delta, now / Math.Max(1, total));

    public void OnClickCollect() => OnClickClose();

    /// <summary>A prize that is reached is collected, whichever way the player leaves.</summary>
    public override void OnClickClose()
    {
        if (now == total)
            CountWin(m_prize);
        Player.AmazingCards_CardBox_superPro = "";
        HandOver();
    }
}
