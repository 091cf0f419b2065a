using System.Globalization;

namespace Game.Net.Videos;

/// <summary>Offers a video at the end of something: a visit to a machine, to the shop, to the game.</summary>
public class BackToLobbyAd_pre : ViewBase, AlertHandler, EventHandler
{
    public Label? conins;
    public Node? main;
    public string placementId = "backToLobby";

    PhoneHelper Phone => m_ControlMgr.m_PhoneHelper;

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.EscCloseAlert, this);
        Phone.IsADCloseBuy = "false";
    }

    protected override void OnDestroy() => UnregisterObjEvent(this);

    /// <param name="Parameter">The place it is offered at; "exit" and "lobby" start the video without a question.</param>
    public void F_ShowAlert(string Parameter)
    {
        placementId = Parameter;
        World.Find("SenceAdTips")?.SetActive(false);
        Phone.ClickAdType = Parameter switch
        {
            "exit" => "10",
            "lobby" => "9",
            "spinreward" => PhoneHelper.AdType_spinreward_16,
            "outreward" => PhoneHelper.AdType_outreward_20,
            _ => "11",
        };
        if (Parameter is "exit" or "lobby")
        {
            main?.SetActive(false);
            Invoke(nameof(OnClickAd), 0.5f);
        }
        if (conins != null && long.TryParse(Phone.IsADbonus, CultureInfo.InvariantCulture, out long bonus))
            conins.Text = bonus.ToString("n0");
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.EscCloseAlert)
            OnClickClose();
    }

    public void OnClickAd()
    {
        OnClickClose();
        Phone.PlacementId = placementId;
        m_ControlMgr.m_AlertMgr.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1");
    }

    public void OnClickClose()
    {
        CancelInvoke();
        UnregisterObjEvent(this);
        m_ControlMgr.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.forgo);
    }

    public void F_ClosedAlert() => OnClickClose();
}
