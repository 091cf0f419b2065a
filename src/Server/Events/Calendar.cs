namespace Server.Events;

/// <summary>Which events run. Three boards take turns, from each player's first day on; weekends add the scratch cards, and every week has its trip.</summary>
sealed class Calendar(GameServer server)
{
    /// <summary>Starts the event that its field "event" names, out of turn: for those who show or test the game.</summary>
    public const string Rehearse = "rehearse";

    public const string Dice = "dice", Pairs = "pairs", Gifts = "gifts", Scratch = "scratch", Trip = "trip";
    public const int BoardsFrom = 2, TripFrom = 3, ScratchFrom = 4;
    const int DaysOfATurn = 2;

    static readonly string[] s_turns = [Dice, Pairs, Gifts];

    public sealed class Rehearsals
    {
        public Dictionary<string, DateTime> Until = [];
    }

    public DateTime WeekEnd => server.WeekStart.AddDays(7);

    public bool IsRehearsed(Player player, string name) => player.Get<Rehearsals>().Until.GetValueOrDefault(name) > server.Now;

    int DaysOf(Player player) => Math.Max(0, (server.Today - player.Account.Began()).Days);

    /// <summary>How often all boards have had their turn.</summary>
    public int TurnOf(Player player) => DaysOf(player) / (DaysOfATurn * s_turns.Length);

    /// <summary>When an event ends; null while it doesn't run for this player.</summary>
    public DateTime? EndOf(Player player, string name)
    {
        int level = player.Account.Level, turn = DaysOf(player) / DaysOfATurn;
        string board = level < BoardsFrom ? Dice : s_turns[turn % s_turns.Length];      // only the dice board can be shown locked
        if (name == Trip)
            return level >= TripFrom || IsRehearsed(player, name) ? server.StartOf(WeekEnd) : null;
        if (IsRehearsed(player, name))
            return player.Get<Rehearsals>().Until[name];
        if (name == Scratch)
            return level >= ScratchFrom && server.Today >= WeekEnd.AddDays(-2) ? server.StartOf(WeekEnd) : null;
        return name == board && !s_turns.Any(other => IsRehearsed(player, other))
            ? server.StartOf(player.Account.Began().AddDays((turn + 1) * DaysOfATurn)) : null;
    }

    [Answers(Rehearse)]
    void Start(Request request)
    {
        string name = request.Order("event");
        Dictionary<string, DateTime> rehearsed = request.Player.Get<Rehearsals>().Until;
        if (name == "album")
            server.Desk<Cards.Packs>().Stock(request);
        else if (s_turns.Contains(name))
            Array.ForEach(s_turns, other => rehearsed[other] = other == name ? server.Now.AddHours(12) : server.Now);
        else
            rehearsed[name] = name is Scratch or Trip ? server.Now.AddHours(12) : throw request.Refuse(0);
    }
}
