namespace Game.Core;

/// <summary>Asks for rewarded videos and tells the popups, by the codes of the event MoneyNotEnoughAd, what became of them.</summary>
public partial class ControlManager
{
    public bool m_IfStartAd;
    public float m_AdTimeGo;
    public float m_AdTime = 15;

    /// <summary>The waiting question only asks whether there is a video.</summary>
    public bool m_IfAdFirst;

    public void StartAd() => Ask(first: false, IfNotEnough: false);

    public void StartAdFirst(bool IfNotEnough) => Ask(first: true, IfNotEnough);

    void Ask(bool first, bool IfNotEnough)
    {
        m_IfAdFirst = first;
        m_IfStartAd = true;
        m_AdTimeGo = 0;
        RequestBrandEngageOffers(IfNotEnough);
    }

    public void RequestBrandEngageOffers(bool IfNotEnough)
    {
        bool available = m_PhoneHelper.CheckAd(IfNotEnough);
        Log.Info(available ? "广告是存在的,随时准备播放" : "广告不存在,不要放");
        OnSPBrandEngageResponseReceived(available);
    }

    public void OnSPBrandEngageResponseReceived(bool offersAvailable)
    {
        if (!offersAvailable)
        {
            m_IfStartAd = false;
            Tell("2");
            return;
        }
        if (!m_IfStartAd)
            return;
        bool first = m_IfAdFirst;
        m_IfAdFirst = m_IfStartAd = false;
        m_AdTimeGo = 0;
        Tell(first ? "6" : "1");
        if (!first)
            StartBrandEngage();
    }

    public void StartBrandEngage() => m_PhoneHelper.StartADPlay();

    protected override void OnFrame()
    {
        if (!m_IfStartAd || PlatformType != EM_PlatformType.Amazon || (m_AdTimeGo += Engine.World.Delta) <= m_AdTime)
            return;
        Log.Info("请求播放视频失败：");
        bool first = m_IfAdFirst;
        m_IfAdFirst = m_IfStartAd = false;
        m_AdTimeGo = 0;
        Tell(first ? "7" : "2");
    }

    public void OnSPBrandEngageErrorReceived(string message)
    {
        m_IfStartAd = false;
        m_AdTimeGo = 0;
        Log.Info("请求播放视频错误：" + message);
        Tell("4");
    }

    public void OnMBEResultReceived(string message) => Tell(message switch
    {
        "CLOSE_FINISHED" => "3",
        "CLOSE_DAILYFINISHED" => "8",
        _ => "40",
    });

    [Unused("phones only")]
    public void OnNativeExceptionReceivedFromSDK(string message) => Log.Info("登录fyber失败：" + message);

    void Tell(string code) => m_EventMgr.SendEvent(EM_GAMEEVENT.MoneyNotEnoughAd, code);
}
