namespace Game.Core.Alerts;

/// <summary>Tells of a running download.</summary>
public class DownLoadInfo_pre : AlertBase
{
    public enum DownLoadInfo { DownLoadResOnlyOneByOne, DownLoadHowMuch }

    public Label TitleLab = null!, InfoLab = null!, YesBtnLab = null!;

    DownLoadInfo m_style = DownLoadInfo.DownLoadHowMuch;

    protected override void ShowAlert(string Parameter) => m_style = int.TryParse(Parameter, out int style) ? (DownLoadInfo)style : m_style;

    protected override void OnStart()
    {
        base.OnStart();
        DBManager db = m_ControlMgr.m_DBMgr;
        TitleLab.Text = db.F_GetStrById(60027);
        InfoLab.Text = m_style == DownLoadInfo.DownLoadResOnlyOneByOne ? db.F_GetStrById(10060)
            : string.Format(db.F_GetStrById(10061), $"{Percent:n0}");
        YesBtnLab.Text = db.F_GetStrById(30013);
    }

    /// <summary>Never 100: then there would be nothing to wait for.</summary>
    static float Percent
    {
        get
        {
            ResHelper files = m_ControlMgr.m_ResHelper;
            float part = !files.m_IfFtp ? files.downRes?.Progress ?? 0
                : files.V_DownFileSize > 0 ? (float)files.V_FinshFileSize / files.V_DownFileSize : 0;
            return part >= 1 ? 99 : part * 100;
        }
    }

    public void OnClickYes() => OnClickClose();
}
