using Game.Cards;
using Game.Core;
using Server.Players;
using Tests.Events;

namespace Tests.Cards;

/// <summary>The album before the player has it.</summary>
public sealed class EntranceTests : IDisposable
{
    readonly EventRig m_rig = new();

    public void Dispose() => m_rig.Dispose();

    AmazingCards_Enter_pre Button => m_rig.Get<AmazingCards_Enter_pre>();

    void Refresh(string attributes)
    {
        m_rig.Game.Reply("amazingCardRefresh", $"<root><amazingCards {attributes} /></root>");
        m_rig.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.AmazingCardRefresh);
        m_rig.Player.Wait(10);
    }

    [Fact]
    public void The_level_that_opens_it_brings_the_first_pack()
    {
        Assert.True(m_rig.Player.Sees("LV5") && !Button.EnterObj.Active);
        m_rig.Game.Enter("PearlPalace");
        m_rig.Game.Account.Experience = Levels.Reached(5);
        m_rig.Spin();
        for (int i = 0; i < 60 && !m_rig.Player.Sees("ALBUM UNLOCKED!"); i++)
        {
            if (m_rig.Game.Root.m_AlertMgr.F_IsHasAlert())
                m_rig.Player.Back();
            m_rig.Player.Wait(1);
        }
        m_rig.Press("GREAT!");
        m_rig.Player.Until("A super pack for free", 30);
    }

    [Fact]
    public void Without_an_album_the_badges_stand_in_its_place()
    {
        Refresh("status=\"-1\"");
        Assert.True(Button.Btn_Badges.Active && !Button.Main.Active);
    }

    [Fact]
    public void A_new_season_replaces_the_old_files_and_waits_after_a_failure()
    {
        Refresh("status=\"1\" url=\"http://localhost/files/season2.ab\"");
        Assert.Empty(Directory.GetFiles(Path.Combine(m_rig.Game.DB.V_ResPath, "amazingcards")));
        Assert.Single(m_rig.Game.Requests, request => request.Action == "season2.ab");
        Assert.False(Button.EnterObj.Active);
    }
}
