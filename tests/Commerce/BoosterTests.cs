using Game.Commerce.Props;
using Game.Core;
using Tests.Rig;

namespace Tests.Commerce;

/// <summary>Boosters in a machine.</summary>
public sealed class BoosterTests : Customer
{
    public BoosterTests() => Rig.Enter("PearlPalace");

    void Run(params (int Kind, int Seconds)[] boosters)
    {
        string running = string.Concat(boosters.Select(one => $"""<prop type="{one.Kind}" leftTime="{one.Seconds}" />"""));
        DB.m_PropDB.PropInfo_CallBack($"""<root><cashback coins="1234" /><playerProp>{running}</playerProp></root>""", null);
    }

    [Theory]
    [InlineData(90_000, "2 DAYS")]
    [InlineData(86_400, "1 DAY")]
    [InlineData(86_399, "23:59:59")]
    [InlineData(3600, "01:00:00")]
    public void A_countdown_shows_days_or_a_clock(int seconds, string text)
    {
        Run((5, seconds));
        Assert.True(Player.Sees(text));
    }

    [Fact]
    public void A_badge_explains_itself_goes_with_its_time_and_comes_again()
    {
        Run((5, 6));
        Press("CashBack");
        Sees("1,234", "X2");
        Player.UntilGone("1,234", 3.6f);
        Player.UntilGone("CashBack/Face", 3);

        Run((5, 60));
        Sees("CashBack/Face");
    }

    [Fact]
    public void A_badge_that_a_reply_has_left_out_comes_back_with_the_next()
    {
        Run((5, 60));
        Run();
        Assert.False(Player.Sees("CashBack/Face"));
        Run((5, 60));
        Sees("CashBack/Face");
    }

    [Fact]
    public void The_level_takes_turns_with_its_boosters()
    {
        Run((3, 600), (6, 600));
        List<string> turns = [];
        for (Player.Wait(1); turns.Count < 3; Player.Wait(5))
            turns.Add(Assert.Single(Player.Texts, text => text is "LEVEL" or "XP x2" or "BOOST"));
        Assert.Equal(3, turns.Distinct().Count());
    }

    [Fact]
    public void One_spin_booster_goes_with_the_next_spin()
    {
        var panel = Rig.World.Root.GetInChildren<PropPanel_pre>(hiddenToo: true)!;
        Assert.False(panel.Node.Active);
        panel.ShowCounts(3, 2);

        Press("Body/Wild");
        Press("Known");
        Press("OK");
        Assert.Equal(("2", false, false, 1), (panel.Wild.label.Text, panel.Double.box.Enabled, panel.PropTitleBox.Enabled, DB.m_SettingDB.V_WildTips));
        Press("SPIN");
        Player.Wait(1);
        Assert.Equal("1001", Rig.Requests.Last(request => request.Action == "spin").Form["prop"]);
    }

    [Fact]
    public void A_spin_drops_boosters_on_the_platform_that_has_them()
    {
        Rig.Root.PlatformType = EM_PlatformType.Amazon;
        Rig.Reply("spin", form => Rig.Answer("spin", form).Replace("<result ", """<result drop_props="1001*2" guide="1" """));
        Press("SPIN");
        Player.Until("+2", 20);
        Player.Until("AddProp(Clone)/Explanation", 10);
        Player.UntilGone("AddProp(Clone)", 10);
    }

    [Theory]
    [InlineData(1001, false, 4.3f)]
    [InlineData(1002, true, 10.3f)]
    [InlineData(7, false, 3f)]
    public void A_drop_goes_by_itself(int kind, bool guided, float seconds)
    {
        DB.m_slotsDB.Put(("m_AddPropType", kind), ("m_IfGuidProp", guided));
        Rig.Show(EM_AlertStyle.AddProp);
        Player.Back();
        Player.Wait(seconds - 0.3f);
        Assert.True(HasPopup);
        Player.Wait(0.6f);
        Assert.Equal((false, guided ? 0 : 1), (HasPopup, DB.m_SettingDB.m_IfNoviceTipsSixth));
    }
}
