/*
 * Creates the helpers of the outside services, each on a node of its own, and passes requests for
 * ads to the Admob one. The constructor makes them and F_InitData starts them afterwards, testing
 * only the Admob helper for null, as it is made only when useAdmob is on.
 */
namespace Game.Net;

/// <summary>Owns the helpers of the outside services and is asked for ads.</summary>
public partial class SDKCtrl : DataBase
{
    public bool useAdmob = true;
    public GoogleAdmobHelper? V_GoogleAdmobHelper;
    public FireBaseHelper V_FireBaseHelper;
    public ChartboostHelper V_ChartboostHelper;
    public AdjustHelper V_AdjustHelper;

    public SDKCtrl()
    {
        if (useAdmob)
            V_GoogleAdmobHelper = Make<GoogleAdmobHelper>();
        V_FireBaseHelper = Make<FireBaseHelper>();
        V_ChartboostHelper = Make<ChartboostHelper>();
        V_AdjustHelper = Make<AdjustHelper>();
    }

    T Make<T>() where T : Component, new()
    {
        // m_ControlMgr must be set before the constructor runs, since each holder is attached to
        // its node here.
        var holder = new Node(typeof(T).Name);
        holder.SetParent(m_ControlMgr.Node);
        return holder.Add<T>();
    }

    public override void F_InitData()
    {
        TimerUtil timers = TimerUtil.Instance;
        timers.Init();
        timers.StartTimer(0, V_FireBaseHelper.Init);
        if (V_GoogleAdmobHelper != null)
            timers.StartTimer(1, V_GoogleAdmobHelper.Init);
        V_AdjustHelper.Init();
    }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }

    /// <summary>
    /// Evaluated at each request, so turning useAdmob off later silences the helper without
    /// removing it: the questions below then answer false and ShowRewardedVideo does nothing.
    /// </summary>
    GoogleAdmobHelper? Ads => useAdmob ? V_GoogleAdmobHelper : null;

    /// <returns>Whether one was shown. Otherwise <see cref="EM_GAMEEVENT.InterstitialAdClose"/> says at once that the game may go on.</returns>
    public bool ShowInterstitialVideo(bool showKillAdAlert) => Ads?.ShowInterstitialVideo(showKillAdAlert) ?? false;

    public void ShowRewardedVideo() => Ads?.ShowRewardedVideo();

    public bool IfHaswRewardedVideo() => Ads?.IfHaswRewardedVideo() ?? false;

    public bool IfHasInterstitialVideo() => Ads?.IfHasInterstitialVideo() ?? false;
}
