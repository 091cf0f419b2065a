using System.Xml.Linq;
using Server.Machines.Features.Told;

namespace Server.Machines;

/// <summary>Answers a spin: takes the stake, draws the symbols, pays the wins and tells the game.</summary>
sealed class Spins(GameServer server)
{
    /// <summary>In stakes. From ten on a win has a show of its own.</summary>
    const int WorthPraise = 5;

    const int Refused = 0, TooFewCoins = 20001, Locked = 20004, LockedByFacebook = 20005, LockedByVip = 20006;

    [Answers(Shared.Spin)]
    void Play(Request request)
    {
        Machine machine = server.Desk<Catalogue>().Find(request.Int("sid")) ?? throw request.Refuse(Refused);
        Player player = request.Player;
        MachineState state = player.Get<MachineStates>().Of(machine);
        if (request.Text("task") == "true")
        {
            request.Element("result").SetAttributeValue("play", machine.Bars?.Query(state, server.Now) ?? "48:");
            return;
        }
        if (state.Round != "" && machine.Feature is not Teller && machine.Rounds.All(round => round.Name != state.Round))
            (state.Round, state.NextSpin, state.Saved) = ("", 0, "");       // left in a round that the book no longer has
        state.Answer = "";
        if (state.HasChoice)
            Choose(machine, state, request.Int("selFree", 1));
        state.ChosenJackpot = request.Int("selJackpot", -1);
        bool isFree = state.IsNextFree, isFreeSpin = state.FreeLeft > 0;
        long stake = isFree ? 0 : TakeStake(request, machine, state);

        string asked = request.Order();
        if (asked == "" && !isFree && state is { HasPickGame: false, Bars.Running: "" })
            asked = server.Desk<AddedGames>().Plan(player, machine, state.Bet);
        string ofFeature = machine.Feature != null && (asked == machine.Text("feature") || machine.Feature.Asks.Contains(asked)) ? asked : "";
        Round? round = isFreeSpin || state.Drawn.Count > 0 || state.Bars.Running != "" ? null : FindRound(machine, state, asked);
        Draft? draft = round is { Name: not "" } ? null : machine.Bars?.Play(state, asked, server.Now, server.Random);
        if (round is null && machine.Feature is Teller teller)
            draft = teller.Play(draft, machine, state, asked, server.Now, server.Random);
        RoundSpin? told = draft?.ToSpin() ?? round?.Spins[state.NextSpin].Draw(machine, server.Random)
            ?? machine.Feature?.Plan(machine, state, isFreeSpin, ofFeature, server.Random);
        var deal = new Deal(machine, state.Bet, isFreeSpin ? state.FreeTimes : 0, told, server.Random,
            server.Desk<Commerce.Promotions>().Factor(player, Commerce.Promotions.DoubleWins));
        long prize = deal.Prize + (draft?.Prize ?? 0);
        state.DoubleStake = 0;

        XElement result = request.Element("result");
        Tell(result, machine, deal);
        CountFreeSpins(result, machine, state, deal, deal.Win + prize, isFreeSpin, server.Random);
        if (deal.FreeSpins > (draft?.FreeSpins ?? 0))
            machine.Feature?.OnFreeSpins(result, state, deal.FreeSpins, !isFreeSpin, server.Random);
        if (deal.HasPickGame)
        {
            state.HasPickGame = true;
            result.SetAttributeValue("game", 1);
        }
        foreach ((string name, string value) in told?.Says(state.Bet * machine.Lines.Count) ?? [])
            result.SetAttributeValue(name, value);
        draft?.Write(result);
        long inSight = result.Attribute("littlebonus") is null ? deal.Win : deal.Lines.Sum(line => line.Coins);      // the rest has yet to be picked
        Cheer(result, machine, inSight / (state.Bet * machine.Lines.Count));
        if (round != null)
            Advance(state, round, told!, state.Bet * machine.Lines.Count);
        long jackpot = isFree ? 0 : server.Desk<Jackpots>().Play(result, machine, player, stake, asked);
        if (!isFree && round is null)
            jackpot += machine.Feature?.Play(result, state, deal.Cells, stake, ofFeature, server.Random) ?? 0;
        bool hasJackpot = jackpot > 0 || draft is { HasJackpot: true };
        if (deal.FreeSpins > 0)
            state.FreeWin += jackpot;
        draft?.Settle();
        AddedGames.Note(player, state);
        long won = deal.Win + prize + jackpot;
        player.Account.Coins += won;
        result.SetAttributeValue("win", deal.Win);      // a jackpot has its own show
        if (machine.Text("double") == "yes" && deal.Win > 0 && !isFree && !state.IsNextFree && !state.HasPickGame)
        {
            state.DoubleStake = deal.Win;
            result.SetAttributeValue("wm", 1);
            result.SetAttributeValue("poker", state.LastCards.Length > 0 ? string.Join(',', state.LastCards) : null);
        }
        request.TellBalance(result);
        request.Spin = new(machine.Id, machine.Name, stake, won)
        {
            IsFree = isFree,
            GoesOn = state.IsNextFree,
            RoundWin = isFreeSpin && state.FreeLeft == 0 ? state.FreeWin : 0,
            HasJackpot = hasJackpot,
            HasFiveOfAKind = result.Attribute("five") != null,
        };
    }

    long TakeStake(Request request, Machine machine, MachineState state)
    {
        Account account = request.Player.Account;
        long bet = request.Number("bet");
        if (!machine.IsOpenTo(account) && !server.Desk<Players.EarlyAccess>().Opens(request.Player, machine))
            throw request.Refuse(account.Level < machine.Level ? Locked : machine.Asks == Condition.Facebook ? LockedByFacebook : LockedByVip);
        if (request.Number("line") != machine.Lines.Count || !machine.Takes(bet, account.Level))
            throw request.Refuse(Refused);
        long stake = bet * machine.Lines.Count;
        if (account.Coins < stake)
            throw Broke(request, account.Coins);
        account.Coins -= stake;
        state.Bet = bet;
        return stake;
    }

    /// <summary>The game then offers coins.</summary>
    RefusedException Broke(Request request, long coins)
    {
        RefusedException refusal = request.Refuse(TooFewCoins, coins.ToString());
        refusal.Beside.AddRange(server.Desk<Commerce.Shop>().ForEmptyPurse(request.Player));
        return refusal;
    }

    /// <summary>The round under way, the one asked for by name, or one that comes by chance.</summary>
    Round? FindRound(Machine machine, MachineState state, string asked)
    {
        if (state.Round != "")
            asked = state.Round;
        else if (asked.Contains(','))
            return new Round(asked);
        return machine.Rounds.FirstOrDefault(round => round.Name == asked)
            ?? machine.Rounds.FirstOrDefault(round => round.Every > 0 && server.Random.Next(round.Every) == 0);
    }

    static void Tell(XElement result, Machine machine, Deal deal)
    {
        IEnumerable<string> wins = deal.Lines.Select(win => $"{win.Line},{win.Symbol},{win.Count},{win.Coins}");
        if (deal.Scatter is { Coins: > 0 } scatter)
        {
            // the configurable framework cheers five of a kind when a list ends on the last reel
            bool backwards = machine.IsConfigurable && scatter.Cells.Length < machine.Reels.Strips.Count;
            wins = wins.Append($"0,{scatter.Symbol},{string.Join('_', backwards ? Enumerable.Reverse(scatter.Cells) : scatter.Cells)},{scatter.Coins}"
                + (machine.IsConfigurable ? $",{scatter.Cells.Length}" : ""));       // the words before the symbol's picture
        }
        List<string> specials = [];
        if (deal.HasPickGame)
            specials.Add($"0,{Symbols.Bonus},{string.Join('_', deal.Find(Symbols.Bonus))}");
        if (deal is { FreeSpins: > 0, Scatter: not null })
        {
            specials.Add($"0,{deal.Scatter.Symbol},{string.Join('_', deal.Scatter.Cells)}");
            if (machine.IsConfigurable)
                result.SetAttributeValue("before", $"{deal.Scatter.Symbol}_{string.Join(',', deal.Scatter.Cells)}");       // announced before any win
        }

        result.SetAttributeValue("icons", string.Join(',', deal.Cells));
        result.SetAttributeValue("line", string.Join('|', wins));
        result.SetAttributeValue("special", string.Join('|', specials));
        if (deal.Lines.Any(win => win.Count == machine.Reels.Strips.Count))
            result.SetAttributeValue("five", "true");
        Anticipation.Tell(result, deal.Cells, machine.Reels.Starts, machine.Text("lights") == "yes");
    }

    /// <summary>Praise is kept for wins that are worth it; some machines announce a big one while their reels turn.</summary>
    static void Cheer(XElement result, Machine machine, long stakes)
    {
        result.SetAttributeValue("hearten", stakes >= WorthPraise ? "true" : "false");
        if (stakes >= 10 && machine.Text("announces") == "yes")
            result.SetAttributeValue("breakingNews", "true");
    }

    static void Choose(Machine machine, MachineState state, int number)
    {
        (int Spins, int Times)[] choices = machine.FreeSpins.Choices;
        (state.FreeLeft, state.FreeTimes) = number > choices.Length && state.Mystery is [var spins, var left, var right] ? (spins, left * right)
            : choices[Math.Clamp(number, 1, choices.Length) - 1];
        (state.HasChoice, state.FreeAll) = (false, state.FreeLeft);
    }

    /// <summary>Choices that wait, asked for between spins.</summary>
    [Answers("selfree")]
    void Offer(Request request)
    {
        Machine machine = server.Desk<Catalogue>().Find(request.Int("sid")) ?? throw request.Refuse(Refused);
        MachineState state = request.Player.Get<MachineStates>().Of(machine);
        if (state is { IsNextFree: false, Bars.SavedBets: [var bet, .. var others] })
        {
            (state.HasChoice, state.Bet, state.Bars.SavedBets, state.FreeWin) = (true, bet, others, 0);
            state.Mystery = machine.FreeSpins.DrawMystery(server.Random);
        }
        if (!state.HasChoice)
            throw request.Refuse(Refused);
        request.Add("result", ("selfree", machine.FreeSpins.Offer), ("play", FreeSpinRules.Describe(state.Mystery)));
    }

    /// <param name="won">All that the spin pays: it joins the total of the run that it belongs to or wins.</param>
    static void CountFreeSpins(XElement result, Machine machine, MachineState state, Deal deal, long won, bool isFreeSpin, Random random)
    {
        FreeSpinRules rules = machine.FreeSpins;
        if (isFreeSpin)
        {
            state.FreeLeft--;
            state.FreeWin += won;
        }
        else
        {
            // the game pays the spin that has won the run with it
            (state.FreeAll, state.FreeWin, state.FreeTimes) = (0, deal.FreeSpins > 0 ? won : 0, rules.Times);
            if (deal.FreeSpins > 0 && rules.Choices.Length > 0)
            {
                (state.HasChoice, state.Mystery) = (true, rules.DrawMystery(random));
                result.SetAttributeValue("selfree", rules.Offer);
                result.SetAttributeValue("play", FreeSpinRules.Describe(state.Mystery));
                return;
            }
        }
        state.FreeLeft += deal.FreeSpins;
        state.FreeAll += deal.FreeSpins;
        if (deal.FreeSpins > 0)
            result.SetAttributeValue("newfree", deal.FreeSpins);
        if (isFreeSpin || deal.FreeSpins > 0)
            result.SetAttributeValue("free", isFreeSpin ? state.FreeLeft : state.FreeLeft - 1);     // the first one counts as under way
        if (isFreeSpin)
            result.SetAttributeValue("freerst", $"{state.FreeAll},{state.FreeWin}");
        if (isFreeSpin && state.FreeLeft == 0)
            result.SetAttributeValue("freeBigwin", "true");
    }

    static void Advance(MachineState state, Round round, RoundSpin told, long stake)
    {
        state.Saved = told.Saves(stake) ?? state.Saved;
        bool goesOn = ++state.NextSpin < round.Spins.Count;
        (state.Round, state.NextSpin) = goesOn ? (round.Name, state.NextSpin) : ("", 0);
    }
}
