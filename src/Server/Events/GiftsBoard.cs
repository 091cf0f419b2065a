/*
 * Lets the player spend tokens on closed gifts until the level's big prize turns up, which leads
 * to the next level. Pick draws what a gift holds, pays it and moves the level on; Describe then
 * fixes the new level's prize and draws it. Both work on the player's GiftLevel.
 */
using System.Xml.Linq;
using Server.Players;

namespace Server.Events;

/// <summary>Levels of gifts, one of which holds the level's big prize. The last level pays a final prize on top, and all begins anew.</summary>
sealed class GiftsBoard(GameServer server) : TokenEvent<GiftsBoard.GiftLevel>(server, Calendar.Gifts, "thanksgivingday", 4, themes: 2)
{
    const int Nothing = 1, SmallPrize = 2, BigPrize = 3;

    static readonly int[] s_gifts = [4, 6, 8, 10, 12];

    public sealed class GiftLevel : TokenPurse
    {
        /// <summary>The level that is played, from 0.</summary>
        public int Level;
        /// <summary>
        /// Indexes of the gifts opened on this level; Pick lets none in twice.
        /// </summary>
        public List<int> Opened = [];

        /// <summary>Fixed when the level begins: the game pays what it has shown.</summary>
        public long Prize;
    }

    protected override (string Board, string Progress, string Tokens) Names => ("santaGift", "santaProgress", "pickNum");

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request) => AddNews(request);

    protected override void Describe(Player player, GiftLevel level, XElement board)
    {
        // Zero marks a new level. The prize grows from 20 units on the first level to 100 on the
        // fifth.
        if (level.Prize == 0)
            level.Prize = 20 * (level.Level + 1) * player.Unit();
        board.Set(("type", ThemeOf(player)), ("step", level.Level + 1), ("stepBonus", level.Prize),
            ("opState", string.Join(',', Enumerable.Range(0, s_gifts[level.Level]).Select(gift => level.Opened.Contains(gift) ? 1 : 0))));
    }

    [Answers("santaPick")]
    void Pick(Request request)
    {
        Player player = request.Player;
        long gift = request.Number("index", -1);
        // The check runs before a token is taken, so a wrong or opened gift costs nothing and just
        // brings the board again. The range is tested before the cast to int.
        if (Spend(request, level => gift >= 0 && gift < s_gifts[level.Level] && !level.Opened.Contains((int)gift)) is not { } level)
            return;
        (int kind, long coins) = Random.Next(s_gifts[level.Level] - level.Opened.Count) == 0 ? (BigPrize, level.Prize)
            : Random.Next(2) == 0 ? (SmallPrize, Random.Next(12, 16) * player.Unit()) : (Nothing, 0);
        // Added after the draw, which counts the gifts still closed. With 4 gifts and 3 opened it
        // calls Next(1), which is 0, so the last gift surely holds the big prize.
        level.Opened.Add((int)gift);
        if (kind == BigPrize)
            (level.Level, level.Opened, level.Prize) = ((level.Level + 1) % s_gifts.Length, [], 0);

        // A big prize that leaves the level at 0 has just wrapped round from the last one.
        long final = kind == BigPrize && level.Level == 0 ? 150 * player.Unit() : 0;
        player.Pay(coins + final, "Gift picking");
        if (final > 0)
            GivePack(request, 6);
        request.Add("result", ("pickRes", $"{kind}-{coins}"), ("bonus", coins), ("finalBonus", final));
        // Drawn last, as this sets the prize of a level just begun.
        AddBoard(request, Names.Board);
    }
}
