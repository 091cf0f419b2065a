using System.Xml.Linq;

namespace Server.Machines;

/// <summary>Games that a spin has won: picking boxes, and doubling the win or losing it.</summary>
sealed class BonusGames(GameServer server)
{
    [Answers(Shared.PickGame)]
    void Pick(Request request)
    {
        Machine machine = server.Desk<Catalogue>().Find(request.Int("sid")) ?? throw request.Refuse(0);
        MachineState state = request.Player.Get<MachineStates>().Of(machine);
        if (!state.HasPickGame && state.Answer != "")
        {
            request.Root = XElement.Parse(state.Answer);
            request.TellBalance(request.Root, "gold");
            return;
        }
        if (!state.HasPickGame)
            throw server.Desk<Catalogue>().RefusePlayed(request, code: 0);
        long stake = (state.PickBet > 0 ? state.PickBet : state.Bet) * machine.Lines.Count;
        (state.HasPickGame, state.PickBet) = (false, 0);
        PickGame game = machine.Picks!.Play(server.Random, stake);
        request.Player.Account.Coins += game.Win;
        request.Spin = new(machine.Id, machine.Name, 0, game.Win) { Unit = stake, IsGame = true };
        request.Root = Xml.Element("result",
            ("num", game.Content),
            ("endFlag", game.LastPick),
            ("numFlag", game.Picks),
            ("win", game.Win));
        state.Answer = request.Root.ToString();
        request.TellBalance(request.Root, "gold");
    }

    /// <summary>The next card has the colour that was named (choices 1 and 2) or the suit (3 to 6).</summary>
    [Answers("wm")]
    void Double(Request request)
    {
        Machine machine = server.Desk<Catalogue>().Find(request.Int("sid")) ?? throw request.Refuse(0);
        MachineState state = request.Player.Get<MachineStates>().Of(machine);
        long choice = request.Number("type");
        if (state.DoubleStake <= 0 || state.DoubleStake > request.Player.Account.Coins || choice is < 1 or > 6)
            throw request.Refuse(0);        // he may have lost the win elsewhere since
        int card = server.Random.Next(4) + 1;
        bool isRight = choice <= 2 ? (card + 1) / 2 == choice : card == choice - 2;
        long won = isRight ? state.DoubleStake * (choice <= 2 ? 1 : 3) : -state.DoubleStake;
        request.Player.Account.Coins += won;
        state.DoubleStake += won;
        state.LastCards = [card, .. state.LastCards.Take(1)];
        request.Add("result", ("wm", isRight ? "true" : "false"), ("poker", card));
    }
}
