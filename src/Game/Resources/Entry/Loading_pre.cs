using System.Globalization;
using System.Xml;

namespace Game.Resources.Entry;

/// <summary>The way into a machine: its package comes, is opened, and its scene loads behind the bar.</summary>
public class Loading_pre : ViewBase
{
    enum Stage { Package, Modules, Opening, Scene, Done }

    /// <summary>Landscape, portrait.</summary>
    [Unused("the machine's poster fills the scene")]
    public List<Node> Bg = [];

    public Node? BackObj;

    [Unused("the machine's poster fills the scene")]
    public Node? Loig, verMark;

    public Label DownObjLab = null!, DownObjLab2 = null!;
    public Slider DownLoadSlider = null!;
    public bool HasDownLoadMission;

    /// <summary>Every module that the server has announced is there, or isn't to be had now.</summary>
    public bool CheckOk;

    public float CheckTime = 1;

    /// <summary>Modules that didn't come. Their events do without pictures, which is no reason to keep the player out.</summary>
    readonly List<string> m_missed = [];

    MissionDB.MissionInfo? m_missionInfo;
    Stage m_stage;
    float m_percent, m_sinceCheck;

    /// <summary>"1" when the package came in this visit.</summary>
    string FristLoad = "0";

    /// <summary>Seconds that the visit has taken.</summary>
    float LoadTimeGo;

    protected override void OnStart()
    {
        m_missionInfo = Machine;
        bool portrait = DB.IsVerticalMission;
        for (int i = 0; i < Bg.Count; i++)
            Bg[i].SetActive(i == (portrait ? 1 : 0));
        verMark?.SetActive(portrait);
        if (portrait && Loig != null)
            (Loig.Scale, Loig.Position) = (new(2), new(0, 0, -501));
        m_sinceCheck = CheckTime;
        Invoke(nameof(BeginDownLoad), 0.5f);
    }

    /// <summary>The pictures of lobby and loading scene go with the latter: until then the machine's own is on show.</summary>
    protected override void OnDestroy() => Atlases.F_RemoveAllAtlas();

    public void BeginDownLoad()
    {
        if (m_missionInfo is null || Files.HasPackage(m_missionInfo))
        {
            DownLoadFinsh_CallBack("", null);
        }
        else
        {
            FristLoad = "1";
            BackObj?.SetActive(true);
            HasDownLoadMission = true;
            DownObjLab2.Text = "Downloading Assets";
            Files.V_IsDownFile = false;
            Files.F_StartDownLoadResPack(m_missionInfo.DownUrl, DB.PackPath.ToLowerInvariant(), m_missionInfo.name, DownLoadFinsh_CallBack);
        }
        Phone.CallZumiAnalysislog("T011", FristLoad);
    }

    /// <param name="result">"0" is a failure or the player's wish to go back.</param>
    public void DownLoadFinsh_CallBack(string result, XmlDocument? document)
    {
        bool isFailure = HasDownLoadMission;
        HasDownLoadMission = false;
        if (result == "0" && isFailure)
            TellFailure();
        else if (result == "0")
        {
            DownObjLab2.Text = "Cancel...";
            GoBack();
        }
        else
            Invoke(nameof(LoadResPackLate), 0.5f);
    }

    void TellFailure() => Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)EM_ErrType.DownLoadResErr}", Node, nameof(GoBack));

    void GoBack()
    {
        m_stage = Stage.Done;
        Missions.V_WantEnterMission = -1;
        DB.F_ChangeScence("Scence", "");
    }

    public void LoadResPackLate()
    {
        m_percent = 0;
        Show();
        m_stage = Stage.Modules;
        StartDownload();
    }

    /// <summary>Fetches every module that is missing.</summary>
    public void StartDownload()
    {
        ModulesResManager modules = ModulesResManager.Instance;
        foreach ((string name, string address) in modules.BrisuDownloadDir.ToArray())
            if (!modules.CheckModuleResState(name, address))
                modules.DownLoadModuleRes(name, modules.ChangeMD5PathWrite(name), address, state =>
                {
                    Log.Info($"Module {name}: {(state == 1 ? "here" : "failed")}");
                    if (state != 1)
                        m_missed.Add(name);
                });
    }

    public void CheckResource()
    {
        ModulesResManager modules = ModulesResManager.Instance;
        CheckOk = modules.BrisuDownloadDir.All(module => m_missed.Contains(module.Key) || modules.CheckModuleResState(module.Key, module.Value));
    }

    protected override void OnFrame()
    {
        LoadTimeGo += Engine.World.Delta;
        if (World.Input.Back)
            HearBackKey();
        if (HasDownLoadMission)
            ShowProgress();
        switch (m_stage)
        {
            case Stage.Modules:
                LookForModules();
                break;
            case Stage.Opening:
                Grow(0.5f, 70);
                break;
            case Stage.Scene:
                Grow(1, 100);
                if (m_percent >= 100)
                    EnterMachine();
                break;
        }
    }

    public void ShowProgress()
    {
        m_percent = Files.Progress > 1 ? 99 : Files.Progress * 100;
        Show();
    }

    void LookForModules()
    {
        m_sinceCheck += Engine.World.Delta;
        if (!CheckOk && m_sinceCheck >= CheckTime)
        {
            m_sinceCheck = 0;
            CheckResource();
        }
        Grow(0.1f, 50);
        BackObj?.SetActive(!CheckOk);
        DownObjLab2.Text = CheckOk ? "Loading" : "Downloading Resources";
        if (!CheckOk)
            return;
        m_stage = Stage.Opening;
        if (DB.PackName != "" && DB.PackPath != "")
            Files.F_LoadResPack(DB.PackName, DB.PackPath, ReadLoadFrished, false);
        else
            DownLoadFinsh_CallBack("0", null);
    }

    void Grow(float by, float limit)
    {
        m_percent = Math.Min(m_percent + by, Math.Max(m_percent, limit));
        Show();
    }

    void Show()
    {
        DownLoadSlider.Value = m_percent / 100;
        DownObjLab.Text = ((int)m_percent).ToString(CultureInfo.InvariantCulture) + "%";
    }

    /// <summary>A larger bar, where screens of this shape have room for it. Scenes ask for it by name.</summary>
    public void UpdateBg()
    {
        const float LargerBar = 11.2f;
        if (DB.ServerVersion() < LargerBar)
            return;
        float y = (DB.V_ScreenW / (float)DB.V_ScreenH) switch
        {
            < 0.5625f => -398,
            < 0.625f => -293,
            < 0.7069f => -261,
            < 0.75f => -228.9f,
            _ => -215,
        };
        (DownLoadSlider.Node.Scale, DownLoadSlider.Node.Position) = (new(1.2f, 1.2f, 1), new(0, y, -20));
    }

    /// <param name="name">
    /// Empty once the package is open, else the name of one that can't be read. It is fetched anew; when that doesn't help, the server's
    /// own is damaged.
    /// </param>
    public void ReadLoadFrished(string name)
    {
        if (name != "")
        {
            Files.F_DeleteFile(name);
            Files.F_CleanAllLoadResPack();
            m_stage = Stage.Package;
            if (Files.F_IsExitsFileInRes(name))     // another program holds it: it may be sound
                TellFailure();
            else if (FristLoad == "0")
                BeginDownLoad();
            else
                Popups.F_ShowAlert(EM_AlertStyle.MessageBox, $"{Text(60026)}^{Text(10085)}", Node, nameof(GoBack));
            return;
        }
        Phone.CallZumiAnalysislog("T012", $"F:{FristLoad}|U:0|P:0|D:{(int)LoadTimeGo}");
        DB.LoadResFinsh_CallBack("OK");
        m_stage = Stage.Scene;
    }

    void EnterMachine()
    {
        m_stage = Stage.Done;
        DB.op!.AllowActivation = true;
        DB.InitSlots();
        Files.GoOnWithDownload();
    }

    /// <summary>It does what can be seen: it closes a message, or presses the button.</summary>
    void HearBackKey()
    {
        if (Popups.F_IsHasAlert())
            Send(EM_GAMEEVENT.EscCloseAlert);
        else if (BackObj is { ActiveSelf: true })
            OnClickBack();
    }

    public void OnClickBack()
    {
        if (m_stage != Stage.Modules)
        {
            HasDownLoadMission = false;
            Files.StopDownLoad();
            return;
        }
        Atlases.F_RemoveAllAtlas();
        Files.F_CleanAllLoadResPack();
        GoBack();
    }
}
