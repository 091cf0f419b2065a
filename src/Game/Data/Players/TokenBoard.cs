using System.Xml;

namespace Game.Data.Players;

/// <summary>A timed event with a board of its own: spins earn plays, which the player spends there.</summary>
/// <param name="progressName">The element with what a spin has brought.</param>
/// <param name="boardName">The element with the whole board.</param>
/// <param name="countName">Their attribute with the plays that the player holds.</param>
public abstract class TokenBoard(string progressName, string boardName, string countName)
{
    /// <summary>Least level at which the event shows.</summary>
    public int OpenLv = 1;

    /// <summary>1 while the server's replies carry the event.</summary>
    public int status;

    public float leftTime;

    /// <summary>Progress toward the next play, in percent.</summary>
    public float barProgress;

    /// <summary>The event's set of pictures.</summary>
    public int type;

    public XmlDocument? m_xmlDoc;

    /// <summary>The plays that the player holds.</summary>
    protected abstract int Count { get; set; }

    protected abstract bool HasNewCount { set; }

    /// <summary>What the board's element holds beside the common part.</summary>
    protected abstract void TakeBoard(Reply board);

    /// <summary>The event's part of a shared reply. A reply without it ends the event.</summary>
    public void ParseData(string xml, XmlDocument? document)
    {
        if (!Reply.Open(xml, document, out Reply root))
            return;
        m_xmlDoc = root.Document;
        Reply progress = root[progressName], board = root[boardName];
        status = progress.Exists || board.Exists ? 1 : 0;
        if (progress.Read(countName, out int count))
            HasNewCount = count > Count;
        TakeCommon(progress);
        if (!board.Exists)
            return;
        TakeCommon(board);
        type = board.Int("type", type);
        TakeBoard(board);
    }

    public bool IsIn(Reply root) => root[boardName].Exists;

    protected void TakeCommon(Reply element)
    {
        Count = element.Int(countName, Count);
        barProgress = element.Float("progress", barProgress);
        leftTime = element.Float("leftTime", leftTime);
    }
}
