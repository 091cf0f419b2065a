using Engine.Scripting;
using Game.Wheels;
using Tests.Rig;

namespace Tests.Wheels;

/// <summary>The two wheels that are offered after a win.</summary>
public sealed class PaidWheelTests : IDisposable
{
    readonly MachineTable m_table = new();

    Pilot Player => m_table.Player;
    long Coins => m_table.Game.Account.Coins;

    public void Dispose() => m_table.Dispose();

    T Get<T>() where T : class => m_table.World.Root.GetInChildren<T>(hiddenToo: true)!;

    void Offer(string wheel, string title)
    {
        m_table.Press(wheel);
        m_table.PlayUntil(() => Player.Sees(title));
        Player.Wait(1.5f);
    }

    void Pay(string button)
    {
        Player.Press(button);
        Player.Until("NO, THANKS");
        Player.Wait(0.5f);
        Player.Press("BUY");
        Player.Wait(2);
    }

    void BuySpin()
    {
        Player.Press("GET SPINS");
        Player.Wait(0.6f);
        Pay("Pay");
        Assert.True(Player.Sees("20 VIP Points") && Player.Sees("LUCKY STICKER"));
        Player.Press("GREAT!");
        Player.UntilGone("YOUR EXTRAS");
        Player.Until("MULTIPLY YOUR WIN");
    }

    void BuyAndSpin()
    {
        BuySpin();
        Player.Press("Main/Wheel/Spin");
        Player.Wait(13);
    }

    void AssertSettled()
    {
        m_table.PlayOut();
        m_table.Settle();
        Assert.Equal(Coins, m_table.Coins);
    }

    [Fact]
    public void The_lucky_wheel_pays_the_win_times_the_segment_under_its_pointer()
    {
        Offer("lucky-wheel", "LUCKY WHEEL");
        (long before, long win) = (Coins - m_table.Slots.V_LastWin, long.Parse(m_table.Game.DB.m_SettingDB.SpinTurntable2_value!));
        Player.Press("BUY A SPIN");
        Player.Until("NO, THANKS");
        Player.Wait(0.5f);
        Player.Press("NO, THANKS");
        Player.Wait(2);

        Pay("BUY A SPIN");
        Player.Until("COLLECT", 20);
        Assert.Contains(m_table.World.Sounds.Playing, sound => sound.Clip.Name == "TurntableBonusAudio");
        Assert.DoesNotContain(m_table.World.Sounds.Playing, sound => sound.Clip.Name == "Spin" && !sound.Paused);
        Player.Wait(5.5f);

        FortuneWheel wheel = Get<SpinTurntable2_pre>().TurntableObj;
        Assert.Equal((long)(win * decimal.Parse(wheel[wheel.Pointed].Value.Text.TrimEnd('X'))), Coins - before);
        Assert.True(Player.Sees($"{Coins - before:n0}"));
        Player.Press("COLLECT");
        AssertSettled();
    }

    [Fact]
    public void A_spin_of_the_lucky_wheel_whose_answer_is_lost_isnt_sold_twice()
    {
        Offer("lucky-wheel", "LUCKY WHEEL");
        m_table.Game.Reply("luckySpinPay", "garbage");
        Pay("BUY A SPIN");
        Player.Until("PURCHASE SAVED", 20);
        Player.Press("OK");
        Player.Until("LUCKY WHEEL");

        Assert.False(Player.Sees("BUY A SPIN"));

        Player.Press("Decline");
        m_table.PlayOut();
        m_table.Game.Forgive("支付重试", "发生错误");
    }

    [Fact]
    public void The_lucky_wheel_may_turn_in_the_scene_of_events()
    {
        m_table.Game.Reply("spin", form =>
        {
            m_table.Game.Restore("spin");
            return m_table.Game.Answer("spin", form).Replace("changeScene=\"false\"", "changeScene=\"true\"");
        });
        m_table.Press("lucky-wheel");
        m_table.PlayUntil(() => m_table.World.SceneName == "BigAlert");
        Player.Until("LUCKY WHEEL");
        Player.Wait(1.5f);
        Player.Back();
        Player.Press("Decline");

        Player.Until(() => m_table.World.SceneName == "Game", () => "it doesn't lead back");
        AssertSettled();
    }

    [Theory]
    [InlineData("lucky-wheel", "LUCKY WHEEL")]
    [InlineData("multiplier-wheel", "MULTIPLY YOUR WIN")]
    public void An_offer_that_is_declined_pays_nothing_and_doesnt_come_again(string wheel, string title)
    {
        Offer(wheel, title);
        long before = Coins;

        Player.Back();
        Player.Press("Decline");

        AssertSettled();
        Assert.Equal(before, Coins);
        Assert.False(Player.Sees(title));
    }

    [Fact]
    public void Three_bought_spins_earn_the_gold_wheel_which_multiplies_their_sum()
    {
        Offer("multiplier-wheel", "MULTIPLY YOUR WIN");
        (long before, long win) = (Coins - m_table.Slots.V_LastWin, long.Parse(m_table.Game.DB.m_SettingDB.SpinTurntable_base));
        List<FortuneWheel> wheels = Get<SpinTurntable_pre>().TurntableObj;
        decimal Pointed(int wheel) => decimal.Parse(wheels[wheel][wheels[wheel].Pointed].Value.Text.Split('\n')[0]);

        decimal sum = 0;
        for (int spin = 0; spin < 3; spin++)
        {
            Assert.False(Player.Sees("GOLD SPIN"));
            BuyAndSpin();
            sum += Pointed(0);
        }
        Player.Press("COLLECT");
        Player.Wait(1);
        Player.Press("STAY");
        Player.Wait(1);
        Player.Press("GOLD SPIN");
        Player.Press("Gold/Wheel/Spin");
        Player.Wait(16);
        long expected = (long)(win * sum * Pointed(1));
        Player.Press("COLLECT");

        AssertSettled();
        Assert.Equal(expected, Coins - before);
    }

    [Fact]
    public void A_multiplied_win_that_the_server_hasnt_paid_can_be_asked_for_again()
    {
        Offer("multiplier-wheel", "MULTIPLY YOUR WIN");
        BuyAndSpin();
        long before = Coins;
        string note = "UnseenPrize" + m_table.Game.DB.m_LvDB.V_UserId;
        Assert.True(m_table.World.Settings.Has(note));      // who leaves now is told at the next start
        m_table.Game.Reply("getWinMultiplyBonus", "<root><other/></root>");

        Player.Press("COLLECT");
        Player.Until("CONNECTION LOST");
        Player.Press("OK");
        m_table.Game.Restore("getWinMultiplyBonus");
        Player.Press("COLLECT");

        AssertSettled();
        Assert.True(Coins > before);
        Assert.False(m_table.World.Settings.Has(note));
    }

    [Fact]
    public void A_bought_spin_that_wasnt_used_waits_for_the_next_offer()
    {
        Offer("multiplier-wheel", "MULTIPLY YOUR WIN");
        BuySpin();
        Player.Press("GET SPINS");
        Player.Wait(0.6f);
        Player.Press("Pay");
        Player.Until("NO, THANKS");
        Player.Wait(0.5f);
        Player.Press("NO, THANKS");
        Player.Wait(2);
        Assert.False(Player.Sees("YOUR EXTRAS"));
        Player.Press("Close");
        Player.Wait(0.6f);
        Player.Press("Decline");
        Player.Wait(0.6f);
        Player.Press("LEAVE");
        AssertSettled();

        Offer("multiplier-wheel", "MULTIPLY YOUR WIN");

        Assert.Equal("1", m_table.Game.DB.m_SettingDB.SpinTurntable_buyCount);
    }
}
