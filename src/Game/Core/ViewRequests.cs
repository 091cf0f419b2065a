using System.Xml;

namespace Game.Core;

/// <summary>Requests to the server whose reply only the view that asks needs.</summary>
public static class ViewRequests
{
    /// <summary>Posts an action without the popup for a lost network. A view that has gone meanwhile doesn't hear the reply.</summary>
    public static void AskServer(this ViewBase view, string action, Action<string, XmlDocument?> answered,
        params ReadOnlySpan<(string Name, object Value)> fields) =>
        Post(action, (xml, document) =>
        {
            if (view.Exists())
                answered(xml, document);
            else
                Player.IsBalanceInDoubt = true;     // nobody has read what it pays
        }, fields);
}
