using Server.Commerce;
using Server.Players;

namespace Server.Events;

/// <summary>Who has won the most love points on this week's trip. The best find their prize in the inbox when it is over.</summary>
sealed class TripRanking(GameServer server)
{
    const int Shown = 20;

    static readonly int[] s_prizes = [500, 300, 200, 100, 100, 50, 50, 50, 50, 50];

    /// <param name="Since">When he had all of his points: of two with as many, the first one leads.</param>
    sealed record Line(string Id, string Name, long Avatar, long Love, DateTime Since);

    public sealed class LastLove
    {
        public DateTime Won;
    }

    [AddsTo("tripBonus")]
    void Note(Request request) => request.Player.Get<LastLove>().Won = server.Now;

    /// <summary>Who has any points, and the player, the best first.</summary>
    List<Line> Standings(Player player, Voyage voyage) =>
    [
        .. server.Desk<People>().All.Select(person => Follow(person, voyage))
            .Append(new(player.Id, Boards.NameOf(player), Boards.AvatarOf(player), voyage.Love, player.Get<LastLove>().Won))
            .Where(line => line.Love > 0 || line.Id == player.Id).OrderByDescending(line => line.Love).ThenBy(line => line.Since),
    ];

    /// <summary>The others sail as the player does, stage by stage, at a difficulty and a pace of their own.</summary>
    Line Follow(Person person, Voyage voyage)
    {
        string week = $"trip/{voyage.Ends:yyyy-MM-dd}";
        DateTime start = server.StartOf(voyage.Ends.AddDays(-7));
        int factor = Voyage.Factors[(int)(Math.Pow(person.Luck($"{week}/factor"), 3) * (Voyage.Factors.Length - 0.01))];      // few choose the hardest
        double stagesADay = 0.25 / (1.01 - person.Luck(week)), days = Math.Min(7, server.DaysSince(voyage.Ends.AddDays(-7)));
        int done = Math.Min(voyage.Machines.Count, (int)(days * stagesADay));
        int love = Enumerable.Range(0, done).Sum(stage => Voyage.LoveOf(stage, factor)) + (done == voyage.Machines.Count ? Voyage.FinalLove : 0);
        return new(person.Id, person.Name, person.Avatar, love, start.AddDays(done / stagesADay));
    }

    static long PrizeOf(Voyage voyage, int place) => s_prizes.ElementAtOrDefault(place) * voyage.Unit;

    [Answers("tripRank")]
    void Show(Request request)
    {
        Voyage voyage = server.Desk<Trip>().Of(request.Player) ?? throw request.Refuse(0);
        foreach ((int place, Line line) in Standings(request.Player, voyage).Index())
        {
            void Write(string name) => request.Add(name,
                ("rank", place + 1), ("playerName", line.Name), ("playerId", line.Id), ("loveNum", line.Love),
                ("prize", line.Love > 0 ? PrizeOf(voyage, place) : 0),
                ("avatar", line.Avatar));

            if (line.Id == request.Player.Id)
                Write("m");
            if (place < Shown && line.Love > 0)
                Write("r");
        }
    }

    public void Settle(Player player, Voyage over)
    {
        if (over.Love == 0)
            return;
        int place = Standings(player, over).FindIndex(line => line.Id == player.Id);
        if (PrizeOf(over, place) == 0)
            return;
        server.Desk<Inbox>().Present(player, $"Your prize for place {place + 1} on the voyage!", PrizeOf(over, place)).From = "Voyage";
    }
}
