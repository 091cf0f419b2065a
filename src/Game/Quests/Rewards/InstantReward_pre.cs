namespace Game.Quests.Rewards;

/// <summary>Pick one of three boxes. The server has settled what is in it; the VIP level multiplies that.</summary>
public class InstantReward_pre : AlertBase
{
    /// <summary>For each box: what takes the tap, its shine, its dark cover, and its two looks.</summary>
    public TouchArea[] BoxArr = [];
    public Node[] ShanArr = [], HeiArr = [], OpenArr = [], CloseArr = [];

    public List<Label> BonusList = [];
    public Node EndBonus = null!, VipInfoLabelFather = null!;
    public Label Bonus = null!, Vip = null!, AllBonus = null!;
    public Clip? PickSound, EndSound;

    long OldBonus;
    List<long> OldOptions = [];

    static VIPDB.VIPInfo m_NowVip => Hub.Vip.V_VipInfo;

    long Total => m_NowVip.PaidHourly(OldBonus);

    // the back button does nothing here, so the base, which listens to it, isn't called
    protected override void OnStart()
    {
        OldBonus = Player.instantBonus;
        OldOptions = [.. new Fields(Player.instantOptions, ',', "options").Longs().Take(3)];
        foreach (int level in m_NowVip.VipPowerDic.Keys)
            VipInfoLabelFather.Find<Label>($"Row{level}/Label{level}_1")?.Text = $"{m_NowVip.HourlyFactor(level) * 100:G7}%";
        VipInfoLabelFather.Find($"Row{m_NowVip.VipLevel}/Vip{m_NowVip.VipLevel}")?.SetActive(true);
        long total = Total;
        Post("getInstantReward", (xml, document) =>
        {
            if (Reply.Open(xml, document, out _))
                TakeIn(total);
            else if (this.Exists())
                GiveUp();
            Player.TimeTurntable2_CallBack(xml, document);
        });
    }

    /// <summary>Nothing was paid, and the reward stays ready.</summary>
    void GiveUp()
    {
        TellIfLost();
        Close(EM_AlertRetVal.Cancel);
    }

    public void OnClick0() => Pick(0);

    public void OnClick1() => Pick(1);

    public void OnClick2() => Pick(2);

    void Pick(int box)
    {
        Play(PickSound);
        BonusList[box].Text = $"{OldBonus:n0}";
        ShanArr[box].SetActive(true);
        HeiArr[box].SetActive(false);
        Open(box);
        foreach (TouchArea area in BoxArr)
            area.Enabled = false;
        OldOptions.Remove(OldBonus);
        BonusList = [.. BonusList.Where((_, other) => other != box)];
        Invoke(nameof(EndToGetAllBonus), 1);
    }

    void Open(int box)
    {
        OpenArr[box].SetActive(true);
        CloseArr[box].SetActive(false);
    }

    void EndToGetAllBonus()
    {
        foreach ((Label label, long missed) in BonusList.Zip(OldOptions))
            label.Text = $"{missed:n0}";
        for (int box = 0; box < BoxArr.Length; box++)
            Open(box);
        (Bonus.Text, Vip.Text, AllBonus.Text) = ($"{OldBonus:n0}", m_NowVip.HourlyFactor(m_NowVip.VipLevel).ToString(), $"{Total:n0}");
        EndBonus.SetActive(true);
        Audio.AsTune(Play(EndSound));
    }

    public void OnClickCollect()
    {
        CountWin(Total);
        Close(EM_AlertRetVal.Cancel);
    }
}
