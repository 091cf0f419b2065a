using System.Xml;

namespace Game.Cards;

/// <summary>The album's button. It fetches the season's pictures, and is open when they are there and the server says so.</summary>
public class AmazingCards_Enter_pre : Listening
{
    const float Settling = 0.5f, TipTime = 5;

    /// <summary>Seconds between a download that has failed and the next.</summary>
    const float Retry = 30;

    /// <summary>The album's button, and the one that stands in its place while there is no album.</summary>
    public Node Main = null!, Btn_Badges = null!;

    public Node EnterObj = null!, LockObj = null!, lockMarkObj = null!;
    public Label LockMarkLb = null!;

    /// <summary>The bubble that names the level.</summary>
    public Node LockTips = null!;
    public Label LockLv = null!;

    public Node TipsObj = null!, superTips = null!, wildTips = null!, newTips = null!;

    public Node Loading = null!;
    public Sprite jindu1 = null!;
    public Label DownObjLab = null!;

    bool HasDownLoadMission;

    static AmazingCards_LoadAB_pre Loader => AmazingCards_LoadAB_pre.Instance!;
    static bool IsOpen => Player.AmazingCards_Enter_status == "1";

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.DynamicinfoHandlerComplete, EM_GAMEEVENT.AmazingCardRefresh);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.AmazingCardRefresh || Loader.IsResoureceReadyOk)
            this.AskServer("amazingCardRefresh", Refreshed);
        else
            Invoke(nameof(InitStatu), Settling);
    }

    void Refreshed(string xml, XmlDocument? document)
    {
        Player.AmazingCards_Enter_CallBack(xml, document);
        Player.AmazingCard_CardBox_CallBack(xml, document, false);
        Invoke(nameof(InitStatu), Settling);
    }

    public void InitStatu()
    {
        bool hasAlbum = Player.AmazingCards_Enter_status != "-1";
        Btn_Badges.SetActive(!hasAlbum);
        Main.SetActive(hasAlbum);
        if (!hasAlbum || Player.AmazingCards_Enter_url == "" || HasDownLoadMission)
            return;
        LockMarkLb.Text = "LV" + Player.AmazingCards_Enter_lvl;
        bool HasAb = Files.F_IsExitsFileInRes(AmazingCards_LoadAB_pre.SeasonFile);
        Loading.SetActive(!HasAb);
        if (!HasAb)
            Download();
        else if (!Loader.IsResoureceReadyOk)
            Loader.DownLoadImg();
        else if (IsOpen)
            CanEnter();
    }

    void Download()
    {
        ShowOpen(false);
        if (Files.V_IsDownFile)     // a machine's package has the line
        {
            CheckAgain(Settling);
            return;
        }
        HasDownLoadMission = true;
        Files.F_DelPathAllFile(AmazingCards_LoadAB_pre.Folder);
        Files.F_StartDownLoadResPack(Player.AmazingCards_Enter_url, AmazingCards_LoadAB_pre.SeasonFile, "", Downloaded);
    }

    void Downloaded(string result, XmlDocument? document)
    {
        HasDownLoadMission = false;
        if (result == "1")
            Loader.DownLoadImg();
        else if (this.Exists())
            CheckAgain(Retry);
    }

    void CheckAgain(float seconds)
    {
        CancelInvoke(nameof(InitStatu));
        Invoke(nameof(InitStatu), seconds);
    }

    void CanEnter()
    {
        ShowOpen(true);
        superTips.SetActive(Player.AmazingCards_Enter_super == "true");
        wildTips.SetActive(Player.AmazingCards_Enter_wild == "true");
        newTips.SetActive(Player.AmazingCards_Enter_new == "true");
        if (Player.AmazingCards_CardBox_card.Count > 0)     // won in a machine that the player has left since
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_CardBox, Take(ref Player.AmazingCardUnLockCard) ? "for free" : "");
    }

    void ShowOpen(bool open)
    {
        TipsObj.SetActive(open);
        EnterObj.SetActive(open);
        lockMarkObj.SetActive(!open);
        LockObj.SetActive(!open);
    }

    protected override void OnFrame()
    {
        if (!HasDownLoadMission)
            return;
        jindu1.Fill = Math.Min(Files.Progress, 0.99f);
        DownObjLab.Text = $"{jindu1.Fill * 100:n0}%";
    }

    public void OnClickEnter()
    {
        Send(EM_GAMEEVENT.ClickAmazingTips);
        AlbumPopup.OpenAlbumScene();
    }

    public void OnClickLock()
    {
        if (IsOpen)
            return;
        CloseLockTips();
        LockLv.Text = Player.AmazingCards_Enter_lvl;
        LockTips.SetActive(true);
        Invoke(nameof(CloseLockTips), TipTime);
    }

    public void CloseLockTips()
    {
        CancelInvoke(nameof(CloseLockTips));
        LockTips.SetActive(false);
    }

    public void OnClickBadges() => Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, "2");
}
