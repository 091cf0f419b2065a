namespace Game.Core;

/// <summary>
/// The events that views tell each other. Their numbers are stored in settings: new ones go to the end. One that carries texts has a summary,
/// which says what they are.
/// </summary>
public enum EM_GAMEEVENT
{
    // 0
    RefreshPropPerformance, Shake, BetValueChange,
    /// <summary>"levelup" when a new level has brought other bets.</summary>
    slotsInfoChange,
    slotsInfoChangeFirst,
    /// <summary>"direct" when the coins should not count up.</summary>
    PlayerInfoChange,
    CheckVerOk, StartSpin, SpinEnd, CanSpin,
    // 10
    FreeSpin,
    /// <summary>"1" when free spins are over, "0" when they begin, or a game in their midst has ended.</summary>
    EndFreeSpin,
    EndFreeSpinStart, FreeSpinStartEftOver,
    /// <summary>The seconds in which the coins count up to their end.</summary>
    DelayCoinsAdd,
    PayComplete, DownLoadComplete, miniGameChange, miniGameEnd, RaceOpenValue,
    // 20
    RaceInfoChange, playerInfoOk,
    /// <summary>"1" when only the order of the machines has changed.</summary>
    missionInfoOk,
    slotsResultOk,
    /// <summary>"1" when the pick game may begin, "-1" when the server refuses it.</summary>
    miniGameOk,
    VipInfoOk,
    /// <summary>The kind of collect: "0" the usual one, "1" with a wheel to buy, "2" of a player who has bought it.</summary>
    CollectOk,
    /// <summary>"0" when nothing is ready yet; empty when the answer was lost.</summary>
    CollectNotOk, CollectOk2, CollectNotOk2,
    // 30
    ActiveOk, AllRankOk, AllNewsOk, ShopOk,
    /// <summary>"False" when the purchase has failed.</summary>
    CheckPay,
    PayOver, CheckDayBonus,
    /// <summary>"1" when the answer tells the way to the next level, "0" when it was lost.</summary>
    SelfLog,
    GoldChangeSpec, CanSendInfoOk,
    // 40
    SendGiftInfoOk, CollectGiftInfoOk, FriendListSortOk, FriendListSortNotOk, InviteSuccessOk, InviteSuccessNotOk,
    GetSendGiftsOK, GetSendGiftsNotOK, SendGiftsFriendOK, SendGiftsFriendNotOK,
    // 50
    bagListOK, bagListNotOK, GetBagOK, GetBagNotOK, GetFBFriendOK, GetFBFriendNotOK, SendGiftButtenOn,
    /// <summary>The cell whose symbol makes room for its animation.</summary>
    StartPlayIconAnim,
    /// <summary>The cell; without it, all.</summary>
    EndPlayIconAnim,
    BagListSortOK,
    // 60
    GetFBInvite, HadGetBagBefore,
    /// <summary>"1" at once, "2" after a big win.</summary>
    LevelUpAddCoinAinm,
    RaceEndAddCoinAinm, AddCoinAnimEnd, EscCloseAlert,
    /// <summary>"0" when the wheel pays diamonds, "1" when they have arrived.</summary>
    DiamondPoint,
    DiamondPointEnd, DiamondBonus, DiamondBonusEnd,
    // 70
    /// <summary>"0" when the pick game has won nothing.</summary>
    EndDiaMondNOtice,
    StartClone,
    /// <summary>The symbol that the copies have turned into.</summary>
    IconStopChangeClone,
    EndClone, StopWinSound, MultiWildSound,
    /// <summary>Which way the pages turned, and the page left behind.</summary>
    MissionGroupMove,
    MissionGroupDelName, IfDelayRace, ScenceTouchStop,
    // 80
    ScenceTouchStart,
    /// <summary>"true" when the rules open, "false" when they close.</summary>
    PlayTableInfo,
    /// <summary>"true" when SPIN can be pressed.</summary>
    FreeSpinShowSpin,
    FreeSpinClickSpin,
    /// <summary>The page.</summary>
    ScenceSelect,
    /// <summary>What became of the video: "3" watched, "8" no more today; "2", "4", "7" and "40" none; "1" and "6" one is there.</summary>
    MoneyNotEnoughAd,
    AdVideoEndAddCoin,
    /// <summary>Coins, and how they count up: see <see cref="Purse.CountWin(long)"/>, which sends it.</summary>
    OnlyAddCoinAdmin,
    /// <summary>Coins, and how they count up: see <see cref="Purse.CountCoins(long)"/>, which sends it.</summary>
    OnlyAddCoinAdmin2,
    OnlyAddCoinAdminFloat,
    // 90
    JackPotEnd, ShowLineBackGroundEff,
    /// <summary>A cell and its new symbol.</summary>
    ChangeIconPic,
    /// <summary>A cell and its new symbol, which fades in.</summary>
    ChangeIconPicAlpha,
    EndReveal, ClearScence, HotSymbol,
    /// <summary>"1" when a respin begins, "0" when it was the last, "2" when the server has announced one.</summary>
    Respin,
    NewPlayerNotice, SpinStop,
    // 100
    PigCoinsClose,
    /// <summary>"0" when the answer is there, "-1" when it was lost.</summary>
    GetPigCoins,
    /// <summary>What was shared: "1" a new level; "3" and "4" a tournament, "3" from a purchase.</summary>
    EndShare,
    ReceiveAddCoin,
    /// <summary>The dragon that has played, or all.</summary>
    DargonsEnd,
    /// <summary>"0" when the scene's music makes room, "1" when it is back: see <see cref="SceneMusic"/>.</summary>
    ChangeSound,
    FreeSpinClickSpinStart,
    /// <summary>"3" news, "0" refused, "1" collected.</summary>
    GetFundResultt,
    /// <summary>"0" the bank cards on offer, "1" refused, "2" bought or collected.</summary>
    GetCardResultt,
    GetBuyPropResult,
    // 110
    /// <summary>How often it still turns a symbol wild, and the cell; "0" alone is the symbol's word that it is done.</summary>
    PropWildAnim,
    PropWildEndAnim,
    /// <summary>The kind of thing that flies to the boosters.</summary>
    PropCoinDiamEff,
    StopAutoSpinOutSide,
    /// <summary>The kind of ticker that has news.</summary>
    JackPotMissonOk,
    OneJackPot,
    /// <summary>The machine.</summary>
    OnClickMissionInWindow,
    /// <summary>"1" when the server pays for it, "lost" when it hasn't answered.</summary>
    RateUsWindow,
    /// <summary>"1" when on.</summary>
    FastMode,
    ReceiveVideo777,
    // 120
    /// <summary>"0" levels, "1" none, "3" the box is paid, "4" refused; nothing when the reply was lost.</summary>
    CollectMission,
    /// <summary>How loud the machine's music is, in tenths: see <see cref="SceneMusic.SetVolume"/>.</summary>
    SpinSound,
    CoinsTrack,
    /// <summary>The coins that WIN shows until their popup pays them.</summary>
    AddCoin,
    /// <summary>"0" when its bonus opens, "1" when the server has told a new round, "2" when the bonus is paid.</summary>
    TimeBar,
    /// <summary>"1" when it was collected.</summary>
    DailyBar,
    /// <summary>"1" when the wheel may turn.</summary>
    DailyTurntable,
    ScenceViewRace,
    /// <summary>The list of rank points that fly in.</summary>
    AddRank,
    AddRankEff,
    // 130
    DoubleGame,
    /// <summary>"-1" on offer; "0" its prize, "1" expired; "2" paid, "3" refused or lost.</summary>
    FacebookBonusEvent,
    ActiveOk2, CollectSprite, CollectMoveIcon, CollectTwoWild, CollectIconJackPot, ReSpinNewReset, ReSpinNewBouns,
    BeginStop,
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
    HasDiamondMiniGame, HasMultIconFly, HasBuffaloFreespin, HasDedozEvezevaPlay, HasDedozEvezevaSpinPlay,
    NetWorkError, HasVevoDivoTurntable, JWJInfoOver, Quest_1InfoOver, Quest_2InfoOver,
    // 180
    Quest_CashBackInfoOver, Quest_VIPInfoOver, Quest_FreeSpinWinInfoOver, Quest_MathUpWinInfoOver,
    Quest_MegaWinInfoOver, Quest_BattleInfoOver, JackpotRomReset, FreeSpinMultMissionJiasu, SlotFramework_Spin_1,
    /// <summary>The win, behind "_" all of the free spins so far; and the seconds that the count takes.</summary>
    StartAddGold,
    // 190
    /// <summary>"dontSendEvent" when the spin doesn't go on with it.</summary>
    StopAddGold,
    /// <summary>The seconds until the spin goes on with what is due next.</summary>
    SpinEndRuleCheckAgain,
    StepWinBonusEvent, CanSpin3, CanSkip, DoSkip,
    /// <summary>"init" for the first picture of a visit.</summary>
    slotsResultOk3,
    FinshDailyTaskMini, LoseWebNet,
    /// <summary>The line's text and its kind.</summary>
    SlotFramework_PlayWinLineInfo,
    // 200
    ResetRazizIvezeProgess, UpateRazizIvezeTimeCount, ResetVezazevOdeviProgess, UpateVezazevOdeviTimeCount,
    ResetThanksgivingDayProgess, UpateThanksgivingDayTimeCount, ResetScratchProgess, UpateScratchTimeCount,
    DynamicinfoHandlerComplete,
    /// <summary>Whether a respin runs.</summary>
    New_RespinState_Change,
    // 210
    New_StartRespin,
    /// <summary>The name of the background.</summary>
    FreespinChangBg,
    TimeTurntableOk, RefreshGameTask, AutoClickSpinOne, ZazoVade2Jackpot, NetConnectAgain, RazizIveze_Load_Complete,
    VezazevOdevi_Load_Complete, ThanksgivingDay_Load_Complete,
    // 220
    Scratch_Load_Complete,
    /// <summary>"true" when the player may leave.</summary>
    BackHomeClickState,
    VuderEzarInfoOver,
    /// <summary>An entry of the machine's list of symbols that speak first, and its seconds.</summary>
    PlayPrior,
    AmazingCardRefresh,
    /// <summary>"lvUp" for a new level.</summary>
    UpdatePlayerTargetProgess,
    InterstitialAdClose, ShowTournament, ShowHigtLImit, ShowFeatur,
    // 230
    /// <summary>The number of the coach mark, and the side it stands on.</summary>
    CreateAmazingTips,
    ClickAmazingTips,
    /// <summary>"true" when coach marks may show.</summary>
    AmazingTipsEnable,
    AllAlertClosed,
    /// <summary>The scene's name, behind "&" where it is opened from; and "scence" or "game", where it returns to.</summary>
    OpenBigAlert,
    EnterHigtLImitView, HasDoVovIconPos, HasAlightYuanBao, ShowFeatureComplete, StopFreeSpinSound,
    // 240
    StopSpinSound, MirethGuide_Flow_CheckNext,
    /// <summary>"direct" without fading.</summary>
    MirethGuide_Hide,
    MirethGuide_UNLockMission, MirethGuide_Task, MirethGuide_Zp, MirethGuide_SPin, MirethGuide_JWJ,
    MirethGuide_MaxBet, MirethGuide_IncreaseBet,
    // 250
    MirethGuide_DecreaseBet, MirethGuide_InfoBtn, MirethGuide_LevelBet, Mireth_UnlockNewMission,
    /// <summary>The reel.</summary>
    ReelLanded,
}
