namespace Game.Core;

/// <summary>A popup in the queue.</summary>
sealed class AlertInfo(Template template)
{
    public readonly Template AlertPre = template;

    /// <summary>Made ready while it waits for its turn. Many popups open part by part.</summary>
    public readonly Texture[] Pictures = [.. template.Pictures(hidden: true)];

    /// <summary>Made when it is first shown; kept while other popups are stacked above.</summary>
    public Node? AlertObj;

    public string AlertParame = "";

    /// <summary>Who is told the result, and by which method.</summary>
    public Node? AlertCallBack;
    public string AlertFun = "";

    /// <summary>0 shows it without a mask.</summary>
    public float maskBgAlpha = 1;

    public bool isMode = true;

    /// <summary>The popup that comes directly when this one closes, before anything stacked below returns.</summary>
    public AlertInfo? After;

    /// <summary>How it was closed while others were stacked above: it goes as soon as it would return.</summary>
    public EM_AlertRetVal? ClosedBelow;

    /// <summary>The other one will show and tell the same.</summary>
    public bool IsWaitingAs(AlertInfo other) => other.AlertObj is null && (other.AlertPre, other.AlertParame, other.AlertCallBack, other.AlertFun)
        == (AlertPre, AlertParame, AlertCallBack, AlertFun);
}
