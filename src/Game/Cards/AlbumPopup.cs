namespace Game.Cards;

/// <summary>A popup of the card album. They hand over to each other: prizes first, then a wild card that waits, then the album.</summary>
public abstract class AlbumPopup : AlertBase
{
    public AmazingCards_LoadRes_pre LoadRes = null!;

    protected static bool IsInAlbumScene => Global.IsInOpenActivityScence;
    protected static bool HasPack => Player.AmazingCards_CardBox_card.Count > 0;

    public sealed override void F_ShowAlert(string Parameter)
    {
        Popups.F_SetAlertBackAlpha(0.85f);
        ShowAlert(Parameter);
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);

    public static void OpenAlbumScene() => Send(EM_GAMEEVENT.OpenBigAlert, "AmazingCard", DB.IsInGameScene ? "game" : "scence");

    /// <summary>Puts what has to follow behind this popup; called right before it closes.</summary>
    protected virtual void CheckOtherAlert()
    {
        if (Player.AmazingCards_CardBox_themeBonus is [string theme, ..])
            Popups.F_PutToNextAlert(EM_AlertStyle.AmazingCards_ThemeBox, theme);
        else if (Player.AmazingCards_CardBox_seasonBonus != "0")
            Popups.F_PutToNextAlert(EM_AlertStyle.AmazingCards_AllThemeBox);
        else if (Player.AmazingCards_Wild_NeedOpen)
            Popups.F_PutToNextAlert(EM_AlertStyle.AmazingCards_Wild, Player.AmazingCards_CardBox_wildTypeNow);
        else if (Player.AmazingCards_Main_NeedOpen && IsInAlbumScene)
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_Main);
        else if (Player.AmazingCards_Main_NeedOpen)
            OpenAlbumScene();
    }

    protected void HandOver()
    {
        CheckOtherAlert();
        Close(EM_AlertRetVal.Cancel);
    }
}
