namespace Game.Data.Machine;

public partial class MissionDB
{
    /// <summary>Rounds that the player can leave and come back to.</summary>
    public partial class MissionInfo
    {
        public bool IfFreeSel; // a free-spin choice is pending
        public List<int> m_SellectFreeSpinIndexOne = []; // option indexes of that choice
        public List<long> m_SellectFreeSpinBonusOne = []; // option prizes
        public List<int> m_SellectFreeSpinNumOne = []; // option free-spin counts
        public int FreeTime; // free spins left
        public int FreeAll; // free spins of the round
        public long FreeBonusAll; // coins won in the round
        public int MiniGame; // pending bonus game
        public bool IfRespin; // a classic respin is pending
        public int RespinNum; // respins left
        public int RespinAll; // respins of the round
        public Dictionary<int, List<int>> RespinAnim = []; // per reel, cells held during the respin
        public string OldFreespinAnim = ""; // the special win that won the free spins
        public List<string> OldFreespinNum = []; // the grid that won the free spins
        public bool HasRezezoRespin; // a lock-respin round is pending
        public string[]? RezezoRespinLockPos; // locked cells of that round
        public uint RezezoRespinLockIcon; // locked symbol of that round
        public List<string> SaveRespinBet = []; // bets saved with a pending respin
        public int SmFreeSpinNum; // chosen free spins of the pick-your-free-spins feature
        public int SmFreeSpinMultL; // its lower multiplier
        public int SmFreeSpinMultR; // its upper multiplier
        public long New_SingleLineBet; // per-line bet saved with a respin round
        public int New_RespinLeftTime; // -1 for none
        public int New_RespinTotalTime; // respins of that round
        public long New_BaseBet; // bet of that round
        public int RespinSpinNumNow; // respins played
        public int RespinSpinNumAll; // respins of the round
        public string[]? RespinNewInfo; // symbol labels of a respin round
        public bool RespinBonusStart; // a respin bonus starts
        public long RespinBonus; // respin bonus total
        public bool m_IfNewRespin; // a respin round is pending
        public Dictionary<int, Node> RespinLockPosList = []; // locked symbol objects by cell during a respin
        public Dictionary<int, string> StopIconLableDic = []; // labels shown on stopped symbols by cell
    }
}
