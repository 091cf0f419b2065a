/*
 * Takes one token per roll and walks the player along a lap of 260 points, paying what the points
 * hold. Roll moves the place, asks Land what the point gives, and starts a new lap when the end is
 * reached. Describe draws the lap and also fixes its prize, so the board must be drawn before the
 * end can pay.
 */
using System.Xml.Linq;
using Server.Players;

namespace Server.Events;

/// <summary>A path of points: some pay coins, some hold a box with dice, a ride or more coins. Its end pays the final prize.</summary>
sealed class DiceBoard(GameServer server) : TokenEvent<DiceBoard.DiceLap>(server, Calendar.Dice, "raziziveze", 6, themes: 2)
{
    const int Last = 260;
    const int Plain = 0, CoinsMark = 1, BoxMark = 2;
    const int Coins = 1, Ride = 2, Dice = 3;
    const string Source = "Dice trip";

    public sealed class DiceLap : TokenPurse
    {
        public int Place;

        /// <summary>Fixed when the lap begins: the game pays what it has shown.</summary>
        public long Prize;
    }

    protected override (string Board, string Progress, string Tokens) Names => ("razizIveze", "beachProgress", "diceCount");

    /// <summary>
    /// The pattern repeats after seven points: 2, 6, 9 and 13 pay coins, 4 and 11 hold boxes (11 %
    /// 7 is 4). The start and the end stay plain, so the end pays the lap's prize alone.
    /// </summary>
    static int MarkOf(int point) => point is 0 or Last ? Plain : (point % 7) switch { 2 or 6 => CoinsMark, 4 => BoxMark, _ => Plain };

    static long PrizeFor(Player player) => 300 * player.Unit();

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request) => AddNews(request);

    protected override void Describe(Player player, DiceLap lap, XElement board)
    {
        // Zero stands for a prize not yet fixed. Once set it stays for the lap, even if the
        // player's unit changes.
        if (lap.Prize == 0)
            lap.Prize = PrizeFor(player);
        board.Set(("type", ThemeOf(player)), ("forwardStep", lap.Place), ("finalBonus", lap.Prize),
            ("awardInterval", string.Join(',', Enumerable.Range(1, Last).Where(point => MarkOf(point) != Plain).Select(point => $"{point}-{MarkOf(point)}"))));
        // AddAfterSelf throws on an element without a parent, so the board must already hang in
        // the reply.
        board.AddAfterSelf(new XElement("razizIvezeOpen", new XAttribute("beachStatus", 1)),
            new XElement("razizIvezeOpenLvl", new XAttribute("lvl", OpenLevel(player))));
    }

    [Answers("razizIveze")]
    void Roll(Request request)
    {
        Player player = request.Player;
        if (Spend(request) is not { } lap)
            return;
        AddBoard(request, Names.Board);     // where the roll begins, for who has missed the last one
        int face = Random.Next(1, 7);
        List<string> actions = [];
        // A second leg follows only a ride, and the ride's own entry in actions then rules out
        // another. From 0 a face of 4 finds a box; a ride of 10 leads on to 14, a plain point, and
        // the reply reads "4_2-10".
        for (int steps = face; steps > 0;)
        {
            // The end needs no exact throw: steps beyond 260 are dropped.
            lap.Place = Math.Min(Last, lap.Place + steps);
            (int kind, long value) = Land(player, lap.Place, mayRide: actions.Count == 0);
            if (kind != 0)
                actions.Add($"{kind}-{value}");
            if (kind == Coins)
                player.Pay(value, Source);
            lap.Tokens += kind == Dice ? (int)value : 0;
            steps = kind == Ride ? (int)value : 0;
        }

        bool isAtEnd = lap.Place == Last;
        if (isAtEnd)
        {
            // Pay before the next line puts the new lap's prize in place of this one.
            player.Pay(lap.Prize, Source);
            (lap.Place, lap.Prize) = (0, PrizeFor(player));
            GivePack(request, 6);
        }
        // After a finished lap the state carries the prize of the lap that now begins, not the one
        // just paid.
        request.Add("result", ("step", face), ("diceRes", $"{face}_{string.Join(',', actions)}"), ("state", isAtEnd ? $"2_{lap.Prize}" : "1"));
    }

    (int Kind, long Value) Land(Player player, int point, bool mayRide) => (MarkOf(point), Random.Next(3)) switch
    {
        (CoinsMark, _) => (Coins, Random.Next(15, 21) * player.Unit()),
        (BoxMark, 0) when mayRide => (Ride, Random.Next(10, 25)),
        (BoxMark, 1) => (Dice, Random.Next(1, 4)),
        (BoxMark, _) => (Coins, Random.Next(20, 31) * player.Unit()),
        _ => default,
    };
}
