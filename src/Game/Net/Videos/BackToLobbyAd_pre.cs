using System.Globalization;

namespace Game.Net.Videos;

/// <summary>Offers a video at the end of something: a visit to a machine, to the shop, to the game.</summary>
public class BackToLobbyAd_pre : AlertBase
{
    public Label? conins;
    public Node? main;
    public string placementId = "backToLobby";

    protected override void OnStart()
    {
        base.OnStart();
        Phone.IsADCloseBuy = "false";
    }

    /// <param name="Parameter">The place it is offered at; "exit" and "lobby" start the video without a question.</param>
    protected override void ShowAlert(string Parameter)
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

    public void OnClickAd()
    {
        OnClickClose();
        Phone.PlacementId = placementId;
        Popups.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "1");
    }
}
