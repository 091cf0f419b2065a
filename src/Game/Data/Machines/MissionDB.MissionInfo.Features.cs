namespace Game.Data.Machines;

public partial class MissionDB
{
    /// <summary>State of single features, named after the machine that has them.</summary>
    public partial class MissionInfo
    {
        public bool PriorAfterOnce; // priority animation already played once
        public List<string> PriorList = []; // priority animations the classic post-spin chain plays
        public Dictionary<string, string> ChiliFlyIconDir = []; // flying symbols of the DirarEzazi feature
        public List<string> ZorovevCollectNum = []; // per-reel collect counts of the Zorovev feature
        public List<string> ZorovevWildNum = ["0", "0", "0", "0", "0"]; // per-reel wild counts of the Zorovev feature
        public long ZorovevOldBet; // bet at which the Zorovev counts were made
        public int JackpotRomFreespinMult = 1; // free-spin multiplier of the JackpotRom feature
        public int JackpotRomMaxMult = 1; // its highest multiplier
        public int JackpotRomCollect; // its collect count
        public Dictionary<long, (int Collect, int MaxMult)> JackpotRomOfBets = []; // both at each bet
        public string CoinsMiniGameData = ""; // pending coins mini-game
        public string CoinsMiniGameBonus = ""; // its prizes
        public string CoinsMiniGameCollectPos = ""; // its collected cells
        public string IceTurntableData = ""; // pending ice wheel
        public string IceTurntableBonus = ""; // its prize
        public string IceTurntableStopPos = ""; // its stop segment
        public string IceTurntableFlyPos = ""; // cells that fly to its bar
        public bool HasFreeSpinMultMission; // free-spin multiplier feature pending
        public int FreeSpinMultMission; // that multiplier
        public string[]? VevoDivoTurntableAll; // pending VevoDivo wheel
        public string[]? DedozEvezevaData; // pending DedozEvezeva play
        public string[]? RagingBuffaloDataFreeSpin; // pending buffalo free-spin animation
        public string[]? RagingBuffaloData; // buffalo feature data
        public string[]? DiamondMiniGameAll; // pending diamond mini-game
        public List<string> MoveLongWild = []; // moving long wilds
        public bool NoNeedIconAnim; // skip symbol animations of the next win box
        public int WinRespinLockLv; // level of the win-lock respin feature
        public List<string> WinRespinLockPos = []; // its locked cells
        public string ZazoVade2 = "0"; // ZazoVade2 feature state
        public string WolfWild3 = "0"; // WolfWild3 feature state
        public int WolfWild3FreeWild; // its free-spin wilds
        public List<string> WolfWild = []; // locked wild cells
        public string[]? FredsMisWalkerInfo; // FredsMis walker positions
        public string[]? FredsMisWalkerGreen; // FredsMis green walkers
        public string[]? BigAnim345AllDate; // pending 3-4-5 big animation
        public string[]? CuddlyPlayAllDate; // Cuddly feature data
        public string CuddlyPlayOldLv = "0"; // Cuddly feature level before the spin
        public string[]? GloriousPlayMiniGameAll; // pending Glorious mini-game
        public float GloriousPlayCollectNum; // Glorious collect value
        public float GloriousPlayCollectTemp;
        public string[]? AddMultWildPos; // cells of multiplier wilds
        public string AddMultWildMult = "1"; // their multiplier
        public string[]? AddMultWildOtherPos; // cells of the second kind of multiplier wilds
        public string AddMultWildOtherMult = "1"; // their multiplier
        public string[]? CollectThreeWildPos; // cells of the collect-three-wilds feature
        public List<string>? CollectThreeWildLock; // its locked entries
        public int CollectThreeWildNum; // its count
        public int JumpFreespinMult; // free-spin multiplier of jumping wilds
        public string[]? CollectWildSameMultPos; // cells of same-multiplier wilds
        public int CollectWildSameMult = 1; // that multiplier
        public string? RovodovAzoriFreeSpinNow; // current RovodovAzori free-spin state
        public int RovodovAzoriType = -1; // RovodovAzori wheel type
        public string[]? RovodovAzoriMiniGame; // pending RovodovAzori mini-game
        public string[]? RovodovAzoriFreeSpin; // RovodovAzori free-spin data
        public string[]? MinersTNTPos; // Miners explosive cells
        public string[]? MinersBrokenPos; // Miners broken cells
        public string MinersBrokenNum = "0"; // Miners broken count
        public string MinersTurntableAllWin = "0"; // Miners wheel total win
        public string[]? MinersTurntableArr; // Miners wheel segments
        public List<string> MinersTurntablePos = []; // Miners wheel stops
        public string MinersTurntableMult = "0"; // Miners wheel multiplier
        public string MinersTurntableNum = "0"; // Miners wheel spins
        public string[]? AllPoseidonMiniGame; // pending Raziduzo mini-game
        public List<string> runRowName = []; // reels that keep running
        public string[]? RezezoGameAllBouns; // Rezezo bonus prizes
        public string? RezezoGameBouns; // Rezezo bonus total
        public string[]? RezezoGameClick; // Rezezo bonus picks
        public string[]? runRowEffArr; // reels with a running effect
        public string[]? ExpandingRowArr; // expanding reels
        public bool hasExpanding; // an expanding reel is pending
        public string WildChangeAnim = "1"; // wild-change animation
        public string WildChangeIcon = "1"; // symbol that wilds change to
        public string VoziDidiCollect = ""; // VoziDidi collected cells
        public int ZorovevTurntableWildNum; // wilds won on the Zorovev wheel
        public string RoseInfo = ""; // rose collect state
        public string GlodenRoseInfo = ""; // golden rose collect state
        public int New_HadCollectDiamonsCount; // diamonds collected
        public int New_HadCollectFishCount; // fish collected
        public long New_BetValue; // bet at which the collection was made
        public long New_UnLockBet; // bet that unlocks the feature
        public string? new_Filed1; // first saved text of a play type
        public string? new_Filed2; // second saved text
        public string? new_Filed3; // third saved text
        public float RespinDymaciCoolTime = 1;
        public int counterNum;
        public string[]? CollectWildPos; // per-reel wild collect state
        public string[]? CollectWildSurplusNum; // per-reel wild surplus state
        public string[]? CollectWildBet; // bets of those collections
    }
}
