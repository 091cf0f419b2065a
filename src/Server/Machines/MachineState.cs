namespace Server.Machines;

/// <summary>
/// What the server remembers of a player on one machine: features that wait to be played with the bet that won them, and what he has
/// collected.
/// </summary>
public sealed class MachineState
{
    /// <summary>Coins on each line.</summary>
    public long Bet;

    // free spins: left, of the whole run, and what the run has paid
    public int FreeLeft, FreeAll;
    public long FreeWin;

    /// <summary>What wins of the run are multiplied by.</summary>
    public int FreeTimes = 1;

    /// <summary>Free spins are won, but not chosen yet.</summary>
    public bool HasChoice;

    /// <summary>What the hidden one of the choices holds: free spins and two multipliers; empty without one.</summary>
    public int[] Mystery = [];

    // a round of the book under way: its name and the spin that comes next
    public string Round = "";
    public int NextSpin;

    // what the machine's feature has collected, and other counts of its own
    public int Collected;
    public long[] Counts = new long[6];

    public Bars.BarState Bars = new();

    /// <summary>Cells that the feature keeps during free spins, each with a number of its own.</summary>
    public Dictionary<int, int> Held = [];

    /// <summary>The jackpot that the player wants doubled, counted from 0; -1 for none.</summary>
    public int ChosenJackpot = -1;

    public bool HasPickGame;

    /// <summary>The bet on the line that has won it; 0 when an older version has written it down.</summary>
    public long PickBet;

    /// <summary>Of several that wait only the dearest is played.</summary>
    public void WinPickGame(long bet) => (HasPickGame, PickBet) = (HasPickGame || bet > 0, Math.Max(PickBet, bet));

    /// <summary>What was answered last since the last spin, told again when the game asks again: the reply may have been lost.</summary>
    public string Answer = "";

    /// <summary>Coins that may be doubled or lost.</summary>
    public long DoubleStake;

    /// <summary>The last two cards of that game, the latest first.</summary>
    public int[] LastCards = [];

    /// <summary>Play data of features, as the lobby sends it.</summary>
    public string Saved = "";

    /// <summary>What a feature keeps of cells or reels, each under a name.</summary>
    public Dictionary<string, Dictionary<int, long>> Sheets = [];

    public Dictionary<int, long> Sheet(string name) => Sheets.TryGetValue(name, out Dictionary<int, long>? sheet) ? sheet : Sheets[name] = [];

    /// <summary>Spins that a feature has drawn and not told yet, written like those of the book.</summary>
    public List<string> Drawn = [];

    /// <summary>Texts that a feature keeps, each under a name.</summary>
    public Dictionary<string, string> Notes = [];

    /// <summary>The last spin's win is a part of <see cref="FreeWin"/>.</summary>
    public bool IsInRound => FreeAll > 0 || HasChoice;

    public bool IsNextFree => FreeLeft > 0 || HasChoice || Drawn.Count > 0 || Round != "" || Bars.IsRespin;
}
