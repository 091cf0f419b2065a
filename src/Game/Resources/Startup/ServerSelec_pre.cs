namespace Game.Resources.Startup;

/// <summary>The developers' panel: chooses the server and a few switches, and remembers them.</summary>
public class ServerSelec_pre : ViewBase
{
    const string LastServer = "LoginSelect";

    // servers that are greeted first; the third is the edition's own
    public string TestServer = "", LocalServer = "";

    public Label ver = null!, resu = null!, device = null!, lastLogin = null!;
    public Node lowQualityMark = null!, dailyGuideMark = null!, showFpsMark = null!, logMark = null!;
    public Node popCheckMark = null!, autoRefreshMark = null!, forceBackHomeMark = null!, resetPlayerPrefsMark = null!;

    public bool lowQuality, ignorHallLoading, showFps, printLog, forceBackHome;
    public bool sceneViewPopCheck = true, autoRefreshCheck = true;

    /// <summary>Forget all settings now, and each time the panel opens.</summary>
    public bool resetPlayerPrefs;

    protected override void OnCreate() => SetInfo();

    /// <summary>Fills the panel. From now on its buttons open the login scene, not the root.</summary>
    public void SetInfo()
    {
        if (resetPlayerPrefs)
            World.Settings.DeleteAll();
        lowQuality = Stored(nameof(lowQuality), false);
        ignorHallLoading = Stored(nameof(ignorHallLoading), false);
        printLog = Stored(nameof(printLog), printLog);
        sceneViewPopCheck = Stored(nameof(sceneViewPopCheck), sceneViewPopCheck);
        autoRefreshCheck = Stored(nameof(autoRefreshCheck), autoRefreshCheck);
        forceBackHome = Stored(nameof(forceBackHome), forceBackHome);
        if (World.Settings.Text(nameof(printLog)) != "")
            Phone.LogEnableFromDebug = printLog;
        Apply();
        m_ControlMgr.IfChange = false;

        lastLogin.Text = LastChoice switch
        {
            0 => "The last time: test server",
            1 => "The last time: local server",
            2 => "The last time: online server",
            _ => lastLogin.Text,
        };
        ver.Text = GetBuildTime();
        resu.Text = $"Screen: {DB.V_ScreenW}x{DB.V_ScreenH}";
        device.Text = $"{Environment.MachineName} {Environment.OSVersion.Platform} Desktop";
    }

    public string GetBuildTime() => Text(99999);

    int LastChoice => World.Settings.Int(LastServer);

    bool Stored(string name, bool fallback) => World.Settings.Text(name) == "" ? fallback : World.Settings.Int(name) == 1;

    /// <summary>Hands the switches to the game and shows how they stand.</summary>
    void Apply()
    {
        Phone.lowQuality = lowQuality;
        Phone.ignorHallLoading = ignorHallLoading;
        Phone.sceneViewPopCheck = sceneViewPopCheck;
        Phone.disableAutoRefreshCheck = autoRefreshCheck;
        Phone.forceBackHomeEnable = forceBackHome;
        Log.Verbose = printLog;

        lowQualityMark.SetActive(lowQuality);
        dailyGuideMark.SetActive(ignorHallLoading);
        showFpsMark.SetActive(showFps);
        logMark.SetActive(printLog);
        autoRefreshMark.SetActive(autoRefreshCheck);
        forceBackHomeMark.SetActive(forceBackHome);
        popCheckMark.SetActive(!sceneViewPopCheck);
        resetPlayerPrefsMark.SetActive(!resetPlayerPrefs);
    }

    public void OnClickLowQuality() => Flip(ref lowQuality, nameof(lowQuality));

    public void OnIgnorHallLoading() => Flip(ref ignorHallLoading, nameof(ignorHallLoading));

    public void OnClickPopCheck() => Flip(ref sceneViewPopCheck, nameof(sceneViewPopCheck));

    public void OnClickAutoRefreshCheck() => Flip(ref autoRefreshCheck, nameof(autoRefreshCheck));

    public void OnClickForceBackHomeCheck() => Flip(ref forceBackHome, nameof(forceBackHome));

    public void OnClickLog()
    {
        Flip(ref printLog, nameof(printLog));
        Phone.LogEnableFromDebug = printLog;
    }

    public void OnClickShowFps()
    {
        Flip(ref showFps, nameof(showFps));
        Phone.showFps = showFps;
        DB.SetFpsShowState(showFps);
    }

    public void OnResetPlayerPrefs()
    {
        resetPlayerPrefs = !resetPlayerPrefs;
        if (resetPlayerPrefs)
            World.Settings.DeleteAll();
        Apply();
    }

    void Flip(ref bool value, string name)
    {
        value = !value;
        World.Settings.Set(name, value ? 1 : 0);
        Apply();
    }

    public void OnClick0() => Begin(TestServer, 0);

    public void OnClick1() => Begin(LocalServer, 1);

    public void OnClick2() => Begin(Phone.CheckVerAdd, 2);

    /// <summary>Goes on with the server of the last time.</summary>
    public void OnClick3()
    {
        switch (LastChoice)
        {
            case 0: OnClick0(); break;
            case 1: OnClick1(); break;
            case 2: OnClick2(); break;
        }
    }

    void Begin(string address, int choice)
    {
        Phone.CheckVerAdd = address;
        DB.F_ChangeScence("UserLogin");
        World.Settings.Set(LastServer, choice);
    }
}
