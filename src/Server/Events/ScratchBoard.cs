/*
 * Takes a token for a scratch card, draws one of three results, and pays its coins or adds its
 * cards. The board is drawn last, so that it shows the tokens left after both.
 */
using System.Xml.Linq;
using Server.Players;

namespace Server.Events;

/// <summary>Scratch cards: each holds coins, more cards or a turn on a small slot.</summary>
sealed class ScratchBoard(GameServer server) : TokenEvent<ScratchBoard.ScratchCards>(server, Calendar.Scratch, "scratch", 2)
{
    /// <summary>
    /// Prizes of the slot, in the player's units.
    /// </summary>
    static readonly int[] s_slot = [15, 20, 30, 60];

    public sealed class ScratchCards : TokenPurse;

    protected override (string Board, string Progress, string Tokens) Names => ("scratchRich", "scratchProgress", "scratchNum");

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request) => AddNews(request);

    protected override void Describe(Player player, ScratchCards cards, XElement board) => board.Set(("type", 0));

    [Answers("scratchResult")]
    void Scratch(Request request)
    {
        if (Spend(request) is not { } cards)
            return;
        long unit = request.Player.Unit(), coins = Random.Next(15, 21) * unit;
        // An index into s_slot. Of ten draws, five mean coins, two mean 2 more cards and three the
        // slot. With a unit of 100 and a stop of 2 the slot reads "3-1500,2000,3000,6000-2" and
        // pays 3000.
        int stop = Random.Next(s_slot.Length);
        (string result, long won, int more) = Random.Next(10) switch
        {
            < 5 => ($"1-{coins}", coins, 0),
            < 7 => ("2-2", 0, 2),
            _ => ($"3-{string.Join(',', s_slot.Select(units => units * unit))}-{stop}", s_slot[stop] * unit, 0),
        };
        cards.Tokens += more;
        request.Player.Pay(won, "Scratch cards");
        request.Add("result", ("bonus", won), ("scratchRes", result));
        AddBoard(request, Names.Board);
    }
}
