using Server.Commerce;
using Server.Players;

namespace Server.Events;

/// <summary>Who has won the most love points on this week's trip. The best find their prize in the inbox when it is over.</summary>
sealed class TripRanking(GameServer server)
{
    const int Shown = 20, MostLove = 760, Avatars = 30;

    static readonly int[] s_prizes = [500, 300, 200, 100, 100, 50, 50, 50, 50, 50];

    sealed record Line(string Id, string Name, long Avatar, long Love);

    /// <summary>The others gather their points in the course of the week.</summary>
    List<Line> Standings(Player player, Voyage voyage)
    {
        double passed = Math.Clamp(1 - (server.StartOf(voyage.Ends) - server.Now).TotalDays / 7, 0.1, 1);
        return
        [
            .. server.Desk<People>().All
                .Select(person => new Line(person.Id, person.Name, person.Number % Avatars,
                    (long)(Math.Pow(person.Luck($"trip/{voyage.Ends:yyyy-MM-dd}"), 2) * passed * MostLove) / 5 * 5))
                .Append(new(player.Id, Boards.NameOf(player), player.Get<Statistics.Face>().Avatar ?? 0, voyage.Love))
                .OrderByDescending(line => line.Love),
        ];
    }

    static long PrizeOf(Voyage voyage, int place) => s_prizes.ElementAtOrDefault(place) * voyage.Unit;

    [Answers("tripRank")]
    void Show(Request request)
    {
        Voyage voyage = server.Desk<Trip>().Of(request.Player) ?? throw request.Refuse(0);
        foreach ((int place, Line line) in Standings(request.Player, voyage).Index())
        {
            void Write(string name) => request.Add(name,
                ("rank", place + 1), ("playerName", line.Name), ("playerId", line.Id), ("loveNum", line.Love), ("prize", PrizeOf(voyage, place)),
                ("avatar", line.Avatar));

            if (line.Id == request.Player.Id)
                Write("m");
            if (place < Shown)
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
