namespace Game.Social.Gifts;

/// <summary>One piece of news; it hangs down from its place.</summary>
public class InBoxListBox_pre : ViewBase
{
    public Label Title = null!, Info = null!, BtnLab = null!;
    public Sprite Img_BackGround = null!;
    public Node UrlBtn = null!;

    /// <summary>Height with a message of one line, and what each further line and a link add.</summary>
    public float m_boxH = 150, m_InfoFontSize = 32, LinkHeight = 150;

    SettingDB.NewInfo? m_info;

    public float V_BoxH => Img_BackGround.Height;

    public void F_InitInfo(int index)
    {
        if ((m_info = Settings.F_GetNewByIndex(index)) is null)
            return;
        (Title.Text, Info.Text, BtnLab.Text) = (m_info.title, m_info.info, m_info.BtnName);
        float height = m_boxH + Math.Max(0, Info.LineCount - 1) * m_InfoFontSize;
        UrlBtn.SetActive(m_info.HasBtn);
        UrlBtn.Position = new(0, -height, -1);
        Img_BackGround.Height = height + (m_info.HasBtn ? LinkHeight : 0);
    }

    public void ClickUrlBtn() => Phone.Leave(m_info!.Url);
}
