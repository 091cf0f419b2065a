using Game.Data.Players;
using Tests.Rig;
using static Game.Core.EM_GAMEEVENT;

namespace Tests.Classic.PostSpin;

public class ChainTests
{
    [Fact]
    public void A_spin_without_anything_is_released_once()
    {
        using var rig = new PostSpinRig();
        rig.Spin();
        rig.Wait(2);

        Assert.Equal(1, rig.Count(CanSpin));
        Assert.Empty(NotedPopup.Shown);
    }

    [Fact]
    public void Popups_come_one_after_another_in_their_order()
    {
        using var rig = new PostSpinRig();
        NotedPopup.OnShow["SpinTurntable2"] = () => rig.Game.DB.m_SettingDB.SpinTurntable2_Active = "0";
        NotedPopup.OnShow["QuestBonus_2"] = () => rig.Game.DB.m_LvDB.QuestInfo_Bonus_2 = 0;
        NotedPopup.OnShow["QuestBonus_MegaWin"] = () => rig.Game.DB.m_LvDB.QuestInfo_Bonus_MegaWin = 0;
        NotedPopup.OnShow["BadgeGet"] = () => rig.Game.DB.m_LvDB.BadgesBonusList.Clear();
        NotedPopup.Hasty.Add("QuestBonus_2");       // closes while it opens
        rig.Spin(brings: () =>
        {
            rig.Game.DB.m_LvDB.BadgesBonusList.Add(new());
            rig.Game.DB.m_LvDB.QuestInfo_Bonus_MegaWin = 100;
            rig.Game.DB.m_LvDB.QuestInfo_Bonus_2 = 100;
            rig.Slots.Put(("m_IfDropCollect", true));
            rig.Slots.NoteFiveOfAKind();
            SettingDB settings = rig.Game.DB.m_SettingDB;
            (settings.SpinTurntable2_Active, settings.SpinTurntable2_Type, settings.SpinTurntable2_ShowType) = ("1", "win", 0);
            rig.Game.Root.m_PhoneHelper.IfFacebookBonus = true;
        });
        rig.Wait(0.3f);
        Assert.Equal(["FaceBookBonus 1"], NotedPopup.Shown);
        rig.Close();
        rig.Close();
        Assert.Equal(["FaceBookBonus 1", "AddCollectMis", "FiveInARow"], NotedPopup.Shown);
        rig.Close();
        Assert.Equal(0, rig.Count(CanSpin));
        rig.Close();
        rig.Close();
        rig.Close();

        Assert.Equal(["FaceBookBonus 1", "AddCollectMis", "FiveInARow", "SpinTurntable2", "QuestBonus_2", "QuestBonus_MegaWin", "BadgeGet"], NotedPopup.Shown);
        Assert.Equal(1, rig.Count(CanSpin));
    }

    [Fact]
    public void The_tutorial_is_not_interrupted_by_news()
    {
        using var rig = new PostSpinRig(tutorialDone: false);
        rig.Spin(brings: () => rig.Game.DB.m_LvDB.QuestInfo_Bonus_2 = 100);
        rig.Wait(1);

        Assert.Empty(NotedPopup.Shown);
        Assert.Equal(1, rig.Count(CanSpin));
    }

    [Fact]
    public void A_feature_bar_holds_the_chain_until_it_is_done()
    {
        using var rig = new PostSpinRig();
        rig.Spin(brings: () => rig.Slots.m_NowMission.ComJackpotBonus = 100);
        rig.Wait(1);
        Assert.Equal((1, 0), (rig.Count(ComJackpotWin), rig.Count(CanSpin)));

        rig.Slots.m_NowMission.ComJackpotBonus = 0;
        rig.Game.Root.m_EventMgr.SendEvent(DiamondPointEnd);
        Assert.Equal(1, rig.Count(CanSpin));
    }

    /// <summary>Nobody would ever end what nobody has begun.</summary>
    [Fact]
    public void A_feature_that_the_machine_does_not_show_does_not_hold_the_spin()
    {
        using var rig = new PostSpinRig();
        rig.Game.Root.m_EventMgr.UnregisterObjForAllEvent(rig.Heard);
        rig.Game.Root.m_EventMgr.RegisterEvent(CanSpin, rig.Heard);
        rig.Spin(brings: () =>
        {
            rig.Slots.m_NowMission.ComJackpotBonus = 100;
            rig.Slots.m_NowMission.WolfWild3 = "7";
            rig.Slots.Put(("m_IsDragons", true), ("m_IsChangeWild", true), ("V_MutilNum2", "9_9"));
        });
        rig.Wait(1);

        Assert.Equal(1, rig.Count(CanSpin));
    }

    [Fact]
    public void Each_end_of_an_animation_counts_once()
    {
        using var rig = new PostSpinRig();
        rig.Spin();
        rig.Wait(1);
        rig.Panel.HotSymbolEnd();
        rig.Panel.JackPotEnd();

        Assert.Equal(1, rig.Count(CanSpin));
    }

    [Fact]
    public void A_collect_bar_that_pays_keeps_the_spin_locked()
    {
        using var rig = new PostSpinRig();
        rig.Spin(brings: () => rig.Slots.Put(("StartRewardTopCollectNum", 1)));
        rig.Wait(1);

        Assert.Equal((0, 1), (rig.Count(CanSpin), rig.Count(StopCanSpin)));
    }

    [Fact]
    public void A_machine_with_jackpot_bets_tells_of_them_before_anything_else()
    {
        using var rig = new PostSpinRig(machine: machine => machine.JackpotBet.AddRange([50, 50000]));
        Assert.Equal(["JackPotBet"], NotedPopup.Shown);
        rig.Spin();
        rig.Wait(1);
        Assert.Equal(0, rig.Count(CanSpin));        // the way into the machine isn't over

        rig.Close();
        Assert.Equal(1, rig.Count(CanSpin));
        Assert.Contains(50000, rig.Game.DB.m_LvDB.m_Multiple);
        Assert.Equal(["JackPotBet"], NotedPopup.Shown);
    }
}
