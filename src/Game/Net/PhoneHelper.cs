using System.Xml;

namespace Game.Net;

/// <summary>Login, build settings and the way to the services of the phone; also the flags that screens all over the game share.</summary>
public partial class PhoneHelper : ViewBase
{
    public bool LogEnableFromCfg = true;
    public bool LogEnableFromDebug;
    public bool m_enableTestMode;
    public bool lowQuality;
    public bool ignorHallLoading;
    public bool showFps;
    public bool sceneViewPopCheck = true;
    public bool disableAutoRefreshCheck;
    public bool forceBackHomeEnable;
    public bool useGUITest;
    public string? AdminTestValue;

    /// <summary>Layout variant of the edition, part of the lobby's and the game scene's name.</summary>
    public string ScenceType = "";

    public string IconType = "";

    // of the current visit to a machine
    public float AllPlayTime;
    public int AllSpinNum;
    public long AllSpinWin;
    public long AllSpinBet;

    public bool OnlyClickMission;
    public bool m_IsCheckFrist = true;
    public bool m_IsCheckFrist2 = true;

    /// <summary>The answer of the running lobby sync may start the lobby's popups.</summary>
    public bool AutoCheckMission = true;

    public bool HasMissionInfo;
    public bool HasCheckMission;
    public bool HasCheckActivity;
    public bool HasCheckAd;
    public float MissionBoxSliderValue;
    public int HasEnterGame;
    public bool CheckingVersion;

    /// <summary>Off while the player is out of the game on its behalf, so that coming back doesn't count as an absence.</summary>
    public bool canReLoad = true;

    public bool canAutoLoad = true;
    public bool IfTouchSpin;
    public bool IfBigNum;
    public bool IfFacebookBonus;
    public string FacebookBonusBid = "";
    public Dictionary<string, object> waitPar = [];
    public string spinId = "";

    public const string AdType_shopinterstitial_14 = "14";
    public const string AdType_spininterstitial_15 = "15";
    public const string AdType_spinreward_16 = "16";
    public const string AdType_lobbyinterstitial_17 = "17";
    public const string AdType_beforegame_18 = "18";
    public const string AdType_outinterstitial_19 = "19";
    public const string AdType_outreward_20 = "20";

    public string PlacementId = "poor";

    // "true" offers a video at that place
    public string IsADMall = "false", IsADMail = "false", IsADlvlup = "false", IsADgame = "false", IsADbigwin = "false";
    public string IsADfreespin = "false", IsADtournament = "false", IsADbonus = "false", IsADLobby = "false";
    public string IsADBackLobby = "false", IsADLoadingLobby = "false", IsADCloseBuy = "false", IsADExit = "false", IsADCollect = "false";

    public long noCoinsBonus;
    public bool lobbyInterstitial, shopInterstitial, spinInterstitial, spinReward, outreward, outinterstitial;
    public string ClickAdType = "0";
    public string VungleAppID = "";
    public List<string> VunglePlacements = [];
    public string? AppId, AdUnitId, interstitialUnitId;
    public string zoneId = "rewardedVideo";

    /// <summary>Where rewarded videos come from; only 1 plays any.</summary>
    public int m_IfVungle;

    public bool IfADBag, IfAdDownCoins, m_IfNotEnough, IFInitAd;

    public XmlDocument m_xmlDoc = new();
    public float m_gameVer = 1.2f;
    public float m_gameVerSetting = 1.2f;
    public string m_gamePlatform = "Google";
    public string m_serverUrl = "";
    public string m_UUID = "";
    public string AndroidSlotUitlsClass = "", AndroidBillingClass = "", AndroidGoogleAnalyClass = "", AndroidGNewClass = "";
    public bool showFbLogin = true;

    /// <summary>The start doesn't ask for it: the player has been asked not long ago.</summary>
    public bool IsFbLoginQuiet;
    public string m_FeedAdd = "", m_GooglePlayAdd = "", m_FBHomeAdd = "", m_FBLikeAdd = "", m_EmailAdd = "";
    public string m_GameName = "";
    public string m_UpdateMsg = "", m_UpdateUrl = "";
    public int m_Theme;
    public string m_Desc = "";

    /// <summary>The full address that the game greets first.</summary>
    public string CheckVerAdd = "";

    public string m_CheckVerId = "21345";
    public string m_PublicKey = "";
    public string m_maintainText = "", m_manitainBtn = "";

    /// <summary>The purchase in progress.</summary>
    public string m_NowPidId = "";
    public int m_DescType;

    public long m_StartTime;
    public bool AmazonInit;
    public bool IfGoogleBag;
    public string GoogleNum = "", GoogleFileNum = "";
    public int RateBonus;

    /// <summary>1 after the handshake has sent us to another server, which has accounts of its own.</summary>
    public int IfNewServer;

    public DateTime m_TimeOutReloadGo;

    /// <summary>Seconds of play, counted up to 600.</summary>
    public int GoTime;

    public float LeftTimeGo;
    public float LeftTime = 1;
    public string retval = "";
    public string? title, info;

    /// <summary>Shown while a mail to the support waits for the log to be sent.</summary>
    public Template? WaitForObj;
    Node? waitForSend;

    public long FireBaseRemoteCfgValue;
    public List<string> PayTryAgainList = [];
    public int AndoridApiVersion = 18;
    public string DescString = "";
    public int LastSendPauseTime;

    public float V_GameVer => m_gameVer;
    public float V_gameVerSetting => m_gameVerSetting;
    public string V_MaintainText => m_maintainText;
    public string V_ManitainBtn => m_manitainBtn;
    public string V_GameId => m_CheckVerId;
}
