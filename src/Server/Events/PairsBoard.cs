/*
 * Runs a game of finding twins, in which turning a card costs a token and found pairs earn boxes
 * of coins. Flip compares two cards, notes found faces and turns the page; Claim pays the boxes.
 * Describe deals the pages when there are none or when all boxes are claimed, so both handlers
 * finish their changes before they draw the board.
 */
using System.Xml.Linq;
using Server.Players;

namespace Server.Events;

/// <summary>Pages of cards that lie in pairs. Half a page earns a box, the whole page another; when all are claimed the cards are dealt anew.</summary>
sealed class PairsBoard(GameServer server) : TokenEvent<PairsBoard.PairsDeal>(server, Calendar.Pairs, "vezazevodevi", 10)
{
    /// <summary>
    /// Must be no less than the largest page's pairs, as Shuffle takes a different face for each
    /// pair.
    /// </summary>
    const int Faces = 12;

    static readonly int[] s_pairs = [4, 6, 9, 9];

    public sealed class PairsDeal : TokenPurse
    {
        public List<int[]> Pages = [];
        public int Page;

        /// <summary>Faces found on the player's page, and the card that waits for its twin.</summary>
        public List<int> Found = [];
        public int? Open;

        public List<int> Claimed = [];
        /// <summary>
        /// The player's unit at the time of the deal, which keeps the boxes' prizes steady until
        /// the next one.
        /// </summary>
        public long Unit;
    }

    protected override (string Board, string Progress, string Tokens) Names => ("vezazevOdevi", "matchProgress", "movesCount");

    [AddsTo(Shared.Lobby, Shared.Spin)]
    void Tell(Request request) => AddNews(request);

    /// <summary>
    /// Boxes 2n and 2n + 1 belong to page n, for its half and its whole. Box 5 is the whole of page
    /// 2: 30 * 3, or 90 units.
    /// </summary>
    static long PrizeOf(PairsDeal deal, int box) => (box % 2 == 0 ? 15 : 30) * (1 + box / 2) * deal.Unit;

    /// <summary>
    /// Found covers the current page alone, so earlier pages count as full and later ones as empty.
    /// With 9 pairs, 4 found give 0.44 and 5 give 0.56, so the half box is ready at the fifth.
    /// </summary>
    static float DoneOf(PairsDeal deal, int page) => page < deal.Page ? 1 : page > deal.Page ? 0 : deal.Found.Count / (float)s_pairs[page];

    /// <summary>0 not earned, 1 ready, 2 claimed.</summary>
    static int StateOfBox(PairsDeal deal, int box) => deal.Claimed.Contains(box) ? 2 : DoneOf(deal, box / 2) >= (box % 2 + 1) / 2f ? 1 : 0;

    /// <summary>0 face down, 1 face up, 2 matched.</summary>
    static int StateOfCard(PairsDeal deal, int page, int card) =>
        page != deal.Page ? (page < deal.Page ? 2 : 0) : deal.Found.Contains(deal.Pages[page][card]) ? 2 : deal.Open == card ? 1 : 0;

    protected override void Describe(Player player, PairsDeal deal, XElement board)
    {
        // Open needs no reset: the match that completes the last page has already cleared it.
        if (deal.Pages.Count == 0 || deal.Claimed.Count == 2 * s_pairs.Length)
            (deal.Pages, deal.Page, deal.Found, deal.Claimed, deal.Unit) = ([.. s_pairs.Select(Shuffle)], 0, [], [], player.Unit());
        board.Set(("curPage", deal.Page + 1), ("stepProgess", DoneOf(deal, deal.Page)),
            ("cardPlace", string.Join('|', deal.Pages.Select((faces, page) =>
                string.Join(',', faces.Select((face, card) => $"{card}-{face}-{StateOfCard(deal, page, card)}"))))),
            ("boxInfos", string.Join(',', Enumerable.Range(0, 2 * s_pairs.Length).Select(box => $"{box}-{PrizeOf(deal, box)}-{StateOfBox(deal, box)}"))));
    }

    int[] Shuffle(int pairs) =>
        [.. Enumerable.Range(1, Faces).OrderBy(_ => Random.Next()).Take(pairs).SelectMany(face => (int[])[face, face]).OrderBy(_ => Random.Next())];

    [Answers("flipCard")]
    void Flip(Request request)
    {
        long asked = request.Number("index", -1);
        // Only a card that lies face down will do, so an open card can't be matched with itself.
        // The pages exist by now, since the first tokens come with the lobby's board, which deals
        // them.
        if (Spend(request, deal => asked >= 0 && asked < deal.Pages[deal.Page].Length && StateOfCard(deal, deal.Page, (int)asked) == 0) is not { } deal)
            return;
        (int card, int? first, int[] faces) = ((int)asked, deal.Open, deal.Pages[deal.Page]);
        bool isMatch = first != null && faces[first.Value] == faces[card];
        // A first card stays open; a second one ends the try, match or not.
        deal.Open = first is null ? card : null;
        if (isMatch)
            deal.Found.Add(faces[card]);
        // The last page stays current when full, as there is no page after it to index.
        if (DoneOf(deal, deal.Page) == 1 && deal.Page < s_pairs.Length - 1)
            (deal.Page, deal.Found) = (deal.Page + 1, []);
        AddBoard(request, "result").Set(("isMatch", isMatch ? 1 : 0), ("matchIndexs", first is null ? "" : $"{first},{card}"));
    }

    [Answers("getMatchReward")]
    void Claim(Request request)
    {
        PairsDeal deal = request.Player.Get<PairsDeal>();
        // Refuses boxes not yet earned as well as claimed ones. Before the first deal there are no
        // pages, so any number is out of range.
        if (request.Number("index", -1) is not (>= 0 and var box) || box >= 2 * deal.Pages.Count || StateOfBox(deal, (int)box) != 1)
            throw request.RefuseCollected();
        deal.Claimed.Add((int)box);
        request.Player.Pay(PrizeOf(deal, (int)box), "Pairs");
        if (box == 2 * s_pairs.Length - 1)
            GivePack(request, 6);
        // Comes after the payment, because the eighth claim makes Describe deal anew, with no
        // claims and a fresh unit.
        AddBoard(request, "result");
    }
}
