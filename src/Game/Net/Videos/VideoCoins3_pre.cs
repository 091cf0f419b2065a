namespace Game.Net.Videos;

/// <summary>The level-up popup's video button: it doubles the bonus of the level.</summary>
public class VideoCoins3_pre : VideoOffer
{
    [Unused("the popup is gone at once")]
    public Node? CoverAlert;

    protected override bool IsOffered => Phone.IsADlvlup == "true";

    public void OnClick()
    {
        if (SpeedUp is not { ActiveSelf: true })
            return;
        CoverAlert?.SetActive(true);
        FatherAlert?.Send("OnClickClose2");
        Player.V_AdCoins2 = Player.V_LvUpGetBonus;
        Play("3", "levelUp");
    }

    public void EndVideo() { }
}
