using Game.Core;
using Game.Data.Players;
using Tests.Rig;

namespace Tests.Data.Players;

public sealed class SettingDBTests : IDisposable
{
    readonly GameRig m_rig = new();

    SettingDB Settings => m_rig.DB.m_SettingDB;

    public void Dispose() => m_rig.Dispose();

    [Fact]
    public void The_second_server_has_accounts_of_its_own()
    {
        Settings.V_UsedUserId = "7";
        m_rig.Root.m_PhoneHelper.IfNewServer = 1;
        Assert.Equal("0", Settings.V_UsedUserId);

        Settings.F_FBUserLogin(true, "fb");
        m_rig.Root.m_PhoneHelper.IfNewServer = 0;
        Assert.Equal(("7", "0", EM_AccoutStyle.Guest), (Settings.V_UsedUserId, Settings.V_UsedFBId, Settings.V_FBState));
    }

    const string Pack = """<aPurchases><aPurchase pid="pack" value="5" vippo="1" price="0.99"><prop type="3" m="1" time="60"/></aPurchase></aPurchases>""";

    static string Activity(int eid, string more) =>
        $"""<activity eid="{eid}" index="1" type="0" img="i" btnbg="b" closebg="c" btn="120,60,300,-200" close="1,2,3,4" {more}/>""";

    [Fact]
    public void The_first_promotion_with_an_effect_owns_it_and_the_last_value_acts()
    {
        Settings.ActivityPurchases_CallBack($"<root>{Pack}</root>", null);

        Settings.PreferentialInfo_CallBack2($"""
            <root><activities>{Activity(5, """pid="own" eventValues="11_2;7_0.5" timepos="" """)}{Activity(6, """eventValues="7_0.8" """)}</activities></root>
            """, null);
        m_rig.Forgive("已经存在相同序号的活动，序号为：7");

        SettingDB.ActivityInfo first = Settings.F_GetActiveByIndex(Settings.F_GetActiveByEidIndex(5) - 1)!;
        Assert.Equal((300, -200, 120, 60), (first.GotoInfo.X, first.GotoInfo.Y, first.GotoInfo.Z, first.GotoInfo.W));
        Assert.Equal(("pack", 1, 99999), (first.Pid, first.propDetails.Count, first.TimePos.X));
        Assert.Equal(("0", 2, 0.8f), (Settings.F_GetDoubleIndex(11), Settings.F_GetActiveEff(11), m_rig.DB.m_ShopDB.V_ShopInfoExtra));

        Settings.PreferentialInfo_CallBack2("<root><x/></root>", null);
        Assert.Equal((0, false), (Settings.V_ActivityInfoNum, Settings.F_IsDouble(11)));
    }

    [Theory]
    [InlineData("A,B,C", "A,B", true)]
    [InlineData("A,B,C", "A,B,C,D", true)]
    [InlineData("A,B,C", "C,B,A", false)]
    public void Banners_are_new_only_when_their_set_has_changed(string before, string now, bool changed)
    {
        Settings.Propaganda_CallBack(Banners(before), null);
        Settings.v_IfChangePropaganda = false;

        Settings.Propaganda_CallBack(Banners(now), null);

        Assert.Equal(changed, Settings.v_IfChangePropaganda);

        static string Banners(string ids) => "<root><propagandas>" + string.Concat(ids.Split(',').Select((id, index) =>
            $"""<propaganda id="{id}" sort="{index + 1}" type="1" image="i" value=""/>""")) + "</propagandas></root>";
    }

    [Fact]
    public void Both_task_windows_are_read()
    {
        const string tasks = """<task index="3" status="-1" point="5"/><task index="1" status="0"/><task index="2" status="1" rateBonus="70"/><task/>""";
        Settings.DailyTasks_CallBack2($"""<root><todayTasks nowPoint="20" bonus="9">{tasks}</todayTasks></root>""", null);
        Assert.Equal([1, 2, 3], Settings.DailyTasksDic.Keys);
        Assert.Equal((2, 20, 1, 70), (Settings.LeftAllTasks, Settings.nowPoint, Settings.totalPoint, Settings.V_RateCoinsMission));

        Settings.DailyTasks_CallBack1("<root><x/></root>", null);
        Assert.Equal((0, 9), (Settings.DailyTasksDic.Count, Settings.BonusAllTasks));
    }

    [Fact]
    public void A_task_without_an_index_is_not_left_to_do()
    {
        Settings.DailyTasks_CallBack2("""<root><todayTasks><task index="1" status="0" rateBonus="70"/><task status="0" rateBonus="5"/></todayTasks></root>""",
            null);

        Assert.Equal((1, 70), (Settings.LeftAllTasks, Settings.V_RateCoinsMission));
    }

    [Fact]
    public void Offers_of_a_spin_end_with_the_next_reply_without_them()
    {
        Settings.SpinTurntable("""<root><multiplier base="500" value="1,2" collect="1_3"/></root>""", null);
        Settings.SpinTurntable("""<root><multiplier base="600"/></root>""", null);
        Assert.Equal(("600", "1_3", 2), (Settings.SpinTurntable_base, Settings.SpinTurntable_collect, Settings.SpinTurntable_value!.Length));

        Settings.SpinTurntable(Game.Data.Reply.Failed, null);
        Assert.Equal("600", Settings.SpinTurntable_base);

        Settings.SpinTurntable("<root><x/></root>", null);
        Assert.Equal(("0", "0_0", null), (Settings.SpinTurntable_base, Settings.SpinTurntable_collect, Settings.SpinTurntable_value));
    }

    [Fact]
    public void A_token_event_shows_new_plays_and_goes_with_the_first_reply_without_it()
    {
        ThanksgivingData gifts = Settings.thanksgivingData;
        gifts.ParseData("""<root><santaProgress pickNum="3" progress="40"/></root>""", null);
        Assert.Equal((1, 3, true), (gifts.status, gifts.pickNum, gifts.getNewCount));

        gifts.ParseData("""<root><santaProgress pickNum="3"/><santaGift opState="0,1,0" type="0" http="a/b/c.ab"/></root>""", null);
        Assert.Equal((false, 1, -1), (gifts.getNewCount, gifts.GetBoxState(1), gifts.GetBoxState(3)));
        Assert.Equal("a/b/c_scence.ab", Game.Resources.ModulesResManager.Instance.BrisuDownloadDir["thanksgivingday1_scence"]);

        gifts.ParseData(Game.Data.Reply.Failed, null);
        Assert.Equal(1, gifts.status);
        gifts.ParseData("<root><x/></root>", null);
        Assert.Equal(0, gifts.status);
    }

    [Fact]
    public void Matching_cards_and_boxes_are_unpacked()
    {
        VezazevOdeviData cards = Settings.vezazevOdeviData;
        cards.ParsePageInfos("1-4-0,2-4-0|1-7-1");
        cards.ParseBoxInfos("0-5000-1,1");

        Assert.Equal((0, 1, -1), (cards.GetPageIconState(1, 2), cards.GetPageIconState(2, 1), cards.GetPageIconState(3, 1)));
        Assert.Equal((1, -1, -1), (cards.GetBoxState(0), cards.GetBoxState(1), cards.GetBoxState(2)));
    }

    [Fact]
    public void A_random_offer_that_was_closed_too_early_is_dropped_and_the_next_one_counts()
    {
        const string offer =
            """<root><activity id="9" type="5" value="100000_1,2,3" bg="" btn="" close="" btnp="1,2,3,4" closep="1,2,3,4" p1="1,2,3,4" p2="1,2,3,4"/></root>""";
        var heard = new EventLog(m_rig, EM_GAMEEVENT.ActiveOk2);
        Settings.StopRandomCallBack = true;

        Settings.GetRandomActInfo_CallBack(offer, null);
        Assert.Empty(heard.Lines);

        Settings.GetRandomActInfo_CallBack(offer, null);
        Assert.Single(heard.Lines);
        Assert.Equal("100000", SettingDB.m_RActiveInfo.Coins);
        Assert.Equal(["1", "2", "3"], m_rig.DB.m_LvDB.V_PlayerDayPayBonus.dayBonus);
    }

    [Theory]
    [InlineData("summer", "summer")]
    [InlineData("../../settings", "0")]
    public void An_offers_picture_stays_in_its_folder(string id, string kept)
    {
        Settings.FirstPurch_CallBack($"""<root><firstPurchase id="{id}" firstBg="x"/></root>""", null);
        if (id != kept)
            m_rig.Forgive("The offer's id");
        Assert.Equal(kept, Settings.V_PurchInfo.ID);
    }

    [Fact]
    public void The_own_line_leaves_a_gap_on_the_board()
    {
        Settings.m_RankIndex = 5;
        Settings.AllPlayerRank_CallBack1("""
            <root><week leftTime="60" type="5"><r rank="1" fb="a" score="1000000" p_name="A"/><r rank="2" fb="0" score="5" p_name="me" myself="1"/>
            <r rank="3" fb="c" score="1" p_name="C" bonus="70000"/></week></root>
            """, null);

        Assert.Equal(["1", "3"], Settings.m_WeekRankLv.Keys);
        Assert.Equal(("1,000,000", "me", "70,000"),
            (Settings.F_GetWeekRankByIndex("1")!.info, Settings.F_GetWeekRankByIndexSelf().Nick, Settings.F_GetWeekRankByIndex("3")!.bonus));

        Settings.AllPlayerRank_CallBack1("""<root><week leftTime="60" type="4"/></root>""", null);
        Assert.Equal(2, Settings.V_WeekRankInfoNum);
    }
}
