using System.Xml;

namespace Game.Events.Trip;

/// <summary>The trip's map: its stages, the choice of how hard the next one is, and the ranking.</summary>
public class VuderEzar_pre : TripPopup
{
    /// <summary>How far the map is scrolled for each stage.</summary>
    static readonly float[] s_scrolls = [0, 0.03f, 0.18f, 0.33f, 0.47f, 0.62f, 0.95f];

    /// <summary>The places of the stages, and the tile that each one gets.</summary>
    public Node[] TripArr = [];
    public Template Trip = null!;
    public ScrollPanel PageMain = null!;

    public Label TotalMoney = null!, DayLeft = null!;

    /// <summary>Says how to get on.</summary>
    public Label Advice = null!;

    /// <summary>The ways out, in the lobby and in a machine.</summary>
    public Node CloseObj = null!, HomeObj = null!;

    public Node VuderEzar_Choose = null!, CoinsLoading = null!;
    public Label[] loveNumLabels = [], hardBonusLabels = [];

    public Node VuderEzar_Race = null!, VuderEzar_RaceHelp = null!, CoinsLoading2 = null!, VuderEzar_Race_M_Father = null!;
    public Grid VuderEzar_Race_P_Father = null!;
    public Template VuderEzar_Race_P = null!;

    public Clip? StartBgm, DragBgm;

    readonly Countdown m_countdown = new(left => left switch
    {
        < Countdown.Day => Countdown.Clock(left),
        Countdown.Day => "1 Day Left",
        _ => $"{(left + Countdown.Day - 1) / Countdown.Day} Days Left",
    });

    readonly List<MissionBox_Trip_pre> MissionBoxList = [];
    readonly List<Node> VuderEzar_Race_PList = [];

    /// <summary>The stage whose difficulty is being chosen.</summary>
    int index;

    protected override void ShowAlert(string Parameter)
    {
        TurnScreen();
        Popups.F_SetAlertBackAlpha(0);
    }

    protected override void Init()
    {
        CloseObj.SetActive(!DB.IsInGameScene);
        HomeObj.SetActive(DB.IsInGameScene);
        PageMain.DragEnded += () => Audio.PlaySound(DragBgm);
        Audio.PlaySound(StartBgm);
        TotalMoney.Text = Settings.VuderEzar_finalBonus == 0 ? "" : $"{Settings.VuderEzar_finalBonus:n0} Coins";

        if (!Settings.VuderEzar_levelStatus.Values.Any(status => status is MissionBox_Trip_pre.Locked or MissionBox_Trip_pre.Open))
            Advice.Text = "You have sailed all the way! A new voyage begins when the time is up";

        float scroll = 0;
        foreach ((int stage, MissionDB.MissionInfo machine) in Missions.m_MissionDic5.Values.Take(TripArr.Length).Index())
        {
            int status = Settings.VuderEzar_levelStatus.GetValueOrDefault($"{machine.Id}");
            Node tile = Trip.Create(TripArr[stage]);
            tile.Name = $"Trip{stage + 1}";
            MissionBoxList.Add(tile.Get<MissionBox_Trip_pre>()!);
            MissionBoxList[^1].InitMissionTrip(this, stage, machine, status);
            if (status == MissionBox_Trip_pre.Open)
                scroll = s_scrolls[stage];
        }
        StartRoutine(Glide(scroll));
    }

    IEnumerator<Wait> Glide(float scroll)
    {
        yield return Wait.Seconds(0.3f);
        Node.Vary(0, scroll, 2 * scroll, value => PageMain.ValueX = value, Ease.InOutSine);
    }

    protected override void OnFrame()
    {
        long left = Settings.VuderEzar_leftTime;
        DayLeft.Text = m_countdown.Of(left);
        if (left > 0)
            return;
        TurnScreenBack();
        Close(EM_AlertRetVal.Cancel);
    }

    /// <summary>The back key closes the panels first.</summary>
    public override void OnClickClose()
    {
        if (Array.Find([VuderEzar_RaceHelp, VuderEzar_Race, VuderEzar_Choose], panel => panel.ActiveSelf) is { } top)
            top.SetActive(false);
        else if (DB.IsInGameScene)
            OnClickHome();
        else
            base.OnClickClose();
    }

    public void OnClickHome()
    {
        Phone.AllSpinBet = Phone.AllSpinWin = Phone.AllSpinNum = 0;
        Phone.AllPlayTime = 0;
        Files.F_CleanAllLoadResPack();
        DB.BackHall();
    }

    /// <summary>Shows a spinner until the reply, or for as long as one is waited for.</summary>
    void AskWaiting(Node spinner, string action, Action<string, XmlDocument?> answered, params ReadOnlySpan<(string, object)> fields)
    {
        spinner.SetActive(true);
        Routine limit = StartRoutine(HideLater());
        this.AskServer(action, (xml, document) =>
        {
            limit.Stop();
            spinner.SetActive(false);
            if (xml != Reply.Failed)
                answered(xml, document);
            else
                TellIfLost(onTop: true);
        }, fields);

        IEnumerator<Wait> HideLater()
        {
            yield return Wait.Seconds(Patience);
            spinner.SetActive(false);
        }
    }

    /// <summary>True when the stage has to wait for the player's choice.</summary>
    public bool CheckChose(int index)
    {
        Audio.PlaySound(StartBgm);
        this.index = index;
        foreach ((Label label, string amount) in loveNumLabels.Zip(Settings.VuderEzar_loveNum).Concat(hardBonusLabels.Zip(Settings.VuderEzar_hardBonus)))
            label.Text = $"{Number(amount):n0}";
        VuderEzar_Choose.SetActive(Settings.VuderEzar_hardBonus.Count > 0);
        return VuderEzar_Choose.ActiveSelf;
    }

    /// <param name="hardId">0 easy, 1 medium, 2 difficult.</param>
    public void OnClickHard(int hardId) =>
        AskWaiting(CoinsLoading, "tripHard", TripHard_CallBack, ("sid", MissionBoxList[index].m_missionInfo.Id), ("hardId", hardId));

    void TripHard_CallBack(string xml, XmlDocument? document)
    {
        Settings.VuderEzar_hardBonus.Clear();
        Settings.VuderEzar_loveNum.Clear();
        Settings.VuderEzar_CallBack(xml, document);
        MissionBoxList[index].OnClickMission();
    }

    public void OnClickRace()
    {
        VuderEzar_Race.SetActive(true);
        AskWaiting(CoinsLoading2, "tripRank", TripRank_CallBack);
    }

    void TripRank_CallBack(string xml, XmlDocument? document)
    {
        FunctionUtil.DestroyLsObjs(VuderEzar_Race_PList);
        Reply.Open(xml, document, out Reply root);
        foreach (Reply line in root.All("m").Concat(root.All("r")))
        {
            bool self = line.Name == "m";
            VuderEzar_Race_PList.Add(VuderEzar_Race_P.Create(self ? VuderEzar_Race_M_Father : VuderEzar_Race_P_Father.Node));
            VuderEzar_Race_PList[^1].Get<VuderEzar_Race_P_pre>()!.InitRace_P(line, self);
        }
        VuderEzar_Race_P_Father.Reposition();
    }

    public void OnClickRaceHelp() => VuderEzar_RaceHelp.SetActive(true);
}
