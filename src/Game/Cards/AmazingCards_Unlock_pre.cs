namespace Game.Cards;

/// <summary>Says that the player's level has opened the album.</summary>
public class AmazingCards_Unlock_pre : AlbumPopup
{
    protected override void ShowAlert(string Parameter)
    {
        LoadRes.PlayAudioClip(0);
        CloseInAutoSpins();
    }
}
