using System.Numerics;

namespace Game.Lobby;

/// <summary>Changes between the lists of machines and dresses the lobby for each.</summary>
public class ScencePanelController_pre : Listening
{
    public SelScenceMgr SelScenceMgrScr = null!;

    /// <summary>What the list holds; hidden while it is built anew.</summary>
    public Node ChildRoot = null!;

    public ScrollBar ScrollBar = null!;

    /// <summary>Buttons that show with the main list.</summary>
    public Sprite[] buttonSprite = [];

    /// <summary>The button that shows with the other lists.</summary>
    public Node? BackButton;

    [Unused("the tabs above the list do it")]
    public Node? MainButton;

    /// <summary>The buttons into the room for high bets, and out of it.</summary>
    [Unused("the tabs above the list do it")]
    public Node? VipButtom, LobbyButton;

    // the room for high bets: curtains, backdrop and light
    public Node? LianziHide, BigChuanglian, LightEff2;

    [Unused("the tabs above the list do it")]
    public Node? bgHigh, VipBg2;

    /// <summary>Light over tournaments and jackpots.</summary>
    public Node? LightEff;

    [Unused("the tabs above the list do it")]
    public Node? light;

    /// <summary>Covers the change from one list to another.</summary>
    public Node? ChangeEff;

    public Sprite? BackGround;
    public string VipBgName = "big_bg_Vip";

    /// <summary>The ticker with the lobby's news.</summary>
    public Node? horseRaceLamp;

    /// <summary>The lists stand at different heights.</summary>
    public bool controlScencePanelFather;

    [Unused("the tabs above the list do it")]
    public Node? scencePanelFather, BottomBanner_Scene;

    bool HasMainButton => DB.GameId != "101";

    protected override void OnStart()
    {
        MainButton?.SetActive(HasMainButton && Missions.V_NeedMissionType != "3");
        if (Missions.V_NeedMissionType == "3")
        {
            ShowWayOut(true);
            InitMission();
            ChildRoot.SetActive(false);
        }
        else
        {
            ShowMainButtons(Missions.V_NeedMissionType == "0");
            SetLightShow(Missions.V_NeedMissionType != "0");
        }
        Hear(EM_GAMEEVENT.ShowTournament, EM_GAMEEVENT.ShowHigtLImit, EM_GAMEEVENT.ShowFeatur);
        if (Global.sceneTabShowType != SceneTabShowType.Featur)
        {
            ShowMainButtons(false);
            MainButton?.SetActive(true);
            SetLightShow(true);
            CheckControlScencePanelFather(Global.sceneTabShowType == SceneTabShowType.Tournament ? 1 : 2);
        }
        if (Global.EnterHighRollerFromGame && Missions.V_NeedMissionType != "3")
            ClickHighLimit();
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        switch (eventId)
        {
            case EM_GAMEEVENT.ShowTournament:
                OnClickTour();
                break;
            case EM_GAMEEVENT.ShowHigtLImit:
                ClickHighLimit();
                break;
            case EM_GAMEEVENT.ShowFeatur:
                ClickFeaturHandler();
                break;
        }
    }

    public void OnClickTour()
    {
        OpenSideList("1");
        Global.sceneTabShowType = SceneTabShowType.Tournament;
        Global.EnterHighRollerFromGame = false;
        CheckControlScencePanelFather(1);
        CloseAll();
    }

    public void OnClickJackpot()
    {
        OpenSideList("2");
        CloseAll();
    }

    void OpenSideList(string tab)
    {
        StayOutOfRoom();
        Files.RenewIconDownloads(start: true);
        LianziHide?.SetActive(false);
        ShowMainButtons(false);
        SetLightShow(true);
        bool fromHighBets = Missions.V_NeedMissionType == "3";
        Missions.V_NeedMissionType = tab;
        if (fromHighBets)
            SceneMusic.GoOn();
        PlayChange(0.5f, nameof(CloseChangeEff));
    }

    /// <summary>Back to all machines, unless they show already.</summary>
    public void OnClickFeatur()
    {
        if (buttonSprite.Length > 0 && buttonSprite[0].Node.ActiveSelf)
            return;
        Global.sceneTabShowType = SceneTabShowType.Featur;
        Global.EnterHighRollerFromGame = false;
        ClickFeaturHandler();
    }

    public void ClickFeaturHandler()
    {
        StayOutOfRoom();
        Files.RenewIconDownloads(start: true);
        LianziHide?.SetActive(false);
        ShowMainButtons(true);
        SetLightShow(false);
        Missions.V_NeedMissionType = "0";
        SceneMusic.GoOn();
        PlayChange(0.5f, nameof(CloseChangeEff));
        CloseAll();
        Invoke(nameof(MoveToMainPlace), 0.5f);
    }

    /// <summary>Into the room for high bets behind its curtain; from there back to all machines.</summary>
    public void ClickHighLimit()
    {
        SetLorseRaceLampShow(false);
        Files.RenewIconDownloads(start: true);
        LianziHide?.SetActive(false);
        LianziHide?.SetActive(true);
        Invoke(nameof(PlayCurtainSound), 1.5f);
        Phone.CallZumiAnalysislog("T06", "08");
        SceneMusic.Pause();
        Global.sceneTabShowType = SceneTabShowType.HighRoller;

        bool enters = Missions.V_NeedMissionType != "3";
        Missions.V_NeedMissionType = enters ? "3" : "0";
        ShowWayOut(enters);
        PlayChange(2.5f, nameof(CloseChangeEff2));
        if (enters)
        {
            ShowMainButtons(false, andBack: false);
            Invoke(nameof(LightRoom), 1.8f);
        }
        else
            Invoke(nameof(DarkenRoom), 1.5f);
        Invoke(nameof(CloseAll), 1.2f);
        Invoke(nameof(MoveToRoomPlace), 1.2f);
    }

    /// <summary>The player has turned back at its curtain.</summary>
    void StayOutOfRoom()
    {
        string[] steps =
            [nameof(LightRoom), nameof(DarkenRoom), nameof(CloseAll), nameof(MoveToRoomPlace), nameof(PlayCurtainSound), nameof(CloseChangeEff2)];
        Array.ForEach(steps, CancelInvoke);
    }

    void PlayCurtainSound() => Audio.PlaySound("openCurtain");

    void LightRoom()
    {
        BackButton?.SetActive(true);
        SetLightShow(true);
    }

    void DarkenRoom()
    {
        ShowMainButtons(true);
        SetLightShow(false);
    }

    public void CloseAll()
    {
        Phone.MissionBoxSliderValue = 0;
        if (Missions.V_NeedMissionType != "3" && HasMainButton)
            MainButton?.SetActive(true);
        ScrollBar.Value = 0;
        InitMission();
        ChildRoot.SetActive(false);
    }

    public void InitMission()
    {
        Missions.ShowTab();
        Dress(Missions.V_NeedMissionType);
        Missions.V_NeedIndexVal = 0;
        SelScenceMgrScr.InitAllMissionBox();
        if (SelScenceMgrScr.Node.Get<ScrollPanel>() is { } panel)
        {
            panel.Content!.Position = Vector3.Zero;
            panel.ClipCenter = Vector2.Zero;
            panel.ClipSize = new(1300, 600);
        }
        Invoke(nameof(ReSetPos), 0.4f);
    }

    void Dress(string tab)
    {
        if (tab is not ("0" or "1" or "2" or "3"))
            return;
        bool highRollers = tab == "3";
        if (!highRollers)
            Node.GetInParent<ScenceView>()?.ShowBackground();
        else if (BackGround.Exists())
            BackGround.SpriteName = VipBgName;
        VipBg2?.SetActive(false);
        LightEff?.SetActive(tab is "1" or "2");
        LightEff2?.SetActive(highRollers);
        BigChuanglian?.SetActive(highRollers);
        bgHigh?.SetActive(highRollers);
    }

    /// <summary>Shows the list of another tab.</summary>
    public void ReSetPos()
    {
        if (ChildRoot.ActiveSelf)
            return;
        ChildRoot.Alpha = 0;
        ChildRoot.FadeTo(1, 0.25f);
        ChildRoot.SetActive(true);
        ResetMissionBoxSlider();
        SelScenceMgrScr.ShowNearTiles();
    }

    public void ResetMissionBoxSlider() => Node.Get<MachinePages>()?.ShowPlace();

    void ShowMainButtons(bool main, bool andBack = true)
    {
        foreach (Sprite button in buttonSprite)
            button.Node.SetActive(main);
        if (andBack)
            BackButton?.SetActive(!main);
    }

    void ShowWayOut(bool inRoom)
    {
        VipButtom?.SetActive(!inRoom);
        LobbyButton?.SetActive(inRoom);
    }

    void PlayChange(float seconds, string end)
    {
        ChangeEff?.SetActive(true);
        Invoke(end, seconds);
    }

    public void CloseChangeEff() => ChangeEff?.SetActive(false);

    public void CloseChangeEff2()
    {
        SceneMusic.GoOn();
        ChangeEff?.SetActive(false);
    }

    public void SetLightShow(bool show)
    {
        light?.SetActive(show);
        SetLorseRaceLampShow(!show);
    }

    public void SetLorseRaceLampShow(bool show) => horseRaceLamp?.SetActive(show);

    void MoveToMainPlace() => CheckControlScencePanelFather(0);

    void MoveToRoomPlace() => CheckControlScencePanelFather(2);

    /// <param name="showType">0 all machines, 1 tournaments, else the room for high bets.</param>
    public void CheckControlScencePanelFather(int showType)
    {
        if (!controlScencePanelFather || scencePanelFather is null)
            return;
        float height = showType switch
        {
            0 => DB.GameId is "400" or "401" ? 42.8f : 46.89f,
            1 => -53.9f,
            _ => -80.9f,
        };
        scencePanelFather.Position = new(0, height, 0);
        scencePanelFather.Scale = Vector3.One;
        BottomBanner_Scene?.Scale = showType == 0 ? Vector3.One : Vector3.Zero;
    }
}
