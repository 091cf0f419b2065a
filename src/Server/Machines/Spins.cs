/*
 * Settles what a spin costs before the reels are drawn, and opens the choice of free spins. A spin
 * request passes from the machine's lookup through a waiting choice to the stake, which is 0 when
 * something free waits, and a Croupier then plays it. Both handlers work on the same MachineState,
 * kept for each player and machine, so a choice offered by one is still there when the other takes
 * it. Requests that don't fit are refused by throwing.
 */
using Server.Machines.Features.Told;

namespace Server.Machines;

/// <summary>Answers a spin, and the choice of free spins that waits between two.</summary>
sealed class Spins(GameServer server)
{
    const int Refused = 0, TooFewCoins = 20001, Locked = 20004, LockedByFacebook = 20005, LockedByVip = 20006;

    [Answers(Shared.Spin)]
    void Play(Request request)
    {
        (Machine machine, MachineState state) = Find(request);
        // Such a request only asks about the bars: it returns before the last answer is cleared or
        // a stake is taken.
        if (request.Text("task") == "true")
        {
            request.Element("result").SetAttributeValue("play", machine.Bars?.Query(state, request.Number("bet"), server.Now) ?? "48:");
            return;
        }
        request.Player.Get<MachineStates>().Played = machine.Id;
        // Must come before the stake is reckoned: a round name left in the state makes IsNextFree
        // true, so the spin would cost nothing.
        LeaveLostRound(machine, state);
        state.Answer = "";
        if (state.HasChoice)
            Choose(machine, state, request.Int("selFree", 1));
        state.ChosenJackpot = request.Int("selJackpot", state.ChosenJackpot);      // told once
        bool expectsFree = request.Text("free") == bool.TrueString;     // another window of the player's may have played it
        // The choice is settled by now, so its spins count as free here. A game that expects a
        // free spin when none waits is refused rather than charged.
        long stake = state.IsNextFree ? 0 : expectsFree ? throw server.Desk<Catalogue>().RefusePlayed(request) : TakeStake(request, machine, state);
        new Croupier(server, request, machine, state, stake).Play();
    }

    (Machine, MachineState) Find(Request request)
    {
        Machine machine = server.Desk<Catalogue>().Find(request.Int("sid")) ?? throw request.Refuse(Refused);
        return (machine, request.Player.Get<MachineStates>().Of(machine));
    }

    /// <summary>The player had left in a round that the book no longer has.</summary>
    static void LeaveLostRound(Machine machine, MachineState state)
    {
        if (state.Round != "" && machine.Feature is not Teller && machine.Rounds.All(round => round.Name != state.Round))
            (state.Round, state.NextSpin, state.Saved) = ("", 0, "");
    }

    long TakeStake(Request request, Machine machine, MachineState state)
    {
        Account account = request.Player.Account;
        long bet = request.Number("bet");
        if (!machine.IsOpenTo(account) && !server.Desk<Players.EarlyAccess>().Opens(request.Player, machine))
            throw account.Level < machine.OpensAt(account) ? request.Refuse(Locked, $"{machine.OpensAt(account)}")
                : request.Refuse(machine.Asks == Condition.Facebook ? LockedByFacebook : LockedByVip);
        // All checks throw before coins are taken, so a refused bet leaves the balance as it was.
        if (request.Number("line") != machine.Lines.Count || !machine.Takes(bet, account.Level))
            throw request.Refuse(Refused);
        long stake = bet * machine.Lines.Count;
        if (account.Coins < stake)
            throw Broke(request, account.Coins);
        account.Coins -= stake;
        state.Bet = bet;
        // The shared bet is kept without the machine's factor: with LineTimes 2, a bet of 100 is
        // remembered as 50.
        if (!machine.HasOwnBets)
            request.Player.Get<MachineStates>().Bet = bet / machine.LineTimes;
        return stake;
    }

    /// <summary>The game then offers coins.</summary>
    RefusedException Broke(Request request, long coins)
    {
        RefusedException refusal = request.Refuse(TooFewCoins, coins.ToString());
        refusal.Beside.AddRange(server.Desk<Commerce.Shop>().ForEmptyPurse(request.Player));
        return refusal;
    }

    static void Choose(Machine machine, MachineState state, int number)
    {
        (int Spins, int Times)[] choices = machine.FreeSpins.Choices;
        // With three choices, number 4 takes the mystery: {10, 2, 3} gives 10 spins at 6 times.
        // Without a mystery, 4 is clamped to the third choice.
        bool isMystery = number > choices.Length && state.Mystery.Length == 3;
        (state.FreeLeft, state.FreeTimes) = isMystery
            ? (state.Mystery[0], state.Mystery[1] * state.Mystery[2])
            : choices[Math.Clamp(number, 1, choices.Length) - 1];
        (state.HasChoice, state.FreeAll) = (false, state.FreeLeft);
    }

    /// <summary>Choices that wait, asked for between spins.</summary>
    [Answers("selfree")]
    void Offer(Request request)
    {
        (Machine machine, MachineState state) = Find(request);
        // Takes one saved bet off the list only when nothing free waits. HasChoice then holds, so
        // asking again repeats the same offer and uses up no further bet.
        if (state is { IsNextFree: false, Bars.SavedBets: [var bet, .. var others] })
        {
            (state.HasChoice, state.Bet, state.Bars.SavedBets, state.FreeWin) = (true, bet, others, 0);
            state.Mystery = machine.FreeSpins.DrawMystery(server.Random);
        }
        if (!state.HasChoice)
            throw request.Refuse(Refused);
        request.Add("result", ("selfree", machine.FreeSpins.Offer), ("play", FreeSpinRules.Describe(state.Mystery)));
    }
}
