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
        if (Missions.V_WantEnterMission != -1)
            return;         // he has gone to play
        Settings.StopRandomCallBack = false;
        Popups.F_ShowAlert(EM_AlertStyle.RandomActiveInfoBox);
    }
}
