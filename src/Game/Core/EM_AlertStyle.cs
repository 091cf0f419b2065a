namespace Game.Core;

/// <summary>Every kind of popup. The name is the one of its template, "AllAlert/" + name.</summary>
public enum EM_AlertStyle
{
    // 0
    MessageBox, Top100, AboutUs, SettingGame, GoToRate, InBoxInfo, EndHasBonus, RaceEndOnly, ContactUs, NeedUpdateVer,
    // 10
    AllIconSame, PlayerLevelUpNew, UnLockNewMissionNew, MoneyNotEnough, BigWinNew, MageWinEff, ActiveInfoBox,
    FreeSpinEnd, LoadingAnim, ShopNew2,
    // 20
    ShopNew, InviteSystem, SendGift, GameSysErr, QuitConfirm, ShopPayEnd, GetMoreGold, DayBonusNew8, ConfireDownLoad,
    DownLoadInfo,
    // 30
    ShowSpecRule, PlayGameMovie, VipShowInfo, FreeSpinStart, CheckBag, FiveInARow, NotEnoughCoinsBox, DiamondBonus,
    FreeBet, SpinBonus,
    // 40
    MoneyNotEnoughAd, SurperWinNew, SpinBonusNew, GiftSystem, FacebookLogin, ReSpinStart, LoadingResBag, BackToLobby,
    PigCoins, FreeSpinSelect,
    // 50
    SendCoins, DayBonusNew4, FundInfo, CardInfo, WelcomeBonus, PropTips, LockProp, AddProp, DoubleJackPot,
    OneJackPotBonus,
    // 60
    AllJackPotReward, PandaAnim, MiniGameStart, TurntableScattar, BeforeBigWin, RateUsGift, FirstPurch, CollectMission,
    AddCollectMis, GoogleAd,
    // 70
    JackPotBet, TimeBarBonus, DailyBarBonus, HighRoller, DoubleGame, FreeSpinTurn, FaceBookBonus, RandomActiveInfoBox,
    GoOutRank, MoveBarMiniGame,
    // 80
    MoveBarWinStep, OnceJackPotBonus, CollectIconJackPotBonus, TwoScatterSelect, VoziDidiJackPotBonus, NewLoadingResBag,
    RezezoRespinGameBonus, no, DailyTasks, PoseidonMiniGame,
    // 90
    RovodovAzoriTurntableBonus, RovodovAzoriMiniGame, BackToLobbyAd, FirstBuy, GloriousPlayMiniGame, SpinTurntable,
    BigIconFly2MiniGame, ComJackPotBonus, SpinTurntable2, VevoDivoTurntable,
    // 100
    DailyTurntable, BadgeGet, QuestAlert_1, QuestAlert_2, QuestBonus_2, QuestAlert_VIP, QuestAlert_CashBack,
    QuestAlert_FreeSpinWin, QuestBonus_FreeSpinWin, QuestAlert_MathUpWin,
    // 110
    QuestBonus_MathUpWin, QuestAlert_MegaWin, QuestBonus_MegaWin, QuestAlert1_Battle, QuestAlert2_Battle,
    QuestBonus_Battle, goldenjackpotMiniGame, zadizedovoMiniGame, KillAD, ZazozizazuTurntable,
    // 120
    rizozozevovoMiniGame, RavudureVoruve_Respin_End, SpecialLvBonus, ZurevozArer_Jackpot_Alert1,
    ZurevozArer_Jackpot_Alert2, ZezorIvidirerTurntable, ZezorIvidirerMiniGame, ZezorIvidirerMinGame_Alert,
    ZorovevTurntable, ZoredovOdir2_FreeSpinAddTime,
    // 130
    ZoredovOdir2_RespinTrigger, ZoredovOdir2_RespinPressStart, TimeTurntableAlert, InstantReward, IceTurntableAlert,
    CoinsMiniGame, RazizIveze_GetDice, RazizIveze_NoDice, RazizIveze_Rule, RazizIveze_Map,
    // 140
    TimeBarTrun, TurntableScattar2, VezazevOdevi_GetDice, VezazevOdevi_NoDice, VezazevOdevi_Rule, VezazevOdevi,
    RiduvovIzuzede2_FreeSpinAddTime, RiduvovIzuzede2_RespinTrigger, RiduvovIzuzede2_RespinPressStart,
    RiduvovIzuzede2_RespinPressPick,
    // 150
    DoroviVirovod2_FreespinRespinSelect, DirarEzaziMiniGame, VuderEzar, VuderEzar_task, VuderEzar_TaskOver,
    ThanksgivingDay, ThanksgivingDay_GetPicks, goldenjackpotMiniGameNew, AmazingCards_Main, AmazingCards_CardBox,
    // 160
    AmazingCards_SuperBox, AmazingCards_ThemeBox, AmazingCards_Super, AmazingCards_Unlock, AmazingCards_AllThemeBox,
    AmazingCards_Wild, ZeduzEraduTurntable0, ZeduzEraduTurntable1, ZeduzEraduTurntable, LoginPropView,
    // 170
    LuckyStickerReword, PurchasePropReword, VivodOrid_RespinPressStart, SurprisedProp, SpecailMall, PremiumDaily,
    PremiumPop, DeleteConfirm, AmazingSlot, BreakingNews,
    // 180
    SurpriseJackPotBonus, BoostmePop, LuckystickerPop, HighrollerPop, GameSmallWinGuLiYu, Scratch, Scratch_GetDice,
    PlayerLevelUpNew_ValeReel, AboutUs_ValeReel, SettingGame_ValeReel,
    // 190
    TimeTurntableAlert_ValeReel, DayBonusNew8_ValeReel, VuvaZizidTurntable, VirizOriviza_GrandWin, ZuviraDev_Jackpotwin,
}
