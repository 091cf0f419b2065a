using System.Xml;

namespace Game.Data.Player;

/// <summary>The gift-pick event.</summary>
public class ThanksgivingData
{
    public int OpenLv = 1;

    /// <summary>1 while the server's replies carry the event.</summary>
    public int status;

    public float leftTime, barProgress;
    public bool getNewCount;
    public int step, pickNum, type;

    /// <summary>State of each box of the level; 0 is not picked yet.</summary>
    public int[]? opStates;

    public long stepBonus;
    public XmlDocument? m_xmlDoc;
    public long bonus, finalBonus;
    public string? pickRes;

    public void ParseData(string xml, XmlDocument? doc) { }

    public void UpdateByPickRespond(string xml, XmlDocument? doc) { }

    public int GetBoxState(int index) => opStates is { } states && (uint)index < states.Length ? states[index] : -1;
}
