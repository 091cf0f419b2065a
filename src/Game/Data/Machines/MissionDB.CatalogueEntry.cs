namespace Game.Data.Machines;

public partial class MissionDB
{
    /// <summary>What the lobby's catalogue says of a machine, whatever is played on it.</summary>
    public class CatalogueEntry
    {
        public int Id; // the machine's server id
        public int Index; // place in its tab, the key of the maps
        public string name = ""; // also names its package
        public string alias = ""; // what players read, if that is something else

        /// <summary>The name as it is written for players: "PEARL PALACE".</summary>
        public string Title => (alias != "" ? alias : string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) ? $" {letter}" : $"{letter}")))
            .ToUpperInvariant();

        public string? icon; // its symbols, joined by ","
        public Dictionary<int, List<int>> IconOut = []; // per reel, symbols never used as filler while the reel spins
        public List<int> IconOutSpin = []; // symbols never used as filler in normal spins
        public List<int> IconOutFreeSpin = []; // symbols never used as filler in free spins
        public long RewardPool; // prize pool value
        public double ToldAt = Engine.World.Current.Now; // when the server told its jackpots and pools
        public int OpenRule; // number of pay lines
        public long LastUseBet2; // bet remembered for a machine with its own bet list
        public long ConstUseBet; // fixed bet of the machine
        public int askType; // unlocked by 0 level, 1 Facebook, 2 VIP; 100 coming soon
        public int askValue;
        public bool islcok = true; // machine locked
        public bool isNewUnlcok;
        public int ioState; // as sent: 0 locked, 2 next to unlock, else open
        public int isNew; // tile badge code
        public bool NewGame; // machine marked as a new game
        public bool isRace; // a tournament runs on the machine
        public int CloseTime; // seconds until the tournament closes
        public int AllTime; // tournament length in seconds
        public int RaceType; // tournament kind
        public int popleNum; // players in the tournament
        public string RacePool = ""; // tournament prize pool as sent
        public EM_MiniGameType GameType = EM_MiniGameType.Selectlimit;
        public List<string> SlotsType = []; // EM_SlotsGameStyle numbers
        public string? adapter; // screen-layout adapter of the machine
        public string DownUrl = ""; // package download address
        public string IconUrl = ""; // tile icon download address
        public string IconAniUrl = ""; // animated icon address
        public long FileSize; // package size in bytes
        public float NeedVer; // lowest client version that can play the machine
        public bool IsQuickRoll; // quick-roll flag
        public bool IsMovieBack; // movie behind the reels
        public bool IsMovieFont; // movie in front of the reels
        public List<EM_PlayMovieTrigger> requireMovie = []; // what starts the machine's movie
        public bool IsUseMiniGame; // the machine's bonus game is played in a mini-game scene
        public bool IsCome; // coming-soon tile
        public string ComeIcon = ""; // icon of the coming-soon tile
        public float MinBet; // lowest bet allowed on the machine
        public List<long> JackpotBet = []; // bets at which the machine's jackpot can be won
        public int HighRoller; // high-roller value formatted into an error text
        public string btc = ""; // bet tiers offered on entry; empty: none
        public string NewBet = ""; // its own bets; empty: the player's
        public string? jt; // set: the tile shows the shared four-tier jackpot
        public int IconType = 1; // 1 small (two in a column), 2, 4, 5 one column, else two
        public float IconPosX; // tile x position
        public float IconPosY; // tile y position
        public bool isLock; // tile drawn locked
        public int StandOnEnd; // 1 = portrait machine
        public string[]? AdminTest; // test symbol layouts offered by the developer panel
    }
}
