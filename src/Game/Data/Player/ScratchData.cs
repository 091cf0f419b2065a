using System.Xml;

namespace Game.Data.Player;

/// <summary>The scratch-card event.</summary>
public class ScratchData
{
    public int OpenLv = 1;

    /// <summary>1 while the server's replies carry the event.</summary>
    public int status;

    public int diceCount;
    public float leftTime, barProgress, rewordProgess;
    public bool getNewDiceCount;
    public long bonus;
    public string? scratchResult;
    public int type;
    public XmlDocument? m_xmlDoc;

    public void ParseData(string xml, XmlDocument? doc) { }

    public void UpdateByFlipCardRespond(string xml, XmlDocument? doc) { }
}
