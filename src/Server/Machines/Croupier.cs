using System.Xml.Linq;
using Server.Commerce;
using Server.Machines.Features;
using Server.Machines.Features.Told;
using Server.Players;

namespace Server.Machines;

/// <summary>Plays one spin, once its stake is taken: chooses what it brings, deals the symbols, tells the game of it and pays.</summary>
sealed class Croupier(GameServer server, Request request, Machine machine, MachineState state, long stake)
{
    /// <summary>In stakes. From ten on a win has a show of its own: the game's WinTier says the same.</summary>
    const int WorthPraise = 5, WorthShow = 10;

    readonly Player m_player = request.Player;
    readonly XElement m_result = request.Element("result");
    readonly Random m_random = server.Random;
    readonly bool m_isFree = state.IsNextFree, m_isFreeSpin = state.FreeLeft > 0;

    /// <summary>What wins are counted in: the stake, also in a spin that costs nothing.</summary>
    long Unit => state.Bet * machine.Lines.Count;

    public void Play()
    {
        string asked = Ask();
        string ofFeature = machine.Feature is { } feature && (asked == machine.Text("feature") || feature.Asks.Contains(asked)) ? asked : "";
        Round? round = FindRound(asked);
        Draft? draft = round is null or { Name: "" } ? MakeDraft(asked, isPlain: round is null) : null;
        RoundSpin? told = draft?.ToSpin()
            ?? round?.Spins[state.NextSpin].Draw(machine, m_random)
            ?? machine.Feature?.Plan(machine, state, m_isFreeSpin, ofFeature, m_random);

        int boost = server.Desk<Promotions>().FactorOfWins(m_player, state.Bet);
        var deal = new Deal(machine, state.Bet, m_isFreeSpin ? state.FreeTimes : 0, told, m_random, boost);
        long ofFreeSpin = m_isFreeSpin && machine.Feature is { PlaysFreeSpins: true } ? PlayFeature(deal, ofFeature) : 0;
        long won = deal.Win + deal.Prize + (draft?.Prize ?? 0) + ofFreeSpin;

        TellSymbols(deal);
        CountFreeSpins(deal, won);
        if (deal.FreeSpins > (draft?.FreeSpins ?? 0))
            machine.Feature?.OnFreeSpins(m_result, machine, state, deal.FreeSpins, !m_isFreeSpin, m_random);
        TellFeatures(deal, told, draft);
        if (round != null)
            Advance(round, told!);

        long jackpot = PlayJackpots(deal, asked, ofFeature, isPlain: round is null);
        if (deal.FreeSpins > 0)
            state.FreeWin += jackpot;
        if (m_isFreeSpin || deal.FreeSpins > 0 && state.FreeLeft > 1 && !machine.IsConfigurable)     // the others take the win along themselves
            m_result.SetAttributeValue("freerst", $"{state.FreeAll},{state.FreeWin}");
        draft?.Settle();
        if (deal.FreeSpins > 0 && !m_isFreeSpin && !state.HasChoice)
            m_result.SetAttributeValue("multiply", state.FreeTimes);
        AddedGames.Note(m_player, state, won + jackpot);
        Pay(deal, won + jackpot, hasJackpot: jackpot + ofFreeSpin > 0 || draft is { HasJackpot: true });
    }

    // choosing

    /// <summary>What the spin has to show; empty leaves it to chance.</summary>
    string Ask()
    {
        string asked = request.Order();
        bool mayHaveAddedGame = asked == "" && !m_isFree && state is { HasPickGame: false, Bars.Running: "" };
        return mayHaveAddedGame ? server.Desk<AddedGames>().Plan(m_player, machine, state) : asked;
    }

    /// <summary>The round under way, the one asked for by name, or one that comes by chance. Other spins that go on leave no place for it.</summary>
    Round? FindRound(string asked)
    {
        if (m_isFreeSpin || state.Drawn.Count > 0 || state.Bars.Running != "")
            return null;
        if (state.Round != "")
            asked = state.Round;
        else if (asked.Contains(','))
            return new Round(asked);
        return machine.Rounds.FirstOrDefault(round => round.Name == asked)
            ?? machine.Rounds.FirstOrDefault(round => asked == "" && round.Every > 0 && m_random.Next(round.Every) == 0);
    }

    /// <summary>The spin as the machine's bars and its teller want it; null on a machine without them.</summary>
    Draft? MakeDraft(string asked, bool isPlain)
    {
        Draft? draft = machine.Bars?.Play(state, asked, server.Now, m_random);
        return isPlain && machine.Feature is Teller teller ? teller.Play(draft, machine, state, asked, server.Now, m_random) : draft;
    }

    // telling

    void TellSymbols(Deal deal)
    {
        IEnumerable<string> wins = deal.Lines.Select(win => $"{win.Line},{win.Symbol},{win.Count},{win.Coins}");
        if (deal.Scatter is { Coins: > 0 } scatter)
            wins = wins.Append(Describe(scatter));
        List<string> specials = [];
        if (deal.HasPickGame)
            specials.Add($"0,{Symbols.Bonus},{string.Join('_', deal.Find(Symbols.Bonus))}");
        if (deal is { FreeSpins: > 0, Scatter: not null })
        {
            specials.Add($"0,{deal.Scatter.Symbol},{string.Join('_', deal.Scatter.Cells)}");
            if (machine.IsConfigurable)
                m_result.SetAttributeValue("before", $"{deal.Scatter.Symbol}_{string.Join(',', deal.Scatter.Cells)}");       // announced before any win
        }

        m_result.SetAttributeValue("icons", string.Join(',', deal.Cells));
        m_result.SetAttributeValue("line", string.Join('|', wins));
        m_result.SetAttributeValue("special", string.Join('|', specials));
        LineWin[] fives = [.. deal.Lines.Where(win => win.Count == 5)];
        if (fives.Length > 0)       // "false" is counted, but not cheered: no such line pays the stake
            m_result.SetAttributeValue("five", fives.Any(win => win.Coins >= Unit));
        Reels strips = machine.ReelsFor(m_isFreeSpin);
        Anticipation.Tell(m_result, machine, strips, deal.Cells, strips.Starts, machine.Text("lights") == "yes");
    }

    string Describe(ScatterWin scatter)
    {
        if (!machine.IsConfigurable)
            return $"0,{scatter.Symbol},{string.Join('_', scatter.Cells)},{scatter.Coins}";
        // the configurable framework cheers five of a kind when a list ends on the last reel
        bool isBackwards = scatter.Cells.Length < machine.Reels.Strips.Count;
        IEnumerable<int> cells = isBackwards ? Enumerable.Reverse(scatter.Cells) : scatter.Cells;
        // the last number are the words before the symbol's picture
        return $"0,{scatter.Symbol},{string.Join('_', cells)},{scatter.Coins},{scatter.Cells.Length}";
    }

    void TellFeatures(Deal deal, RoundSpin? told, Draft? draft)
    {
        if (deal.HasPickGame)
        {
            state.WinPickGame(state.Bet);
            m_result.SetAttributeValue("game", 1);
        }
        foreach ((string name, string value) in told?.Says(Unit) ?? [])
            m_result.SetAttributeValue(name, value);
        draft?.Write(m_result);
        bool isPickedLater = m_result.Attribute("littlebonus") != null;
        Cheer((isPickedLater ? deal.Lines.Sum(line => line.Coins) : deal.Win) / Unit);
    }

    /// <summary>Praise is kept for wins that are worth it; some machines announce a big one while their reels turn.</summary>
    void Cheer(long stakes)
    {
        m_result.SetAttributeValue("hearten", stakes >= WorthPraise ? "true" : "false");
        if (stakes >= WorthShow && machine.Text("announces") == "yes")
            m_result.SetAttributeValue("breakingNews", "true");
    }

    // counting on

    /// <param name="won">All that the spin pays: it joins the total of the run that it belongs to or wins.</param>
    void CountFreeSpins(Deal deal, long won)
    {
        FreeSpinRules rules = machine.FreeSpins;
        if (m_isFreeSpin)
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
                (state.HasChoice, state.Mystery) = (true, rules.DrawMystery(m_random));
                m_result.SetAttributeValue("selfree", rules.Offer);
                m_result.SetAttributeValue("play", FreeSpinRules.Describe(state.Mystery));
                return;
            }
        }
        state.FreeLeft += deal.FreeSpins;
        state.FreeAll += deal.FreeSpins;
        if (deal.FreeSpins > 0)
            m_result.SetAttributeValue("newfree", deal.FreeSpins);
        if (m_isFreeSpin || deal.FreeSpins > 0)
            m_result.SetAttributeValue("free", m_isFreeSpin ? state.FreeLeft : state.FreeLeft - 1);     // the first one counts as under way
        if (m_isFreeSpin && state.FreeLeft == 0 && state.FreeWin >= WorthShow * Unit)
            m_result.SetAttributeValue("freeBigwin", "true");
    }

    void Advance(Round round, RoundSpin told)
    {
        state.Saved = told.Saves(Unit) ?? state.Saved;
        bool goesOn = ++state.NextSpin < round.Spins.Count;
        (state.Round, state.NextSpin) = goesOn ? (round.Name, state.NextSpin) : ("", 0);
    }

    // paying

    /// <returns>Coins won.</returns>
    long PlayJackpots(Deal deal, string asked, string ofFeature, bool isPlain)
    {
        if (m_isFree)
            return 0;
        long jackpot = server.Desk<Jackpots>().Play(m_result, machine, m_player, stake, asked);
        return isPlain ? jackpot + PlayFeature(deal, ofFeature) : jackpot;
    }

    long PlayFeature(Deal deal, string ofFeature) => machine.Feature?.Play(m_result, state, deal.Cells, Unit, ofFeature, m_random) ?? 0;

    void Pay(Deal deal, long won, bool hasJackpot)
    {
        m_player.Account.Coins += won;
        m_result.SetAttributeValue("win", deal.Win);      // jackpots and games have shows of their own
        m_result.SetAttributeValue("won", won);           // with all of those
        OfferToDouble(deal.Win);
        request.TellBalance(m_result);
        request.Spin = new(machine.Id, machine.Name, stake, won)
        {
            Unit = Unit,
            IsFree = m_isFree,
            GoesOn = state.IsNextFree,
            IsAutomatic = request.Text("auto") == bool.TrueString,
            RoundWin = m_isFreeSpin && state.FreeLeft == 0 ? state.FreeWin : 0,
            HasJackpot = hasJackpot,
            HasFiveOfAKind = m_result.Attribute("five") != null,
            IsFiveCheered = m_result.Attribute("five")?.Value == "true",
        };
        m_player.Get<MachineStates>().InRun = !request.Spin.HasTime;
    }

    void OfferToDouble(long win)
    {
        bool isOffered = machine.Text("double") == "yes" && win > 0 && !m_isFree && !state.IsNextFree && !state.HasPickGame;
        state.DoubleStake = isOffered ? win : 0;
        if (!isOffered)
            return;
        m_result.SetAttributeValue("wm", 1);
        m_result.SetAttributeValue("poker", state.LastCards.Length > 0 ? string.Join(',', state.LastCards) : null);
    }
}
