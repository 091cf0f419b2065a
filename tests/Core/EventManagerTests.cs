/*
 * Checks how the event manager delivers: in the order of registration, also when handlers change
 * during a delivery, past a handler that throws, and not across a scene change. Talkers are the
 * handlers and write into one list per test, so the list tells who heard what, and in which order.
 */
using Game.Core;
using Tests.Rig;
using EventHandler = Game.Core.EventHandler;

namespace Tests.Core;

public class EventManagerTests
{
    sealed class Talker(string name, List<string> heard, Action? then = null) : EventHandler
    {
        public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
        {
            heard.Add($"{name}:{Parameter1}");
            then?.Invoke();
        }
    }

    [Fact]
    public void Handlers_may_come_and_go_while_an_event_is_delivered()
    {
        using var rig = new GameRig();
        EventManager bus = rig.Root.m_EventMgr;
        var heard = new List<string>();
        Talker third = new("third", heard), late = new("late", heard);
        Talker leaver = null!;
        // The action needs the very talker it belongs to, so the variable is declared first and
        // captured; it is set by the time an event is sent.
        leaver = new("leaver", heard, () =>
        {
            bus.UnregisterEvent(EM_GAMEEVENT.CanSpin, leaver);
            bus.RegisterEvent(EM_GAMEEVENT.CanSpin, late);
        });
        bus.RegisterEvent(EM_GAMEEVENT.CanSpin, leaver);
        bus.RegisterEvent(EM_GAMEEVENT.CanSpin, new Talker("second", heard));
        bus.RegisterEvent(EM_GAMEEVENT.CanSpin, third);
        Assert.False(bus.RegisterEvent(EM_GAMEEVENT.CanSpin, third));

        bus.SendEvent(EM_GAMEEVENT.CanSpin, "1");
        bus.SendEvent(EM_GAMEEVENT.CanSpin, "2");

        // The late one hears "1" although it joined during that delivery, and the leaver's going
        // makes nobody miss it. The refused second registration keeps "third" from being there
        // twice per event.
        Assert.Equal(["leaver:1", "second:1", "third:1", "late:1", "second:2", "third:2", "late:2"], heard);
    }

    [Fact]
    public void A_failing_handler_doesnt_keep_the_event_from_others()
    {
        using var rig = new GameRig();
        var heard = new List<string>();
        rig.Root.m_EventMgr.RegisterEvent(EM_GAMEEVENT.CanSpin, new Talker("bad", heard, () => throw new FormatException("bad number")));
        rig.Root.m_EventMgr.RegisterEvent(EM_GAMEEVENT.CanSpin, new Talker("good", heard));

        rig.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.CanSpin);

        // Parameter1 is null when none is sent, which leaves nothing after the colon.
        Assert.Equal(["bad:", "good:"], heard);
        Assert.Contains("bad number", Assert.Single(rig.Errors));
        rig.Forgive("bad number");
    }

    [Fact]
    public void A_scene_change_drops_all_handlers()
    {
        using var rig = new GameRig();
        var heard = new List<string>();
        rig.Root.m_EventMgr.RegisterEvent(EM_GAMEEVENT.CanSpin, new Talker("old", heard));

        rig.GoTo("Popups");
        rig.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.CanSpin);

        Assert.Empty(heard);
    }
}
