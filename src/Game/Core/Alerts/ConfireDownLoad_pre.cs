namespace Game.Core.Alerts;

/// <summary>Asks before something is downloaded; its parameter is the name of that.</summary>
public class ConfireDownLoad_pre : AlertBase
{
    public Label TitleLab = null!, InfoLab = null!, YesBtnLab = null!, NoBtnLab = null!;

    protected override void ShowAlert(string Parameter)
    {
        DBManager db = m_ControlMgr.m_DBMgr;
        TitleLab.Text = db.F_GetStrById(60026);
        InfoLab.Text = string.Format(db.F_GetStrById(10062), Parameter);
        YesBtnLab.Text = db.F_GetStrById(30013);
        NoBtnLab.Text = db.F_GetStrById(30021);
    }

    public void OnClickYes() => Close(EM_AlertRetVal.OK);

    public void OnClickNo() => OnClickClose();
}
