using Game.Core;
using Game.Data.Players;
using Game.Net.StandIns;
using Tests.Rig;

namespace Tests.Data.Players;

/// <summary>What the game asks for and what the local server gives, together.</summary>
public sealed class BonusTests : IDisposable
{
    readonly GameRig m_rig = new();

    public BonusTests() => m_rig.LogIn();

    DBManager DB => m_rig.DB;
    LevelDB Player => DB.m_LvDB;

    public void Dispose() => m_rig.Dispose();

    /// <summary>Asks, waits for the event and tells what it said and what the server has paid.</summary>
    (string Event, long Paid) Ask(EM_GAMEEVENT answer, Action ask)
    {
        long before = m_rig.Account.Coins;
        var heard = new EventLog(m_rig, answer);
        ask();
        m_rig.Player.Until(() => heard.Events.Count > 0, () => $"{answer} doesn't come");
        return (heard.Lines[0], m_rig.Account.Coins - before);
    }

    void NextDay()
    {
        DateTime now = m_rig.World.WallClock();
        m_rig.World.WallClock = () => now.AddDays(1);
    }

    [Fact]
    public void The_daily_wheel_turns_once_a_day_and_pays_what_its_board_shows()
    {
        m_rig.OnServer!.Get<global::Server.Players.DailyWheel.Days>().CashBack = 10_000;
        (string first, long paid) = Ask(EM_GAMEEVENT.TimeTurntableOk, Player.F_GetDailyTruetable);
        Assert.Equal("TimeTurntableOk", first);
        Assert.Contains(Player.V_DailyTurntableBonus.ToString(), Player.V_DailyTurntable);
        Assert.Equal(paid, Player.V_DailyTurntableBonus + Player.V_DailyTurntableFriendsBonus + Player.V_DailyTurntableVipBonus
            + Player.V_DailyTurntableDaysBonus + Player.V_CashBackBonus);

        Assert.Equal(("DailyTurntable 0", 0), Ask(EM_GAMEEVENT.DailyTurntable, Player.F_GetDailyTruetable));
        NextDay();
        Assert.Equal("DailyTurntable 1", Ask(EM_GAMEEVENT.DailyTurntable, Player.F_GetDailyTruetable).Event);
        Assert.Equal(2, Player.V_DailyTurntableDaysNum);
    }

    [Fact]
    public void The_hourly_bonus_gathers_again_after_a_collect()
    {
        var heard = new EventLog(m_rig, EM_GAMEEVENT.CollectNotOk);
        (string answer, long paid) = Ask(EM_GAMEEVENT.CollectOk, () => Player.F_GetUserCollect(1));
        long shown = Player.V_PlayerDayPayBonus.Bonus;
        Assert.Equal(("CollectOk 0", paid), (answer, shown));
        Assert.Equal(4 * Player.V_PlayerPay.m_PartPay, paid);

        Player.F_GetUserCollect(1);
        m_rig.Player.Until(() => heard.Events.Count > 0, () => "no refusal");
        Assert.Equal(0, Player.V_PlayerPay.m_PassTime);
    }

    [Fact]
    public void Every_fifth_collect_turns_a_wheel_whose_second_spin_is_for_sale()
    {
        m_rig.Account.VipPoints = 0;        // or its factor would come on top when the wheel stands
        for (int collect = 0; collect < 4; collect++, NextDay())
            Assert.Equal("CollectOk 0", Ask(EM_GAMEEVENT.CollectOk, () => Player.F_GetUserCollect(1)).Event);
        (string answer, long paid) = Ask(EM_GAMEEVENT.CollectOk, () => Player.F_GetUserCollect(1));
        LevelDB.DayBonusPay day = Player.V_PlayerDayPayBonus;
        Assert.Equal(("CollectOk 2", paid), (answer, day.Bonus));
        Assert.Contains(day.Bonus.ToString(), day.dayBonus);

        SandboxStore.Ask = (_, store) => store(StoreAnswer.Bought);
        paid = Ask(EM_GAMEEVENT.PayOver, () => m_rig.Root.m_PhoneHelper.F_BuyItem(day.Pid2, type: 31)).Paid;
        SandboxStore.Ask = StoreWindow.Open;
        Assert.Equal(DB.m_ShopDB.V_GetGold, paid);
        Assert.Contains((paid / DB.m_ShopDB.V_VipBonus).ToString(), day.dayBonus2);
    }

    [Fact]
    public void The_cocktail_pays_what_it_says_and_takes_time()
    {
        (_, long paid) = Ask(EM_GAMEEVENT.JWJInfoOver, Player.F_GetCocktailBonus);
        Assert.Equal((paid, 3600, 2), (Player.JWJ_Bonus, Player.JWJ_leftTime, Player.JWJ_Rate));
    }

    [Fact]
    public void A_cocktail_that_waits_keeps_its_factor_over_midnight()
    {
        DateTime now = m_rig.World.WallClock().Date.AddHours(18.5);
        m_rig.World.WallClock = () => now;
        long Drink() => Ask(EM_GAMEEVENT.JWJInfoOver, Player.F_GetCocktailBonus).Paid;
        long first = Drink();
        foreach (int factor in new[] { 2, 3, 4, 5, 5, 5, 2 })      // the last but one at half past midnight
        {
            now = now.AddHours(1);
            Assert.Equal((factor, factor * first), (Player.JWJ_Rate, Drink()));
        }
    }

    [Fact]
    public void Rating_the_game_pays_once()
    {
        (string first, long paid) = Ask(EM_GAMEEVENT.RateUsWindow, DB.m_SettingDB.F_GetRateUsResult);
        Assert.Equal(("RateUsWindow 1", paid), (first, DB.m_SettingDB.V_RateBonus));
        Assert.Equal(("RateUsWindow 0", 0), Ask(EM_GAMEEVENT.RateUsWindow, DB.m_SettingDB.F_GetRateUsResult));
    }

    [Fact]
    public void Gifts_arrive_are_collected_once_and_friends_return_them()
    {
        Ask(EM_GAMEEVENT.bagListOK, DB.m_BagDB.F_GetALLGift);
        var gift = DB.m_BagDB.V_BagBonusList[0];
        long before = Player.V_GetNowPoint;
        Assert.Equal(("GetBagOK", long.Parse(gift.Msg2)), Ask(EM_GAMEEVENT.GetBagOK, () => DB.m_BagDB.F_GetGiftById(gift.Id, 0)));
        Assert.Equal(before + DB.m_BagDB.V_BagBonus, Player.V_GetNowPoint);
        Assert.Equal(("GetBagOK", 0), Ask(EM_GAMEEVENT.GetBagOK, () => DB.m_BagDB.F_GetGiftById(gift.Id, 0)));

        Ask(EM_GAMEEVENT.GetSendGiftsOK, DB.m_BagDB.F_GetSendGifts);
        string friend = DB.m_BagDB.F_GetGiftsFriendByIndex(0)!.PlayerID;
        Ask(EM_GAMEEVENT.SendGiftsFriendOK, () => DB.m_BagDB.F_SendGiftsFriend(friend, DB.m_BagDB.V_GiftsMsg[0].GiftsOnlyID));
        Ask(EM_GAMEEVENT.GetSendGiftsOK, DB.m_BagDB.F_GetSendGifts);
        Assert.Equal(("true", 1), (DB.m_BagDB.F_GetGiftsFriendByIndex(0)!.isSend, DB.m_BagDB.V_DayNowSendGifts));

        NextDay();
        Ask(EM_GAMEEVENT.bagListOK, DB.m_BagDB.F_GetALLGift);
        Assert.Contains(DB.m_BagDB.V_BagBonusList, returned => returned.SendName == "Marina Bell");
    }

    [Fact]
    public void The_rest_is_answered_too()
    {
        Ask(EM_GAMEEVENT.CollectMission, Player.F_GetCollectMission);
        Ask(EM_GAMEEVENT.GetPigCoins, Player.F_GetPiggyInfo);
        Ask(EM_GAMEEVENT.CoinsTrack, () => { Player.F_SendCoin(); Player.F_GetCoinsTrack(); });
        Ask(EM_GAMEEVENT.FriendListSortOk, Player.F_GetFBFriendSort);
        Ask(EM_GAMEEVENT.AllRankOk, () => DB.m_SettingDB.F_GetAllPlayerRank(5));
        Ask(EM_GAMEEVENT.AllNewsOk, () => { DB.m_SettingDB.m_LastNewTicks = 0; DB.m_SettingDB.F_GetAllNews(); });
        Ask(EM_GAMEEVENT.ShopOk, DB.m_ShopDB.F_GetShopInfo);
        Ask(EM_GAMEEVENT.CheckPay, Player.F_GetUserFBLikeBonus);
        DB.m_SettingDB.AdPlayIsComplete = "true";
        DB.m_BagDB.V_AdType = Seal.Put($"video:{m_rig.Root.m_PhoneHelper.F_GetUUID()}", "1");
        Assert.True(Ask(EM_GAMEEVENT.AdVideoEndAddCoin, () => DB.m_BagDB.F_GetADCoins(true)).Paid > 0);
        m_rig.Root.m_PhoneHelper.FacebookBonusBid = Seal.Put("link", "today");
        Ask(EM_GAMEEVENT.FacebookBonusEvent, DB.m_SettingDB.F_StartFacebookBonus);
        Assert.Equal("FacebookBonusEvent 2", Ask(EM_GAMEEVENT.FacebookBonusEvent, DB.m_SettingDB.F_GetFacebookBonus).Event);

        Assert.Equal((6, 12, 100), (DB.m_ShopDB.V_ShopItemNum, Player.V_FBFriendSortNum, DB.m_SettingDB.V_WeekRankInfoNum));
        Assert.Equal(15, DB.m_PropDB.GetAllPropPays().Count);
        Assert.True(DB.m_SettingDB.F_IsHasNewsInToday());
    }
}
