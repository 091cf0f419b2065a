namespace Game.Core.Alerts;

/// <summary>
/// Offers a newer version of the game. The back button doesn't close it: the login waits for an answer.
/// </summary>
public class NeedUpdateVer_pre : AlertBase
{
    /// <summary>Two layouts: the second one has room for a list of news.</summary>
    public Node First = null!, Second = null!;

    public Label InfoLab = null!, YesBtnLab = null!, NoBtnLab = null!;

    bool m_IsPlayNewMission;

    /// <param name="Parameter">"1": a machine needs it.</param>
    protected override void ShowAlert(string Parameter) => m_IsPlayNewMission = Parameter == "1";

    protected override void OnStart()
    {
        base.OnStart();
        string[] notes = Phone.m_UpdateMsg.Split('_');
        bool list = !m_IsPlayNewMission && notes.Length > 1;
        First.SetActive(!list);
        Second.SetActive(list);
        InfoLab.Text = m_IsPlayNewMission ? Text(10058)
            : list ? notes[1]
            : notes[0] != "" ? notes[0]
            : Text(10011);
        YesBtnLab.Text = Text(30013);
        NoBtnLab.Text = Text(m_IsPlayNewMission ? 10059 : 30018);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) { }

    public void OnClickYes()
    {
        if (Phone.m_UpdateUrl != "")
            Phone.F_GotoNewPlayLike();
        else
            OnClickClose();     // nobody has said where it is
    }

    public void OnClickNo() => OnClickClose();

    public override void OnClickClose()
    {
        Send(EM_GAMEEVENT.CheckVerOk);
        Close();
    }
}
