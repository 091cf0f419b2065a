using System.Xml.Linq;

namespace Server.Players;

/// <summary>One quest to play for and one advantage, new every day. A quest whose picture isn't there isn't offered: the game shows none without.</summary>
sealed class Quests(GameServer server)
{
    /// <summary>Newcomers have enough to learn.</summary>
    const int FromLevel = 5, FromSpins = 50;

    const int SpinTarget = 150, MegaWins = 3, MegaWin = 20;

    public enum Kind { Spins, MegaWins, Battle, EarlyAccess, BestFreeSpins, BestWin }

    public sealed class Log
    {
        public DateTime Day;
        public int Spins, MegaWins;

        /// <summary>Rewarded today.</summary>
        public bool IsDone;
    }

    public static int NumberOf(DateTime day) => (int)(day.Date - DateTime.UnixEpoch).TotalDays;

    bool IsDoubleVip => NumberOf(server.Today) % 2 == 0;

    static bool TakesPart(Player player) => player.Account.Level >= FromLevel && player.Get<Statistics.Counts>().Spins >= FromSpins;

    public bool Runs(Player player, Kind kind) => TakesPart(player) && NumberOf(server.Today) % Enum.GetValues<Kind>().Length == (int)kind;

    public bool DoublesVipPoints(Request request) => TakesPart(request.Player) && IsDoubleVip;

    public bool DoublesCashBack(Request request) => TakesPart(request.Player) && !IsDoubleVip;

    /// <summary>Begins a quest's element; null when its picture isn't there.</summary>
    public XElement? Add(Request request, string name, string picture) =>
        server.AddressOf(request, $"modules/Quest{picture}.ab") is not { } address ? null
            : request.Add(name, ("id", NumberOf(server.Today)), ("resource", address), ("leftTime", server.SecondsLeftToday));

    [AddsTo(Shared.Lobby, Shared.Spin, Shared.PickGame)]
    void Tell(Request request)
    {
        if (!TakesPart(request.Player))
            return;
        Add(request, IsDoubleVip ? "doubleVipPoints" : "doubleCashBack", IsDoubleVip ? "Vip" : "CashBack")?.SetAttributeValue("multiple", 2);
        Log log = request.Player.Get<Log>();
        if (log.Day != server.Today)
            (log.Day, log.Spins, log.MegaWins, log.IsDone) = (server.Today, 0, 0, false);
        if (request.Spin is { } spin)
        {
            log.MegaWins += spin.IsWorth(MegaWin) ? 1 : 0;
            if (spin.IsGame)
                return;
            log.Spins++;
        }
        if (Runs(request.Player, Kind.Spins))
            TellProgress(request, log, "simpleQuest", "Spins", log.Spins, SpinTarget);
        else if (Runs(request.Player, Kind.MegaWins))
            TellProgress(request, log, "megawinQuest", "MegaWins", log.MegaWins, MegaWins);
    }

    /// <summary>A reward is told once, with the spin that earned it, or the one after its game.</summary>
    void TellProgress(Request request, Log log, string name, string picture, int done, int target)
    {
        if (log.IsDone || Add(request, name, picture) is not { } quest)
            return;
        log.IsDone = done >= target && request.Spin != null;
        long bonus = log.IsDone ? 100 * request.Player.Unit() : 0;
        request.Player.Pay(bonus, "Quests");
        quest.Set(("target", target), ("finish", done), ("bonus", bonus));
    }
}
