namespace Game.Net;

public partial class PhoneHelper
{
    /// <summary>Opens the random offer in two seconds, when what asked for it has settled.</summary>
    /// <param name="par">What the popup asks the server with.</param>
    public void WaitForRandomActiveInfoBox(Dictionary<string, object> par)
    {
        waitPar = par;
        Invoke(nameof(StartRandomActiveInfoBox), 2);
    }

    void StartRandomActiveInfoBox()
    {
        Settings.StopRandomCallBack = false;
        Popups.F_ShowAlert(EM_AlertStyle.RandomActiveInfoBox);
    }
}
