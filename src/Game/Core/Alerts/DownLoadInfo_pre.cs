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
        TitleLab.Text = Text(60027);
        InfoLab.Text = m_style == DownLoadInfo.DownLoadResOnlyOneByOne ? Text(10060)
            : Text(10061, $"{Percent:n0}");
        YesBtnLab.Text = Text(30013);
    }

    /// <summary>Never 100: then there would be nothing to wait for.</summary>
    static float Percent
    {
        get
        {
            float part = !Files.m_IfFtp ? Files.downRes?.Progress ?? 0
                : Files.V_DownFileSize > 0 ? (float)Files.V_FinshFileSize / Files.V_DownFileSize : 0;
            return part >= 1 ? 99 : part * 100;
        }
    }

    public void OnClickYes() => OnClickClose();
}
