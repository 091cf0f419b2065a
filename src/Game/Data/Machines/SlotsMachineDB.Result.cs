namespace Game.Data.Machines;

/// <summary>What the last spin brought.</summary>
public partial class SlotsMachineDB
{
    public readonly List<int> m_slotsIcon = []; // symbol of every cell, reel by reel, from the bottom cell up
    public List<int> WILDAminSlotsIcon { get; } = []; // the grid as the server sent it, before features change cells
    public readonly List<string> m_RewardIconList = []; // 15 entries, "-1" for none
    public readonly List<int> m_winLine = []; // line of each win, 0 for a scatter win
    public readonly List<int> m_winPoint = []; // paying symbol id of each win
    public readonly List<int> m_winNum = []; // number of matching symbols of each win
    public readonly List<string> m_winLineList = []; // cells of a scatter win joined by ",", else empty
    public readonly List<string> m_winLineBonus = []; // coins of each win, as text
    List<string> m_winLineInfos = []; // text of a scatter win, else empty
    List<int> m_speLine = []; // line of each special win
    public readonly List<int> m_spePoint = []; // symbol id of each special win
    List<string> m_spePos = []; // cell list of each special win
    List<int> m_BigIconStartIndex = []; // for each reel: where its long symbol starts, -1 for none
    List<int> m_BigIconInRow = []; // for each reel: its long symbol, -1 for none
    public List<string> AllWinPos { get; } = []; // cells of all winning lines, each once

    EM_RewardStyle m_SlotsResult; // kind of the last result
    bool m_Speconce; // the last result has a special win still to show
    long m_lastWin; // coins won by the last spin
    bool m_IsMaxNumIconShow; // five-of-a-kind in the last result
    bool m_IsMoneyNotCanSpin; // the last reply carried no result: the spin was refused
    bool m_IsStartMiniGame; // a bonus mini-game is pending
    public bool m_IfSpinOnce; // a spin reply is awaited
    int m_Multiply; // win multiplier of the last result
    int m_FreeBet; // free-bet award of the last result
    int m_MutliWild = 1; // multiplier of the multiplier wilds in the last result
    int m_MutliHighValue; // symbol that carries the wild multiplier
    Dictionary<long, List<long>> m_SpinBonus = []; // a number to its values
    int m_SpinBonusNum; // spin-bonus count
    public string M_RandomActivityType { get; private set; } = ""; // type of the random activity offered by the last reply
    public bool RandomActivityOnce = true; // one-shot permission of the random-activity popup
    public float StopSpinTime; // seconds the reels wait for the animations before their stop
    public bool m_BigWinShow; // a big-win presentation has started
    public bool m_BuyTurntablShow; // a wheel has multiplied the win, and shown it
    public bool HighRollerOnce; // the high-roller popup was closed in the lobby and is not offered again
    public bool UockSpin { get; private set; } // holds the post-spin win display back while the respin save runs

    // Top lists
    int m_IfFirstTop; // list entered for the first time: 1 tournament, 2 level, 3 free spins, 4 five of a kind, 5 big win
    bool m_IfTopFreeSpin;
    bool m_IfTopFiveOfAKind;
    bool m_IfTopBigWin;
    bool m_IfTopRace;
    bool m_IfTopLevel;

    // Boosters, drops and the console
    bool m_IfUseWild; // wild booster requested
    bool m_IfUseCoin; // coin booster requested
    int m_SelectedDoubleJackPot = -1; // the player's double-jackpot choice, -1 = none
    bool m_IfWildProp; // wilds of the booster are still to be shown
    List<int> m_UseWildResult = []; // cells where the wild booster placed wilds
    int m_UseDoubleCoinResult; // result of the coin booster
    bool m_IfStartAddProp; // the last result dropped a booster
    bool m_IfGuidProp; // the booster drop is the guided one
    int m_AddPropType; // type of the dropped booster
    int m_AddPropValue; // amount of the dropped booster
    bool m_IfDropCollect; // the last result dropped a collectible
    string m_DropName = ""; // name of the dropped collectible
    bool m_IfCollectMissionBonus; // the collectible drop completes a collection bonus
    int m_AutoSpinNum; // automatic spins still to play
    bool m_MoneyNotEnough; // the balance was short of the stake when Spin was pressed
    bool m_SendCoinWithoutBuy; // a send-coins popup is pending after a spin

    // Cells whose animation has been started for this result, so that none starts twice
    List<int> m_RewardBoxAnim = [], m_RewardIconAnim = [], m_RewardIconAnimFather = [], m_RewardLongIconAnim = [];
}
