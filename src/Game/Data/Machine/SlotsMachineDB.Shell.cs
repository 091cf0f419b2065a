/*
 * Takes three bar callbacks with empty bodies, so the xml passed in is neither read nor stored.
 */
using System.Xml;

namespace Game.Data.Machine;

public partial class SlotsMachineDB
{
    public void DailyBarFirst(string xml, XmlDocument? tmpXmlDoc) { }

    public void DailyBar_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void TimeBar_CallBack(string xml, XmlDocument? tmpXmlDoc) { }
}
