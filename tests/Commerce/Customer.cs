using Engine.Scripting;
using Game.Core;
using Game.Net.StandIns;
using Server;
using Tests.Rig;

namespace Tests.Commerce;

/// <summary>A player who is logged in, at a store that answers at once.</summary>
public abstract class Customer : IDisposable
{
    protected Customer()
    {
        Rig.LogIn();
        SandboxStore.Ask = (_, answer) => answer(Store);
    }

    protected GameRig Rig { get; } = new();
    protected StoreAnswer Store { get; set; } = StoreAnswer.Bought;
    protected Pilot Player => Rig.Player;
    protected DBManager DB => Rig.DB;
    protected bool HasPopup => Rig.Root.m_AlertMgr.F_IsHasAlert();

    private protected Player Known => Rig.Server.Players.Single();

    protected void Sees(params string[] texts) => Assert.All(texts, text => Player.Until(text, 2));

    /// <summary>Presses once the popup has come to rest.</summary>
    protected void Press(string what)
    {
        Player.Until(what);
        Player.Wait(0.5f);
        Player.Press(what);
    }

    protected void CloseAll()
    {
        Player.Wait(0.5f);
        Again.Until(() => !HasPopup, () =>
        {
            Player.Back();
            Player.Wait(3);
        });
    }

    /// <summary>The server's clock, not the game's.</summary>
    protected void Pass(TimeSpan time)
    {
        Func<DateTime> clock = Rig.World.WallClock;
        Rig.World.WallClock = () => clock() + time;
    }

    protected Sent LastPurchase => Rig.Requests.Last(request => request.Action == "getPayVerify");

    public void Dispose()
    {
        SandboxStore.Ask = StoreWindow.Open;
        Rig.Dispose();
        GC.SuppressFinalize(this);
    }
}
