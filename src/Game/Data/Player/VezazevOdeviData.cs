using System.Xml;

namespace Game.Data.Player;

/// <summary>The card-matching event: pages of face-down cards, two reward boxes for each page.</summary>
public class VezazevOdeviData
{
    public int OpenLv = 1;

    /// <summary>1 while the server's replies carry the event.</summary>
    public int status;

    public int diceCount;
    public float leftTime;
    public int curPage = -1;
    public float barProgress, rewordProgess;
    public bool getNewDiceCount;

    /// <summary>Page from 1, then card position: icon and state.</summary>
    public Dictionary<int, Dictionary<int, int[]>> pageInfosDic = [];

    /// <summary>Box from 0: bonus and state, or none for a box that isn't known yet.</summary>
    public Dictionary<int, long[]?> boxInfos = [];

    public XmlDocument? m_xmlDoc;
    public bool isMatch;
    public string matchIndexs = "";
    public bool getRewordSuccess;

    public void ParseData(string xml, XmlDocument? doc) { }

    public void UpdateByFlipCardRespond(string xml, XmlDocument? doc) { }

    public void UpdateByGetMatchRewordRespond(string xml, XmlDocument? doc) { }

    public void ParsePageInfos(string text) { }

    public void ParseBoxInfos(string text) { }

    public Dictionary<int, int[]>? GetPageInfo(int page) => pageInfosDic.GetValueOrDefault(page);

    public int GetPageIconState(int page, int position) => GetPageInfo(page)?.GetValueOrDefault(position)?[1] ?? -1;

    public void UdpatePageIconState(int page, int position, int state)
    {
        if (GetPageInfo(page)?.GetValueOrDefault(position) is { } card)
            card[1] = state;
    }

    public long[]? GetBoxInfo(int index) => boxInfos.GetValueOrDefault(index);

    public int GetBoxState(int index) => (int)(GetBoxInfo(index)?[1] ?? -1);
}
