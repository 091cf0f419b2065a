namespace Game.Data.Machines;

/// <summary>What the machine has: the features, art and sounds named in its package. Empty means that it has none.</summary>
public partial class SlotsMachineDB
{
    // Layout and symbols
    public EM_SlotPanelType m_SlotPanel; // reel layout
    public List<string> m_SlotIcon = []; // options of the symbol atlas
    // anchor descriptions of the reel panel's corners, used by the screen adapters
    public string PanelAnchor_TopLeftInfo = "", PanelAnchor_BottomRightInfo = "";
    public int FullScreenHeight = 1560; // screen height the machine's full-screen art is laid out for
    public string V_EnterShow_LineInfo = ""; // line information shown when the machine is entered
    public List<int> m_SlotsIconNumLow = [], m_SlotsIconNumHigh = []; // symbols whose art reaches into the neighbouring cells
    public string m_addIconBgDown = ""; // how far the bottom background moves down
    public Dictionary<int, LongIcon> m_CanShowLongIcon = []; // long symbols by id
    public string V_LongIconAniName = ""; // long-icon animation name
    public string V_LongIconFreeSpinAniName = ""; // long-icon animation name in free spins
    public string V_LoneIconIcon = ""; // "1": the long symbol has its own art
    public string V_FreeNotLongIcon = ""; // set: long symbols stay whole in free spins
    public string m_HighIcon = ""; // set: symbols 8 and 9 have their own big-win animation
    public string m_HighIcon6 = ""; // the same for 6 and 7
    public List<string> m_HighIconX = []; // further symbols with one
    public string m_BigAnim = ""; // tall-symbol animation setting
    public string m_LongAnimNew = ""; // newer tall-symbol animation setting
    public string m_LongAnimNew256 = ""; // tall-symbol animation setting of the 256-pixel art set
    public string m_New256 = ""; // set: 256-pixel animation atlases
    public string m_pandaSpcType = ""; // set: the low symbols have big-win animations
    public readonly CombBlock m_CombAnimInfo = new(); // animations of combined 2x2 and 3x3 blocks
    public List<int> m_BigIconAdminInfoKeys = [], m_BigIconAdminIndexKeys = []; // ids of the big symbols and of their effects
    public string m_BigIconAdminEffType = ""; // effect type of the big symbols
    public string V_CombMovie = "", V_CombMovieRim = "", V_AudioMovie = ""; // movie, frame and sound of the combined-block movie
    public string V_SlotsBackMovie = ""; // background movie of the machine
    public int V_BoxAnimType; // win-frame animation kind
    public string V_BoxAnimTypeNew = ""; // newer win-frame animation kind
    public bool m_KillTBbiankuang; // the win-frame art "TBbiankuang" is switched off
    public string m_BgTitle = "", m_BgTitleList = ""; // background title art and its animation list
    public string m_ShowSpecImgName = ""; // picture of the special rule, emptied once shown
    public float V_SpecShowTransparent = 1; // its opacity

    // Wilds
    public string m_WildAnim = ""; // wild animation kind
    public string m_NewWildAnim = ""; // newer wild animation setting
    public List<string> m_MultiWild = []; // art of the multiplier wilds x1, x2, x3, x5, x7, as far as there are
    public string m_MutilHigh = ""; // high multiplier animation setting
    public bool m_OnceSingleWILD; // a single wild plays its animation once only
    public bool m_WildFreeSpin; // wild symbols also count as free-spin scatters
    public readonly ChangeWild m_ChangeWildInfo = new(); // wild-change feature
    public readonly ChangeWild m_ChangeWildInfo2 = new(); // rank-wild feature
    public string V_BigRankWild = ""; // big rank-wild feature switch
    public string m_JumpWild = ""; // jumping-wild feature name
    public int m_JumpWildEffNum, V_JumpWildFreeSpinMult; // jumping-wild effect number and its free-spin multiplier
    public int m_FlyWildRankNum; // number of flying-wild birds
    public string HasCollectThreePlay = "0"; // "1" switches the three-wild collect play on
    public int CircleAnim; // circling-wild animation kind
    public int m_FreeSpinBigWild; // big wild in free spins, 0 = none
    public bool V_StandWildLock; // standing wilds lock
    public string V_ZeroResName = "", V_OneResName = "", V_TwoResName = "", V_LoopResName = "";
    public string V_ZeroResName1 = "", V_OneResName1 = "", V_TwoResName1 = "", V_LoopResName1 = ""; // the same of a second one
    public EM_LockWildType V_LockWildType; // kind of the locked wild
    public string m_LockWildSound = ""; // sound played when a wild locks
    public string V_LockWildSoundType = ""; // "bg": newly locked wilds also clear those saved for the machine
    public bool outterFreeSpin_AutoCleanWildAnim; // wild animations are removed by themselves after free spins

    // Sounds
    public string m_BGAndSpinMusic = ""; // sound setting of background and spin music
    public string V_BGSound = "", V_BGFreeSound = ""; // background music, and the one played in free spins
    public string V_NoWin = ""; // win music setting
    public string V_EnterSound = ""; // sound played when the machine is entered
    public string m_FreeSpinWildSound = ""; // sound of wilds in free spins
    public string OnlySpinPlaySound = "false"; // sound switch of the machine, "true" or "false"
    public string m_NoBonus = ""; // empty: the bonus symbol has its sound and anticipation
    // switch, sound, main art, animation, button
    public string V_SpinBonus = "", V_SpinBonus2 = "", V_SpinBonusMain = "", V_SpinBonusAnim = "", V_SpinBonusBtn = "";

    // Free spins
    public int m_FreeSpinSelectType; // free-spin choice screen type, 0 = none
    public int m_FreeSpinSelectEffType; // free-spin start effect type, 0 = none
    public string m_FreeSpinChangeWild = ""; // wild change during free spins
    public string m_FreeSpinTurn = ""; // free-spin wheel of the machine
    // start popup: background, places of number, button and label
    public string V_FreeSpinStartBg = "", V_FreeSpinStartPosNum = "", V_FreeSpinStartPosButton = "", V_FreeSpinStartPosLab = "";
    // end popup: background, places of number, coins and button
    public string V_FreeSpinEndBg = "", V_FreeSpinEndPosNum = "", V_FreeSpinEndPosCoin = "", V_FreeSpinEndPosButton = "";
    // retrigger popup: art, place of the number, close setting
    public string V_FreeSpinRetrigger = "", V_FreeSpinRetriggerNum = "", V_FreeSpinRetriggerClose = "";
    public string V_FreeSpinIconName = ""; // symbol art used during free spins
    public string V_FreeSpinResName = ""; // background used during free spins
    public string V_FreeSpinResNameEff = ""; // background effect during free spins
    // one-shot effects of the free-spin start and of the mini-game
    public string V_FreeSpinResNameEffOnce = "", V_FreeSpinResNameEffAfter = "", V_FreeSpinResNameEffAfterTimeB = "", V_FreeSpinResNameEffAfterTimeE = "",
        V_FreeSpinResNameEffOnceOld = "", V_MiniGameNameEffOnce = "";
    public int FreeSpinChangeTitle; // title variant of the free-spin symbol-change bar
    public int FreeSpinPosX, FreeSpinPosY; // position of the free-spin counter

    // Bars, jackpots and other features
    // collect bar of the machine, the flying collect point art and the bonus popup art
    public string m_DiamondBarName = "", m_DiamondPointName = "", m_DiamondBonusName = "";
    public List<string> m_ALLTopCollectName = []; // features known by the name of their machine
    public int JackPotEffNum; // effect number of the respin jackpot
    public short[]? V_MiniPosArr, V_MajorPosArr, V_GrandPosArr; // cells of the collect targets
    public int CollectEff; // collect effect number
    public int ChWildEff; // change-wild effect set
    public int OnceJackPotBarOpen; // one-time jackpot bar switch
    public int CollectTitle; // title variant of the collect bars
    public string m_AllJackPotNmae = "", m_AllJackPotBonusType = ""; // all-jackpot bar and its bonus kind
    public string m_OneJackPotName = ""; // one-jackpot collect bar
    public int m_OneJackPotType; // one-jackpot kind
    public bool m_OneJackPotAnim; // the one-jackpot bar plays its jackpot animation
    public List<int> m_DoubleJackPotIconList = []; // symbols that offer the double-jackpot choice
    public string m_JackPotBarName = ""; // jackpot bar
    public string m_DragonsBarName = "", m_DragonsAnimName = ""; // dragons bar and its reward animation
    public string m_TimeBarPlay = ""; // time-bar feature
    public string m_HotSymbol = ""; // hot-symbol feature
    public string m_PositionBonus = ""; // position-bonus feature
    public string m_CompassWild = "", m_CompassWildNorth = ""; // compass-wild feature and its north setting
    public string m_NtoNWild = ""; // N-to-N wild feature
    public string m_LineMultipe = ""; // line-multiplier feature
    public string m_Reveal = ""; // reveal feature
    public string m_MiddleBigIcon = "";
    public List<string> m_MiddleBigIconAnimList = [];
    public string m_AlightName = "", m_AlightEffNum = "0"; // light-up feature ("Phoenix", "Phoenix2") and its effect number
    public string m_BigIconFlyName = "", m_BigIconFlyEffNum = "0"; // flying big-symbol feature and its fly-effect number
    public string m_Respin = "", m_RespinLab = ""; // "0": respin bar, other numbers: popup
    public string m_TurntableType = ""; // scatter wheel, "0" to "4"
    public string m_WildScattar = ""; // set: wins are shown like those of a scatter
    public string V_ScattarExtra = ""; // extra-scatter feature
    public string V_Mulitiply = ""; // multiplier feature switch
    public string V_Clone = ""; // reel clone feature
    public string V_MiniGameType = ""; // mini-game kind of the machine
    public int m_BeforeBigWinEff2 = -1, m_BeforeBigWinTime2 = 2; // effect shown before a big win, -1 for none
    public int m_BeforeBigWinEff = -1; // no machine has one

    // Speed and anticipation
    public int RowSpeed, RowFreeSpeed, RowSlowSpeed, RowUpSpeed; // reel speeds of the machine
    public float RowStopDelayTime; // extra delay between reel stops, in seconds
    public List<string> NoSpeedUp = []; // reels on which the bonus and scatter anticipation does not speed up
    // anticipation: animation, sound, sound of the fifth reel
    public string V_SpeedUpAnimName = "", V_SpeedUpSoundName = "", V_SpeedFiveSoundName = "";
    public string V_SpeedScattarNum = "0"; // scatters from which it starts
    // its kind and the animations of its first stage
    public string V_SpeedUpType = "", V_FirstSpeedUpAnimName = "", V_FirstSpeedUpAnimName2 = "", V_FirstSpeedUpAnimNameNew = "";
    public string V_NoBonusSpeed = ""; // switches the bonus-symbol anticipation off

    public readonly PlayTable m_PlayerTable = new();
}
