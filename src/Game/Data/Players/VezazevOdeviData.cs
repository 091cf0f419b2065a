using System.Xml;
using Game.Resources;

namespace Game.Data.Players;

/// <summary>The card-matching event: pages of face-down cards, two reward boxes for each page.</summary>
public class VezazevOdeviData() : TokenBoard("matchProgress", "vezazevOdevi", "movesCount")
{
    /// <summary>Moves that are left.</summary>
    public int diceCount;

    public bool getNewDiceCount;
    public int curPage = -1;

    /// <summary>Progress of the current page, 0 to 1.</summary>
    public float rewordProgess;

    /// <summary>Page from 1, then card position: icon and state.</summary>
    public Dictionary<int, Dictionary<int, int[]>> pageInfosDic = [];

    /// <summary>Box from 0: bonus and state, or none for a box that isn't known yet.</summary>
    public Dictionary<int, long[]?> boxInfos = [];

    /// <summary>Outcome of the last flip, until the board has shown it.</summary>
    public bool isMatch;
    public string matchIndexs = "";

    public bool getRewordSuccess;

    protected override int Count { get => diceCount; set => diceCount = value; }
    protected override bool HasNewCount { set => getNewDiceCount = value; }

    protected override void TakeBoard(Reply board)
    {
        TakePages(board);
        if (board.Has("http"))
            ModulesResManager.Instance.BrisuDownloadDirAdd("vezazevodevi1", board.Text("http"));
    }

    void TakePages(Reply board)
    {
        if (board.Has("cardPlace"))
            ParsePageInfos(board.Text("cardPlace"));
        if (board.Has("boxInfos"))
            ParseBoxInfos(board.Text("boxInfos"));
        curPage = board.Int("curPage", curPage);
        rewordProgess = board.Float("stepProgess", rewordProgess);
    }

    public void UpdateByFlipCardRespond(string xml, XmlDocument? doc)
    {
        Reply result = Reply.Parse(xml)["result"];
        if (!result.Exists)
            return;
        TakeCommon(result);
        isMatch = result.Int("isMatch", isMatch ? 1 : 0) == 1;
        matchIndexs = result.Text("matchIndexs", matchIndexs);
        FunctionUtil.Log("FlipCard -> cards : " + result.Text("cardPlace"), "ff0000");
        TakePages(result);
    }

    public void UpdateByGetMatchRewordRespond(string xml, XmlDocument? doc)
    {
        Reply root = Reply.Parse(xml);
        getRewordSuccess |= root["result"].Exists;
        FunctionUtil.Log("Reword -> boxInfos : " + root["result"].Text("boxInfos"), "ff0000");
        foreach (Reply board in new[] { root["result"], root["vezazevOdevi"] })
        {
            TakeCommon(board);
            TakePages(board);
        }
    }

    /// <summary>Pages by "|", cards by ",", a card as position-icon-state.</summary>
    public void ParsePageInfos(string text)
    {
        pageInfosDic.Clear();
        foreach (Fields page in new Fields(text, '|', "cardPlace").Each(','))
        {
            Dictionary<int, int[]> cards = pageInfosDic[pageInfosDic.Count + 1] = [];
            foreach (Fields card in page.Each('-'))
                cards[card.Int(0)] = [card.Int(1), card.Int(2)];
        }
    }

    /// <summary>Boxes by ",", a box as number-bonus-state or as its number alone.</summary>
    public void ParseBoxInfos(string text)
    {
        boxInfos.Clear();
        foreach (Fields box in new Fields(text, ',', "boxInfos").Each('-'))
            boxInfos[box.Int(0)] = box.Count > 1 ? [box.Long(1), box.Long(2)] : null;
    }

    public Dictionary<int, int[]>? GetPageInfo(int page) => pageInfosDic.GetValueOrDefault(page);

    public int GetPageIconState(int page, int position) => GetPageInfo(page)?.GetValueOrDefault(position)?[1] ?? -1;

    public void UdpatePageIconState(int page, int position, int state)
    {
        if (GetPageInfo(page)?.GetValueOrDefault(position) is { } card)
            card[1] = state;
    }

    public long[]? GetBoxInfo(int index) => boxInfos.GetValueOrDefault(index);

    /// <summary>0 locked, 1 ready, 2 collected, -1 unknown.</summary>
    public int GetBoxState(int index) => (int)(GetBoxInfo(index)?[1] ?? -1);
}
