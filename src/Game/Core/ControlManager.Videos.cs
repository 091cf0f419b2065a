namespace Game.Core;

/// <summary>
/// The way of a rewarded video. Whoever asked hears the event <see cref="EM_GAMEEVENT.MoneyNotEnoughAd"/> with one of the
/// codes below.
/// </summary>
public partial class ControlManager
{
    const string Playing = "1", NoVideo = "2", Watched = "3", Failed = "4", Offered = "6", OfferTimedOut = "7", LastOfDayWatched = "8", ClosedEarly = "40";

    public float m_AdTime = 15;

    bool m_IfStartAd;

    /// <summary>Only asks whether there is a video.</summary>
    bool m_IfAdFirst;

    float m_AdTimeGo;

    public void StartAd()
    {
        m_IfAdFirst = false;
        Ask(false);
    }

    public void StartAdFirst(bool IfNotEnough)
    {
        m_IfAdFirst = true;
        Ask(IfNotEnough);
    }

    void Ask(bool ifNotEnough)
    {
        m_IfStartAd = true;
        m_AdTimeGo = 0;
        RequestBrandEngageOffers(ifNotEnough);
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
            Tell(NoVideo);
            return;
        }
        if (!m_IfStartAd)
            return;
        m_IfStartAd = false;
        m_AdTimeGo = 0;
        if (m_IfAdFirst)
        {
            m_IfAdFirst = false;
            Tell(Offered);
            return;
        }
        Tell(Playing);
        StartBrandEngage();
    }

    public void StartBrandEngage() => m_PhoneHelper.StartADPlay();

    protected override void OnFrame()
    {
        if (!m_IfStartAd || PlatformType != EM_PlatformType.Amazon || (m_AdTimeGo += World.Delta) <= m_AdTime)
            return;
        m_IfStartAd = false;
        m_AdTimeGo = 0;
        Log.Warning("请求播放视频失败：");
        Tell(m_IfAdFirst ? OfferTimedOut : NoVideo);
        m_IfAdFirst = false;
    }

    public void OnSPBrandEngageErrorReceived(string message)
    {
        m_IfStartAd = false;
        m_AdTimeGo = 0;
        Log.Warning("请求播放视频错误：" + message);
        Tell(Failed);
    }

    public void OnMBEResultReceived(string message) => Tell(message switch
    {
        "CLOSE_FINISHED" => Watched,
        "CLOSE_DAILYFINISHED" => LastOfDayWatched,
        _ => ClosedEarly,
    });

    public void OnNativeExceptionReceivedFromSDK(string message) => Log.Warning("登录fyber失败：" + message);

    void Tell(string code) => m_EventMgr.SendEvent(EM_GAMEEVENT.MoneyNotEnoughAd, code);
}
