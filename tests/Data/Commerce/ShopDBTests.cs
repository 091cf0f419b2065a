using Game.Core;
using Game.Data.Commerce;
using Tests.Rig;

namespace Tests.Data.Commerce;

public sealed class ShopDBTests : IDisposable
{
    readonly GameRig m_rig = new();

    ShopDB Shop => m_rig.DB.m_ShopDB;
    PropDB Boosters => m_rig.DB.m_PropDB;

    public void Dispose() => m_rig.Dispose();

    [Fact]
    public void A_failed_request_empties_the_shop_and_the_window_still_hears_of_it()
    {
        Shop.ShopInfo_CallBack("""<root><monthly type="get" canGet="true" coins="5"/><pay index="1" pid="a" price="4.99" pvalue="9"/></root>""", null);
        Assert.Equal(("$4.99", "get", "true", 5),
            (Shop.F_GetItemByIndex(1)!.NeedMoney, Shop.ShopMonthBuy_type, Shop.ShopMonthBuy_canGet, Shop.ShopMonthBuy_coins));

        var heard = new EventLog(m_rig, EM_GAMEEVENT.ShopOk);
        Shop.ShopInfo_CallBack(Game.Data.Reply.Failed, null);
        Assert.Equal((0, "false", 0, 1), (Shop.V_ShopItemNum, Shop.ShopMonthBuy_type, Shop.ShopMonthBuy_coins, heard.Events.Count));
    }

    [Fact]
    public void The_special_offer_ends_with_a_reply_without_it_and_the_others_stay()
    {
        Shop.Refresh("""
            <root><specialmall left="3" p1="1,2,3,4" p2="1,2,3,4" p3="1,2,3,4,30" btnp="1,2,3,4" closep="1,2,3,4"/>
            <premiuact><premium pid="p" days="7"><prop type="3" m="1" leftTime="60"/></premium></premiuact></root>
            """, null);
        Assert.Equal((30, 30, 3, 4), (Shop.specialmall!.p3.X, Shop.specialmall.p3.Y, Shop.specialmall.p3.Z, Shop.specialmall.p3.W));

        Shop.Refresh("<root><x/></root>", null);
        Assert.Null(Shop.specialmall);
        Assert.Equal(60, Shop.premiumActivity!.props[0].leftTime);
    }

    [Fact]
    public void Boosters_run_out_and_stay_until_the_next_reply()
    {
        Boosters.PropInfo_CallBack("""
            <root><playerProp><prop type="1" m="1" leftTime="2"/><prop type="5" m="1" leftTime="90"/></playerProp><cashback coins="7"/></root>
            """, null);
        Assert.Equal((true, 7, 2), (Boosters.showCashBackInfo, Boosters.cashBackCoins, Boosters.cashBackRate));

        for (int second = 0; second < 3; second++)
            Boosters.BatchUpdateCd();
        Assert.Equal(0, Boosters.GetLoginPropDetail(1)!.leftTime);

        Boosters.PropInfo_CallBack("""<root><gainProp><prop type="3" m="1" time="60"/></gainProp><luckyPay num="2" status="0" leftTime="9"/></root>""", null);
        Assert.Equal([3, 12], Boosters.purchaseRewordProps.Select(prop => prop.propType));
        Assert.Equal((false, 2), (Boosters.showCashBackInfo, Shop.luckySticker.num));
    }

    [Theory]
    [InlineData(1, "", 60, null, false, "TURBO WHEEL", "1 Mins")]
    [InlineData(1, "", 61, null, false, "TURBO WHEEL", "2 Mins")]
    [InlineData(1, "", 61, "FOREVER", false, "TURBO WHEEL", "FOREVER")]
    [InlineData(7, "5-3-4", 0, null, false, "5 AMAZING CARDS", "Min 3 of 4 Stars")]
    [InlineData(7, "3", 0, null, true, "AMAZING CARD", "+3")]
    [InlineData(7, null, 0, null, true, "AMAZING CARD", "+")]
    [InlineData(11, "12000", 0, null, false, "VIP POINTS", "12,000 VIP Points")]
    [InlineData(70, "1", 0, null, false, "", "")]
    public void A_booster_is_called_by_its_name(int kind, string? data, float time, string? shown, bool bought, string name, string value)
    {
        var booster = new PropDetail { propType = kind, data = data, leftTime = time, displayTime = shown };
        Assert.Equal((name, value), (PropDetail.GetPropDesc(booster, bought), PropDetail.GetPropInfo(booster, bought)));
    }
}
