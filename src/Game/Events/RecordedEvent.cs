/*
 * Answers a token event's questions about status, level, time and progress from one record. A
 * derived event supplies Record, and Read refreshes it from a server reply.
 */
using System.Xml;

namespace Game.Events;

/// <summary>An event whose state is a record of its own.</summary>
abstract class RecordedEvent : TokenEvent
{
    protected abstract TokenBoard Record { get; }

    protected override bool IsOn => Record.status == 1;
    public override int OpenLevel => Record.OpenLv;
    public override float SecondsLeft => Record.leftTime;

    /// <summary>
    /// Gives true only if the reply opens and contains this record; otherwise the record isn't
    /// parsed and keeps its values.
    /// </summary>
    public override bool Read(string xml, XmlDocument? document)
    {
        bool isTold = Reply.Open(xml, document, out Reply root) && Record.IsIn(root);
        if (isTold)
            Record.ParseData(xml, document);
        return isTold;
    }

    public override float Progress { get => Record.barProgress; set => Record.barProgress = value; }
}
