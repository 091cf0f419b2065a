namespace Game.Data.Machines;

/// <summary>What the machine has: the features, art and sounds named in its package. Empty means that it has none.</summary>
public partial class SlotsMachineDB
{
    // Layout and symbols
    EM_SlotPanelType m_SlotPanel; // reel layout
    List<string> m_SlotIcon = []; // options of the symbol atlas
    // anchor descriptions of the reel panel's corners, used by the screen adapters
    string PanelAnchor_TopLeftInfo = "", PanelAnchor_BottomRightInfo = "";
    public int FullScreenHeight { get; private set; } = 1560; // screen height the machine's full-screen art is laid out for
    public string V_EnterShow_LineInfo { get; private set; } = ""; // line information shown when the machine is entered
    List<int> m_SlotsIconNumLow = [], m_SlotsIconNumHigh = []; // symbols whose art reaches into the neighbouring cells
    string m_addIconBgDown = ""; // how far the bottom background moves down
    Dictionary<int, LongIcon> m_CanShowLongIcon = []; // long symbols by id
    public string V_LongIconAniName { get; private set; } = ""; // long-icon animation name
    public string V_LongIconFreeSpinAniName { get; private set; } = ""; // long-icon animation name in free spins
    public string V_LoneIconIcon { get; private set; } = ""; // "1": the long symbol has its own art
    public string V_FreeNotLongIcon { get; private set; } = ""; // set: long symbols stay whole in free spins
    string m_HighIcon = ""; // set: symbols 8 and 9 have their own big-win animation
    string m_HighIcon6 = ""; // the same for 6 and 7
    List<string> m_HighIconX = []; // further symbols with one
    string m_BigAnim = ""; // tall-symbol animation setting
    string m_LongAnimNew = ""; // newer tall-symbol animation setting
    string m_LongAnimNew256 = ""; // tall-symbol animation setting of the 256-pixel art set
    string m_New256 = ""; // set: 256-pixel animation atlases
    string m_pandaSpcType = ""; // set: the low symbols have big-win animations
    readonly CombBlock m_CombAnimInfo = new(); // animations of combined 2x2 and 3x3 blocks
    List<int> m_BigIconAdminInfoKeys = [], m_BigIconAdminIndexKeys = []; // ids of the big symbols and of their effects
    string m_BigIconAdminEffType = ""; // effect type of the big symbols
    // movie, frame and sound of the combined-block movie
    public string V_CombMovie { get; private set; } = "";
    public string V_CombMovieRim { get; private set; } = "";
    public string V_AudioMovie { get; private set; } = "";
    public string V_SlotsBackMovie { get; private set; } = ""; // background movie of the machine
    public int V_BoxAnimType { get; private set; } // win-frame animation kind
    public string V_BoxAnimTypeNew { get; private set; } = ""; // newer win-frame animation kind
    bool m_KillTBbiankuang; // the win-frame art "TBbiankuang" is switched off
    string m_BgTitle = "", m_BgTitleList = ""; // background title art and its animation list
    string m_ShowSpecImgName = ""; // picture of the special rule, emptied once shown
    public float V_SpecShowTransparent { get; private set; } = 1; // its opacity

    // Wilds
    string m_WildAnim = ""; // wild animation kind
    string m_NewWildAnim = ""; // newer wild animation setting
    List<string> m_MultiWild = []; // art of the multiplier wilds x1, x2, x3, x5, x7, as far as there are
    string m_MutilHigh = ""; // high multiplier animation setting
    bool m_OnceSingleWILD; // a single wild plays its animation once only
    bool m_WildFreeSpin; // wild symbols also count as free-spin scatters
    readonly ChangeWild m_ChangeWildInfo = new(); // wild-change feature
    readonly ChangeWild m_ChangeWildInfo2 = new(); // rank-wild feature
    public string V_BigRankWild { get; private set; } = ""; // big rank-wild feature switch
    string m_JumpWild = ""; // jumping-wild feature name
    int m_JumpWildEffNum; // jumping-wild effect number
    public int V_JumpWildFreeSpinMult { get; private set; } // its free-spin multiplier
    int m_FlyWildRankNum; // number of flying-wild birds
    public string HasCollectThreePlay { get; private set; } = "0"; // "1" switches the three-wild collect play on
    public int CircleAnim { get; private set; } // circling-wild animation kind
    int m_FreeSpinBigWild; // big wild in free spins, 0 = none
    public bool V_StandWildLock { get; private set; } // standing wilds lock
    public string V_ZeroResName { get; private set; } = "";
    public string V_OneResName { get; private set; } = "";
    public string V_TwoResName { get; private set; } = "";
    public string V_LoopResName { get; private set; } = "";
    // the same of a second one
    public string V_ZeroResName1 { get; private set; } = "";
    public string V_OneResName1 { get; private set; } = "";
    public string V_TwoResName1 { get; private set; } = "";
    public string V_LoopResName1 { get; private set; } = "";
    public EM_LockWildType V_LockWildType { get; private set; } // kind of the locked wild
    string m_LockWildSound = ""; // sound played when a wild locks
    public string V_LockWildSoundType { get; private set; } = ""; // "bg": newly locked wilds also clear those saved for the machine
    public bool outterFreeSpin_AutoCleanWildAnim { get; private set; } // wild animations are removed by themselves after free spins

    // Sounds
    string m_BGAndSpinMusic = ""; // sound setting of background and spin music
    // background music, and the one played in free spins
    public string V_BGSound { get; private set; } = "";
    public string V_BGFreeSound { get; private set; } = "";
    public string V_NoWin { get; private set; } = ""; // win music setting
    public string V_EnterSound { get; private set; } = ""; // sound played when the machine is entered
    string m_FreeSpinWildSound = ""; // sound of wilds in free spins
    public string OnlySpinPlaySound { get; private set; } = "false"; // sound switch of the machine, "true" or "false"
    string m_NoBonus = ""; // empty: the bonus symbol has its sound and anticipation
    // switch, sound, main art, animation, button
    public string V_SpinBonus { get; private set; } = "";
    public string V_SpinBonus2 { get; private set; } = "";
    public string V_SpinBonusMain { get; private set; } = "";
    public string V_SpinBonusAnim { get; private set; } = "";
    public string V_SpinBonusBtn { get; private set; } = "";

    // Free spins
    int m_FreeSpinSelectType; // free-spin choice screen type, 0 = none
    int m_FreeSpinSelectEffType; // free-spin start effect type, 0 = none
    string m_FreeSpinChangeWild = ""; // wild change during free spins
    string m_FreeSpinTurn = ""; // free-spin wheel of the machine
    // start popup: background, places of number, button and label
    public string V_FreeSpinStartBg { get; private set; } = "";
    public string V_FreeSpinStartPosNum { get; private set; } = "";
    public string V_FreeSpinStartPosButton { get; private set; } = "";
    public string V_FreeSpinStartPosLab { get; private set; } = "";
    // end popup: background, places of number, coins and button
    public string V_FreeSpinEndBg { get; private set; } = "";
    public string V_FreeSpinEndPosNum { get; private set; } = "";
    public string V_FreeSpinEndPosCoin { get; private set; } = "";
    public string V_FreeSpinEndPosButton { get; private set; } = "";
    // retrigger popup: art, place of the number, close setting
    public string V_FreeSpinRetrigger { get; private set; } = "";
    public string V_FreeSpinRetriggerNum { get; private set; } = "";
    public string V_FreeSpinRetriggerClose { get; private set; } = "";
    public string V_FreeSpinIconName { get; private set; } = ""; // symbol art used during free spins
    public string V_FreeSpinResName { get; private set; } = ""; // background used during free spins
    public string V_FreeSpinResNameEff { get; private set; } = ""; // background effect during free spins
    // one-shot effects of the free-spin start and of the mini-game
    public string V_FreeSpinResNameEffOnce { get; private set; } = "";
    public string V_FreeSpinResNameEffAfter { get; private set; } = "";
    public string V_FreeSpinResNameEffAfterTimeB { get; private set; } = "";
    public string V_FreeSpinResNameEffAfterTimeE { get; private set; } = "";
    public string V_FreeSpinResNameEffOnceOld { get; private set; } = "";
    public string V_MiniGameNameEffOnce { get; private set; } = "";
    public int FreeSpinChangeTitle { get; private set; } // title variant of the free-spin symbol-change bar
    // position of the free-spin counter
    public int FreeSpinPosX { get; private set; }
    public int FreeSpinPosY { get; private set; }

    // Bars, jackpots and other features
    // collect bar of the machine, the flying collect point art and the bonus popup art
    string m_DiamondBarName = "", m_DiamondPointName = "", m_DiamondBonusName = "";
    List<string> m_ALLTopCollectName = []; // features known by the name of their machine
    public int JackPotEffNum { get; private set; } // effect number of the respin jackpot
    // cells of the collect targets
    public short[]? V_MiniPosArr { get; private set; }
    public short[]? V_MajorPosArr { get; private set; }
    public short[]? V_GrandPosArr { get; private set; }
    public int CollectEff { get; private set; } // collect effect number
    public int ChWildEff { get; private set; } // change-wild effect set
    public int OnceJackPotBarOpen { get; private set; } // one-time jackpot bar switch
    public int CollectTitle { get; private set; } // title variant of the collect bars
    string m_AllJackPotNmae = "", m_AllJackPotBonusType = ""; // all-jackpot bar and its bonus kind
    string m_OneJackPotName = ""; // one-jackpot collect bar
    int m_OneJackPotType; // one-jackpot kind
    bool m_OneJackPotAnim; // the one-jackpot bar plays its jackpot animation
    List<int> m_DoubleJackPotIconList = []; // symbols that offer the double-jackpot choice
    string m_JackPotBarName = ""; // jackpot bar
    string m_DragonsBarName = "", m_DragonsAnimName = ""; // dragons bar and its reward animation
    string m_TimeBarPlay = ""; // time-bar feature
    string m_HotSymbol = ""; // hot-symbol feature
    string m_PositionBonus = ""; // position-bonus feature
    string m_CompassWild = "", m_CompassWildNorth = ""; // compass-wild feature and its north setting
    string m_NtoNWild = ""; // N-to-N wild feature
    string m_LineMultipe = ""; // line-multiplier feature
    string m_Reveal = ""; // reveal feature
    string m_MiddleBigIcon = "";
    List<string> m_MiddleBigIconAnimList = [];
    string m_AlightName = "", m_AlightEffNum = "0"; // light-up feature ("Phoenix", "Phoenix2") and its effect number
    string m_BigIconFlyName = "", m_BigIconFlyEffNum = "0"; // flying big-symbol feature and its fly-effect number
    string m_Respin = "", m_RespinLab = ""; // "0": respin bar, other numbers: popup
    string m_TurntableType = ""; // scatter wheel, "0" to "4"
    string m_WildScattar = ""; // set: wins are shown like those of a scatter
    public string V_ScattarExtra { get; private set; } = ""; // extra-scatter feature
    public string V_Mulitiply { get; private set; } = ""; // multiplier feature switch
    public string V_Clone { get; private set; } = ""; // reel clone feature
    public string V_MiniGameType { get; private set; } = ""; // mini-game kind of the machine
    int m_BeforeBigWinEff2 = -1, m_BeforeBigWinTime2 = 2; // effect shown before a big win, -1 for none
    int m_BeforeBigWinEff = -1; // no machine has one

    // Speed and anticipation
    public int RowSpeed { get; private set; }
    public int RowFreeSpeed { get; private set; }
    public int RowSlowSpeed { get; private set; }
    public int RowUpSpeed { get; private set; } // reel speeds of the machine
    public float RowStopDelayTime { get; private set; } // extra delay between reel stops, in seconds
    public List<string> NoSpeedUp { get; } = []; // reels on which the bonus and scatter anticipation does not speed up
    // anticipation: animation, sound, sound of the fifth reel
    public string V_SpeedUpAnimName { get; private set; } = "";
    public string V_SpeedUpSoundName { get; private set; } = "";
    public string V_SpeedFiveSoundName { get; private set; } = "";
    public string V_SpeedScattarNum { get; private set; } = "0"; // scatters from which it starts
    // its kind and the animations of its first stage
    public string V_SpeedUpType { get; private set; } = "";
    public string V_FirstSpeedUpAnimName { get; private set; } = "";
    public string V_FirstSpeedUpAnimName2 { get; private set; } = "";
    public string V_FirstSpeedUpAnimNameNew { get; private set; } = "";
    public string V_NoBonusSpeed { get; private set; } = ""; // switches the bonus-symbol anticipation off

    readonly PlayTable m_PlayerTable = new();
}
