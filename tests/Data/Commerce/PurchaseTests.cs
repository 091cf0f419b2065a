using Game.Core;
using Game.Net.Phone;
using Tests.Rig;

namespace Tests.Data.Commerce;

public sealed class PurchaseTests : IDisposable
{
    readonly GameRig m_rig = new();
    readonly Heard m_heard;

    public PurchaseTests()
    {
        m_rig.LogIn();
        m_heard = new(m_rig, EM_GAMEEVENT.CheckPay, EM_GAMEEVENT.PayOver, EM_GAMEEVENT.OnlyAddCoinAdmin);
        SandboxStore.Ask = (_, answer) => answer(StoreAnswer.Bought);
    }

    long Coins => m_rig.DB.m_LvDB.V_GetNowPoint;

    public void Dispose()
    {
        SandboxStore.Ask = StoreWindow.Open;
        m_rig.Dispose();
    }

    void Buy(string pid, int type)
    {
        m_heard.Events.Clear();
        m_rig.Root.m_PhoneHelper.F_BuyItem(pid, type: type);
        m_rig.Player.Until(() => m_heard.Events.Contains("PayOver"), () => "the purchase doesn't end");
    }

    [Fact]
    public void APackIsPaidWithItsBonusAndLeavesNothingPending()
    {
        long before = Coins;

        Buy("coins_199", 5);

        Assert.Equal((200_000, 100_000, 100_000), (m_rig.DB.m_ShopDB.V_GetGold, m_rig.DB.m_ShopDB.V_FirstBuy, m_rig.DB.m_ShopDB.V_NorGold));
        Assert.Equal(["OnlyAddCoinAdmin 200000", "CheckPay Success", "PayOver"], m_heard.Events);
        Assert.Equal((before + 200_000, m_rig.Account.Coins), (Coins, Coins));
        Assert.False(m_rig.DB.m_SettingDB.IfLastPurchase());
        Assert.Empty(SandboxStore.Unfinished);
    }

    [Fact]
    public void ABoosterRunsAfterItsPurchase()
    {
        Buy("xp_299", 38);
        Assert.Equal(["CheckPay", "PayOver", "PayOver"], m_heard.Events);
        Assert.Equal(24 * 3600, m_rig.DB.m_PropDB.GetLoginPropDetail(3)!.leftTime);
    }

    [Fact]
    public void ThePiggyBankGivesWhatItHolds()
    {
        long before = Coins;
        m_rig.DB.m_LvDB.F_GetPiggyInfo();
        m_rig.Player.Until(() => m_rig.DB.m_LvDB.V_PigInfo.PigPid != "", () => "no piggy bank");

        Buy(m_rig.DB.m_LvDB.V_PigInfo.PigPid, 30);

        Assert.Equal(before + long.Parse(m_rig.DB.m_LvDB.V_PigInfo.PigCoins), Coins);
        Assert.Equal(Coins, m_rig.Account.Coins);
    }

    /// <summary>Whatever the server answers, the window that waits is released, and a paid purchase stays pending until it is confirmed.</summary>
    [Theory]
    [InlineData("not xml")]
    [InlineData("""<root><error id="10001"/></root>""")]
    [InlineData("""<root><result gold="x" plg="5" isSuc="0"/></root>""")]
    [InlineData("<root><x/></root>")]
    public void AnUnconfirmedPurchaseIsSentAgainFromTheLobby(string reply)
    {
        long before = Coins;
        m_rig.Reply("getPayVerify", _ => reply);
        Buy("coins_199", 5);
        Assert.Equal(before, Coins);
        Assert.True(m_rig.DB.m_SettingDB.IfLastPurchase());

        m_rig.Restore("getPayVerify");
        m_rig.DB.m_ShopDB.F_SendPendingPurchase();
        m_rig.Player.Until(() => !m_rig.DB.m_SettingDB.IfLastPurchase(), () => "the purchase stays pending");

        Assert.Equal((before + 200_000, m_rig.Account.Coins), (Coins, Coins));
        Assert.Empty(SandboxStore.Unfinished);
        m_rig.Errors.Clear();
    }

    /// <summary>The reply gets lost after the server has paid.</summary>
    [Fact]
    public void ARetryOfAPaidPurchasePaysNothingMore()
    {
        long before = Coins;
        bool lost = false;
        m_rig.Reply("getPayVerify", form =>
        {
            string reply = m_rig.Answer("getPayVerify", form);
            if (lost)
                return reply;
            lost = true;
            return "";
        });

        Buy("coins_199", 5);

        Assert.Equal((before + 200_000, m_rig.Account.Coins), (Coins, Coins));
        m_rig.Errors.Clear();
    }

    [Fact]
    public void ACancelledPurchaseReleasesTheWindowAtOnce()
    {
        SandboxStore.Ask = (_, answer) => answer(StoreAnswer.Declined);
        long before = Coins;
        m_rig.Root.m_PhoneHelper.F_BuyItem("coins_199", type: 5);
        Assert.Equal(["CheckPay False", "PayOver"], m_heard.Events);
        Assert.Equal(before, Coins);
        Assert.False(m_rig.DB.m_SettingDB.IfLastPurchase());
    }
}
