/*
 * Runs the card-matching board from the record in Settings.vezazevOdeviData. A click on a card
 * spends a move, FlipCardCallback stores the reply, and ShowPair plays the outcome before it frees
 * the clicks. Boxes are claimed by a click or by AutoClickBoxCheck, and GetMatchRewordCallback
 * pays them. The player may leaf through all pages, so the page in view and the player's own are
 * kept apart, and only cards on the latter take clicks.
 */
using System.Xml;

namespace Game.Events.Pairs;

/// <summary>The card-matching board: each move turns a card, and the pairs of a page fill a bar with two boxes on it.</summary>
public class VezazevOdevi_pre : EventBoard
{
    /// <summary>
    /// Up to 12 cards use the big layout, 13 or more the small one.
    /// </summary>
    const int MostBigCards = 12;

    /// <summary>States of a box.</summary>
    const int Ready = 1, Claimed = 2;

    public Node pageBig = null!, pageSmall = null!, lockState = null!, box0 = null!, box1 = null!;
    public Slider barProgess = null!;
    public Label pageNumber = null!;
    public Template alert_winCoins_prefab = null!;

    /// <summary>
    /// An item's index is the card's position in the record, and also the index sent to the server.
    /// </summary>
    List<VezazevOdeviIconItem_pre> _curItems = [];

    /// <summary>The page that shows, and the one the player is on.</summary>
    int _curPage, _curStepPage;

    /// <summary>The page that shows is done; the next follows when both of its boxes are claimed.</summary>
    bool _changePageAfterGetReword;

    protected override TokenEvent Event => TokenEvent.Pairs;

    static VezazevOdeviData Record => Settings.vezazevOdeviData;

    /// <summary>
    /// Follows the page in view, so it is of use only after UpdatePageView has set _curPage.
    /// </summary>
    int[] Boxes => BoxesOf(_curPage);

    /// <summary>The player's page, or a finished one on which a box still waits.</summary>
    static int PageToShow => Enumerable.Range(1, Record.curPage)
        .FirstOrDefault(page => BoxesOf(page).Any(box => Record.GetBoxState(box) == Ready), Record.curPage);

    /// <summary>
    /// Boxes are numbered from 0 through all pages, two to a page: page 1 has 0 and 1, page 3 has 4
    /// and 5.
    /// </summary>
    static int[] BoxesOf(int page) => [2 * page - 2, 2 * page - 1];

    protected override void Init()
    {
        base.Init();
        CheckTipsShow(GlobalDB.VezazevOdevi_PlayTips);
        // Offers a box that was already waiting when the board opened.
        AutoClickBoxCheck();
    }

    protected override void BatchUpdate()
    {
        base.BatchUpdate();
        // Must be set before UpdatePageView, which compares the page with it for the clicks, the
        // lock and the bar.
        _curStepPage = Record.curPage;
        UpdatePageView(PageToShow);
        // Must come after UpdatePageView, which clears the flag. Another page than the player's
        // shows here only because a box waits on it, so the change of page is still due.
        _changePageAfterGetReword = _curPage != _curStepPage;
    }

    void UpdatePageView(int page)
    {
        (_curPage, _changePageAfterGetReword) = (page, false);
        // A page without information counts as one without cards, which hides every item.
        Dictionary<int, int[]> cards = Record.GetPageInfo(page) ?? [];
        pageBig.SetActive(cards.Count <= MostBigCards);
        pageSmall.SetActive(cards.Count > MostBigCards);
        Node layout = pageBig.ActiveSelf ? pageBig : pageSmall;
        _curItems = layout.GetAllInChildren<VezazevOdeviIconItem_pre>();
        string back = page switch { 4 => "chengsepa", 3 => "zisepa", 2 => "lanse", _ => "luse" };
        foreach ((int position, VezazevOdeviIconItem_pre item) in _curItems.Index())
        {
            // Places beyond the page's cards are hidden; for them card is null and Show is
            // skipped.
            item.Node.SetActive(cards.TryGetValue(position, out int[]? card));
            if (card != null)
                item.Show(card[0], card[1], back, page == _curStepPage ? () => OnIconClick(position) : null);
        }
        layout.Get<Grid>()!.RepositionNow();
        lockState.SetActive(_curStepPage < page);
        pageNumber.Text = $"{page}/{Record.pageInfosDic.Count}";
        // The record has progress for the player's page alone: earlier pages show a full bar,
        // later ones an empty bar.
        barProgess.Value = page == _curStepPage ? Record.rewordProgess : page < _curStepPage ? 1 : 0;
        CheckBoxClickState();
    }

    /// <summary>
    /// The pages form a ring: the last comes before page 1, and page 1 after the last.
    /// </summary>
    public void OnPrePageBtnClick() => TurnPage(_curPage > 1 ? _curPage - 1 : Record.pageInfosDic.Count);

    public void OnNextPageBtnClick() => TurnPage(_curPage < Record.pageInfosDic.Count ? _curPage + 1 : 1);

    void TurnPage(int page)
    {
        UpdatePageView(page);
        Play("PageChangeClip");
    }

    void OnIconClick(int position)
    {
        VezazevOdeviIconItem_pre card = _curItems[position];
        // The card turns without waiting for the reply; TurnBack is handed over to undo that.
        if (Spend("flipCard", "FlipCardClip", FlipCardCallback, card.TurnBack, ("index", position)))
            card.TurnFront();
    }

    void FlipCardCallback(string xml, XmlDocument? document)
    {
        Record.UpdateByFlipCardRespond(xml, document);
        UpdateCount();
        // The record may have moved on to the next page with this reply. _curStepPage still holds
        // the old one, so the comparison must come before the next line.
        _changePageAfterGetReword = _curStepPage != Record.curPage;
        _curStepPage = Record.curPage;
        // When the page is done, the record's progress belongs to the next page, so the bar in
        // view is filled to 1 instead.
        Node.Vary(barProgess.Value, _changePageAfterGetReword ? 1 : Record.rewordProgess, 0.5f, value => barProgess.Value = value);
        // "3,7" gives the cards at positions 3 and 7. A position outside the list gives null,
        // which OfType drops.
        List<VezazevOdeviIconItem_pre> pair = [.. new Fields(Record.matchIndexs, ',', "matchIndexs").Ints()
            .Select(position => _curItems.ElementAtOrDefault(position)).OfType<VezazevOdeviIconItem_pre>()];
        // The routine gets the pair and the flag as arguments, because the record's fields are
        // cleared right after. That keeps a later reply from playing this pair again.
        StartRoutine(ShowPair(pair, Record.isMatch));
        (Record.matchIndexs, Record.isMatch) = ("", false);
    }

    /// <param name="pair">Empty after the first card of one.</param>
    IEnumerator<Wait> ShowPair(List<VezazevOdeviIconItem_pre> pair, bool isMatch)
    {
        if (pair.Count > 0 && isMatch)
        {
            pair.ForEach(card => card.PlayScale());
            Play("matchSuccess");
            yield return Wait.Seconds(1);
        }
        else if (pair.Count > 0)
        {
            yield return Wait.Seconds(VezazevOdeviIconItem_pre.Turning + 0.7f);     // the server may answer before the card has turned
            pair.ForEach(card => card.TurnBack());
            yield return Wait.Seconds(VezazevOdeviIconItem_pre.Turning);
        }
        // Clicks come back only when the outcome has been played: after 1 second for a match,
        // after 0.3 + 0.7 + 0.3 = 1.3 seconds for a mismatch, and at once after the first card of
        // a pair.
        SetCanClick(true);
        CheckBoxClickState();
        AutoClickBoxCheck();
    }

    void CheckBoxClickState()
    {
        foreach ((Node box, int index) in ((Node[])[box0, box1]).Zip(Boxes))
        {
            int state = Record.GetBoxState(index);
            box.Find("Sprite")!.SetActive(state is not (Ready or Claimed));
            box.Find("baoxiang_guan")!.SetActive(state == Ready);
            box.Find("Complete")!.SetActive(state == Claimed);
            // A box that the record doesn't know gives null, which is formatted as an empty text.
            box.Find<Label>("Coins")!.Text = $"{Record.GetBoxInfo(index)?[0]:n0}";
        }
    }

    /// <summary>
    /// The || stops at the first box that is ready, so no more than one notice opens.
    /// </summary>
    void AutoClickBoxCheck() => _ = Claim(Boxes[0]) || Claim(Boxes[1]);

    public void OnClickBox0() => Claim(Boxes[0]);

    public void OnClickBox1() => Claim(Boxes[1]);

    /// <summary>
    /// Gives true if the box was ready and its notice opened. The server is asked only when the
    /// player closes that notice.
    /// </summary>
    bool Claim(int box)
    {
        // Matches just two entries, the coins and the state Ready; null or a claimed box gives
        // false.
        if (Record.GetBoxInfo(box) is not [long coins, Ready])
            return false;
        ShowSubAlert(alert_winCoins_prefab, coins, () =>
        {
            // Clicks stay off while the request is under way, until GetMatchRewordCallback turns
            // them on.
            SetCanClick(false);
            this.AskServer("getMatchReward", (xml, document) => GetMatchRewordCallback(xml, document, coins), ("index", box));
        });
        return true;
    }

    /// <summary>Takes a box's prize. After a failure the box stays ready, and unpaid.</summary>
    void GetMatchRewordCallback(string xml, XmlDocument? document, long coins)
    {
        // Comes before the checks, so that the board can be used again after a failure too.
        SetCanClick(true);
        if (!Reply.Open(xml, document, out Reply root) || !root["result"].Exists)
        {
            if (!Web.IsRefused)
                ShowNotice("Lost");
            return;
        }
        Player.AmazingCard_CardBox_CallBack(xml, document, false);
        Record.UpdateByGetMatchRewordRespond(xml, document);
        GainCoins(coins);
        UpdateCount();
        // Relies on the record updated above. With one box of a finished page claimed and the
        // other still ready, the page stays; once both are claimed, the view turns to the player's
        // page.
        if (_curStepPage != Record.curPage || (_changePageAfterGetReword && Boxes.All(box => Record.GetBoxState(box) == Claimed)))
            TurnPage(_curStepPage = Record.curPage);
        else
            CheckBoxClickState();
    }
}
