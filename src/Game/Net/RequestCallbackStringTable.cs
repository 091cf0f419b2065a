using System.Xml;

namespace Game.Net;

/// <summary>
/// Handles the reply of a server action: its text, "&lt;root&gt;&lt;/root&gt;" after any failure, and its document when somebody has parsed
/// it.
/// </summary>
public delegate void RequestCallbackStringTable(string xml, XmlDocument? document);
