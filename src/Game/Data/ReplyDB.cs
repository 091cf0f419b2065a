using System.Xml;

namespace Game.Data;

/// <summary>Base of the data objects that ask the server and read its replies.</summary>
public abstract class ReplyDB : DataBase
{
    /// <summary>The reply that was read last. The readers of one reply share it.</summary>
    public XmlDocument m_xmlDoc = new();

    /// <summary>The machine being played, 0 outside of one.</summary>
    protected int MachineId => Machine?.Id ?? 0;

    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }

    /// <summary>Opens a reply and makes it the current one. False after a failed request: then nothing is known.</summary>
    protected bool Open(string xml, XmlDocument? document, out Reply root)
    {
        if (!Reply.Open(xml, document, out root))
            return false;
        m_xmlDoc = root.Document;
        return true;
    }

    /// <summary>Tells the partners where coins came from.</summary>
    public void LogGain(int source, long coins, long total) => Phone.CallZumiAnalysislog("T0G",
        $"U:{Player.V_UserId}|M:0|G:{MachineId}|E:{source}|I:0|C:{coins}|A:{total}|O:0");

    protected void Show(EM_AlertStyle popup, string parameter = "") => Popups.F_ShowAlert(popup, parameter);
}
