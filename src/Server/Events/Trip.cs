/*
 * Leads the player through a row of machines, one stage at a time. The handlers get the voyage
 * through Of, which also closes last week's trip and sets up the new one on the first request of a
 * week. In a stage the player chooses a difficulty, Count then adds up his spins, and PayStage
 * pays once the tasks are done. Describe reports the state after these steps.
 */
using Server.Cards;
using Server.Commerce;
using Server.Machines;
using Server.Players;

namespace Server.Events;

/// <summary>The week's trip through the seven machines that the player has opened last, with three tasks in each.</summary>
sealed class Trip(GameServer server)
{
    const int Stages = 7, CardsAtTheEnd = 6;
    /// <summary>
    /// The type under which the lobby lists the trip's machines, and the spinId by which Count
    /// knows a spin made from there.
    /// </summary>
    const string Tab = "5";

    /// <summary>The player's trip, a new one each week; null while he has none.</summary>
    public Voyage? Of(Player player)
    {
        if (server.Desk<Calendar>().EndOf(player, Calendar.Trip) is null)
            return null;
        // The week's end also tells one week's voyage from another's.
        DateTime end = server.Desk<Calendar>().WeekEnd;
        Voyage voyage = player.Get<Voyage>();
        if (voyage.Ends == end)
            return voyage;
        // A stage done but not collected goes to the inbox, before the fields below are
        // overwritten.
        if (voyage.IsStageDone)
        {
            Inbox.Gift reward = server.Desk<Inbox>().Present(player, "Your reward for a stage of the voyage!", voyage.FinishStage().Coins);
            // IsOver is read after FinishStage, so it tells whether that was the last stage.
            reward.Cards = voyage.IsOver ? CardsAtTheEnd : 0;
        }
        // Must come before the reset, while the voyage still holds last week's figures.
        server.Desk<TripRanking>().Settle(player, voyage);
        (voyage.Ends, voyage.Unit, voyage.Stage, voyage.Factor, voyage.Love) = (end, player.Unit(), 0, 0, 0);
        // Takes the seven highest machines, then puts them in rising order: with levels 1 to 10
        // open, the trip runs from 4 to 10. A player with fewer open machines gets a shorter row.
        voyage.Machines =
        [
            .. server.Desk<Catalogue>().Machines.Where(machine => machine.IsOpenTo(player.Account) && machine.Tabs.Contains(0)
                && machine.Text("upright") != "yes")
                .OrderByDescending(machine => machine.Level).Take(Stages).OrderBy(machine => machine.Level).Select(machine => machine.Id),
        ];
        return voyage;
    }

    [AddsTo(Shared.Lobby)]
    void Announce(Request request)
    {
        if (Of(request.Player) is not { } voyage)
            return;
        Catalogue catalogue = server.Desk<Catalogue>();
        request.Add("slots", ("type", Tab))
            .With(voyage.Machines.Select(id => catalogue.Find(id)).OfType<Machine>()
                .Select((machine, stage) => catalogue.Describe(request.Player, machine, stage)));
        Describe(request, voyage);
    }

    void Describe(Request request, Voyage voyage)
    {
        // One value per machine, so a short row gives short lists.
        string Stagewise(Func<int, long> value) => string.Join(',', Enumerable.Range(0, voyage.Machines.Count).Select(value));
        // Null once a difficulty is chosen or the trip is over, as there is nothing left to
        // choose.
        string? Choice(Func<int, long> value) => voyage is { Factor: 0, IsOver: false } ? string.Join(',', Voyage.Factors.Select(value)) : null;

        // In levelCoin the open stage counts with its chosen factor, or with 1 before the choice,
        // and the other stages with 1. The flag "receive" stays 0 while the stage's machine still
        // has a free spin or a pick game to play.
        request.Add("vuderEzar",
            ("type", 0),
            ("leftTime", server.SecondsUntil(server.StartOf(voyage.Ends))),
            ("http", server.AddressOf(request, "modules/vuderezar1.ab")),
            ("levelStatus", voyage.WriteStatus()),
            ("levelCoin", Stagewise(stage => voyage.CoinsOf(stage, stage == voyage.Stage ? Math.Max(1, voyage.Factor) : 1))),
            ("levelLoveNum", Stagewise(stage => Voyage.LoveOf(stage, 1))),
            ("finalBonus", voyage.FinalBonus),
            ("finalLoveNum", Voyage.FinalLove),
            ("loveNum", Choice(factor => Voyage.LoveOf(voyage.Stage, factor))),
            ("hardBonus", Choice(factor => voyage.CoinsOf(voyage.Stage, factor))),
            ("receive", IsStageOver(request.Player, voyage) ? 1 : 0));
        // Tasks wait for the choice of difficulty, which also creates their counters. Progress is
        // cut at the amount: 700 of 500 is sent as 500.
        if (voyage.Factor > 0)
            request.Element("tasks").With(voyage.Tasks().Select((task, number) => Xml.Element("task",
                ("index", number), ("content", task.Text), ("amount", task.Amount), ("progress", Math.Min(task.Amount, voyage.Progress[number])))));
    }

    /// <summary>Free spins, respins and pick games come to their end before the player is called away.</summary>
    static bool IsStageOver(Player player, Voyage voyage) => voyage.IsStageDone
        && player.Get<MachineStates>().Machines.GetValueOrDefault(voyage.Machines[voyage.Stage]) is not ({ IsNextFree: true } or { HasPickGame: true });

    /// <summary>The trip whose open stage the request is about.</summary>
    Voyage? AtStage(Request request) => Of(request.Player) is { } voyage && voyage.IsOpen(request.Number("sid")) ? voyage : null;

    [Answers("tripHard")]
    void ChooseDifficulty(Request request)
    {
        // The level becomes an index into Voyage.Factors, so anything but 0 to 2 is refused, as is
        // a request about a stage that isn't open.
        if (AtStage(request) is not { } voyage || request.Number("hardId", -1) is not (>= 0 and <= 2 and var level))
            throw request.Refuse(0);
        // The first choice holds. Asking again changes neither factor nor progress and just brings
        // the state.
        if (voyage.Factor == 0)
            (voyage.Factor, voyage.Progress) = (Voyage.Factors[level], new long[3]);
        Describe(request, voyage);
    }

    [AddsTo(Shared.Spin, Shared.PickGame)]
    void Count(Request request)
    {
        // Without a chosen factor nothing is counted, nor for a machine whose stage isn't open.
        if (request.Spin is not { } spin || AtStage(request) is not { Factor: > 0 } voyage)
            return;
        // Kept in the voyage, so that a game's win counts if the last spin before it was made from
        // the trip.
        if (!spin.IsGame)       // which doesn't say where the player has come from
            voyage.IsPlayed = request.Text("spinId") == Tab;
        if (!voyage.IsPlayed)
            return;
        // Counter 0 holds spins, 1 winning spins and 2 coins won. A spin that wins 500 makes them
        // 1, 1 and 500; a game that then wins 200 raises the last alone, to 700.
        voyage.Progress[2] += spin.Win;
        if (!spin.IsGame)
        {
            voyage.Progress[0]++;
            // Sign turns a win of whatever size into 1, and no win into 0.
            voyage.Progress[1] += Math.Sign(spin.Win);
        }
        Describe(request, voyage);
    }

    [Answers("tripBonus")]
    void PayStage(Request request)
    {
        // The tasks must be done by the server's own count; otherwise nothing is paid.
        if (AtStage(request) is not { IsStageDone: true } voyage)
            throw request.RefuseCollected();
        (long coins, int love) = voyage.FinishStage();
        // Read after FinishStage. The end of the trip brings cards in place of a next stage to
        // describe.
        if (voyage.IsOver)
            server.Desk<Packs>().Give(request, CardsAtTheEnd);
        else
            Describe(request, voyage);
        request.Player.Pay(coins, "Voyage");
        request.Add("tripBonus", ("loveNum", love), ("bonus", coins), ("levelStatus", voyage.WriteStatus()));
    }
}
