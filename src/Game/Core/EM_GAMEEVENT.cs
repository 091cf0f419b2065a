namespace Game.Core;

/// <summary>The events that views tell each other. Their numbers are stored in settings: new ones go to the end.</summary>
public enum EM_GAMEEVENT
{
    // 0
    RefreshPropPerformance, Shake, BetValueChange, slotsInfoChange, slotsInfoChangeFirst, PlayerInfoChange, CheckVerOk,
    StartSpin, SpinEnd, CanSpin,
    // 10
    FreeSpin, EndFreeSpin, EndFreeSpinStart, FreeSpinStartEftOver, DelayCoinsAdd, PayComplete, DownLoadComplete,
    miniGameChange, miniGameEnd, RaceOpenValue,
    // 20
    RaceInfoChange, playerInfoOk, missionInfoOk, slotsResultOk, miniGameOk, VipInfoOk, CollectOk, CollectNotOk,
    CollectOk2, CollectNotOk2,
    // 30
    ActiveOk, AllRankOk, AllNewsOk, ShopOk, CheckPay, PayOver, CheckDayBonus, SelfLog, GoldChangeSpec, CanSendInfoOk,
    // 40
    SendGiftInfoOk, CollectGiftInfoOk, FriendListSortOk, FriendListSortNotOk, InviteSuccessOk, InviteSuccessNotOk,
    GetSendGiftsOK, GetSendGiftsNotOK, SendGiftsFriendOK, SendGiftsFriendNotOK,
    // 50
    bagListOK, bagListNotOK, GetBagOK, GetBagNotOK, GetFBFriendOK, GetFBFriendNotOK, SendGiftButtenOn,
    StartPlayIconAnim, EndPlayIconAnim, BagListSortOK,
    // 60
    GetFBInvite, HadGetBagBefore, LevelUpAddCoinAinm, RaceEndAddCoinAinm, AddCoinAnimEnd, EscCloseAlert, DiamondPoint,
    DiamondPointEnd, DiamondBonus, DiamondBonusEnd,
    // 70
    EndDiaMondNOtice, StartClone, IconStopChangeClone, EndClone, StopWinSound, MultiWildSound, MissionGroupMove,
    MissionGroupDelName, IfDelayRace, ScenceTouchStop,
    // 80
    ScenceTouchStart, PlayTableInfo, FreeSpinShowSpin, FreeSpinClickSpin, ScenceSelect, MoneyNotEnoughAd,
    AdVideoEndAddCoin, OnlyAddCoinAdmin, OnlyAddCoinAdmin2, OnlyAddCoinAdminFloat,
    // 90
    JackPotEnd, ShowLineBackGroundEff, ChangeIconPic, ChangeIconPicAlpha, EndReveal, ClearScence, HotSymbol, Respin,
    NewPlayerNotice, SpinStop,
    // 100
    PigCoinsClose, GetPigCoins, EndShare, ReceiveAddCoin, DargonsEnd, ChangeSound, FreeSpinClickSpinStart,
    GetFundResultt, GetCardResultt, GetBuyPropResult,
    // 110
    PropWildAnim, PropWildEndAnim, PropCoinDiamEff, StopAutoSpinOutSide, JackPotMissonOk, OneJackPot,
    OnClickMissionInWindow, RateUsWindow, FastMode, ReceiveVideo777,
    // 120
    CollectMission, SpinSound, CoinsTrack, AddCoin, TimeBar, DailyBar, DailyTurntable, ScenceViewRace, AddRank,
    AddRankEff,
    // 130
    DoubleGame, FacebookBonusEvent, ActiveOk2, CollectSprite, CollectMoveIcon, CollectTwoWild, CollectIconJackPot,
    ReSpinNewReset, ReSpinNewBouns, BeginStop,
    // 140
    ReSpinNewBGM, ReSpinNewBGM2, CheckAlightIconBoom, AllAlightIconBoom, hasJumpWild, jumpWildEnd, hasTwoBirdWild,
    hasAlightFly, AlightFlyEnd, hasBigIconFly,
    // 150
    BigIconFlyEnd, VoziDidiJackPot, SoaringEagleMutil, ZavizudIduroJackPot, ZavizudIduroShowLine, RezezoGamePlay,
    RezezoReSpinEnd, RezezoReSpinTitle, CanSpin2, StopCanSpin,
    // 160
    DozidoDoziBrokening, CollectThreesStart, RevealEnd, HasBigAnim345, HasCuddlyPlay, HasCheckSpinMission,
    HasFredsMisWalker, WinRespinLock, ComJackpotWin, HasMoveLongWild,
    // 170
    HasDiamondMiniGame, HasMultIconFly, HasBuffaloFreespin, HasDedozEvezevaPlay, HasDedozEvezevaSpinPlay, NetWorkError,
    HasVevoDivoTurntable, JWJInfoOver, Quest_1InfoOver, Quest_2InfoOver,
    // 180
    Quest_CashBackInfoOver, Quest_VIPInfoOver, Quest_FreeSpinWinInfoOver, Quest_MathUpWinInfoOver,
    Quest_MegaWinInfoOver, Quest_BattleInfoOver, JackpotRomReset, FreeSpinMultMissionJiasu, SlotFramework_Spin_1,
    StartAddGold,
    // 190
    StopAddGold, SpinEndRuleCheckAgain, StepWinBonusEvent, CanSpin3, CanSkip, DoSkip, slotsResultOk3,
    FinshDailyTaskMini, LoseWebNet, SlotFramework_PlayWinLineInfo,
    // 200
    ResetRazizIvezeProgess, UpateRazizIvezeTimeCount, ResetVezazevOdeviProgess, UpateVezazevOdeviTimeCount,
    ResetThanksgivingDayProgess, UpateThanksgivingDayTimeCount, ResetScratchProgess, UpateScratchTimeCount,
    DynamicinfoHandlerComplete, New_RespinState_Change,
    // 210
    New_StartRespin, FreespinChangBg, TimeTurntableOk, RefreshGameTask, AutoClickSpinOne, ZazoVade2Jackpot,
    NetConnectAgain, RazizIveze_Load_Complete, VezazevOdevi_Load_Complete, ThanksgivingDay_Load_Complete,
    // 220
    Scratch_Load_Complete, BackHomeClickState, VuderEzarInfoOver, PlayPrior, AmazingCardRefresh,
    UpdatePlayerTargetProgess, InterstitialAdClose, ShowTournament, ShowHigtLImit, ShowFeatur,
    // 230
    CreateAmazingTips, ClickAmazingTips, AmazingTipsEnable, AllAlertClosed, OpenBigAlert, EnterHigtLImitView,
    HasDoVovIconPos, HasAlightYuanBao, ShowFeatureComplete, StopFreeSpinSound,
    // 240
    StopSpinSound, MirethGuide_Flow_CheckNext, MirethGuide_Hide, MirethGuide_UNLockMission, MirethGuide_Task,
    MirethGuide_Zp, MirethGuide_SPin, MirethGuide_JWJ, MirethGuide_MaxBet, MirethGuide_IncreaseBet,
    // 250
    MirethGuide_DecreaseBet, MirethGuide_InfoBtn, MirethGuide_LevelBet, Mireth_UnlockNewMission,
    ReelLanded,
}
