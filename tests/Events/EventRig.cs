using Desktop.Scripts;
using Engine.Scripting;
using Server;
using Tests.Rig;

namespace Tests.Events;

/// <summary>A player in the lobby, for whom some events run out of turn and whose album has its pictures.</summary>
public sealed class EventRig : IDisposable
{
    public EventRig(params string[] events)
    {
        Game.LogIn();
        Game.DB.m_LvDB.V_isNew = false;
        foreach (string name in events)
            ShortWay.Rehearse(Player, name);
        Game.GoTo("Scence");
        Player.Until(() => global::Game.Cards.AmazingCards_LoadAB_pre.Instance!.IsResoureceReadyOk, () => "the album's pictures don't come", 60);
        Player.Wait(3);
    }

    public GameRig Game { get; } = new();
    public Pilot Player => Game.Player;
    public Player OnServer => Game.Server.Players.Single(player => player.Id == Game.DB.m_LvDB.V_UserId);

    public T Get<T>() where T : class => Game.World.Root.GetInChildren<T>(hiddenToo: true)!;

    /// <summary>Clicks a button of the dock, past the hints that the lobby has for a newcomer.</summary>
    public void Tap(string node, string method) => Assert.True(Game.World.Find(node)!.Send(method));

    public void Reach(string scene) => Player.Until(() => Game.World.SceneName == scene && !Game.DB.V_IfChangeing, () => $"{scene} doesn't come", 60);

    /// <summary>One after the other, each when it has come to rest.</summary>
    public void Press(params string[] things)
    {
        foreach (string thing in things)
        {
            Player.Until(thing, 40);
            Player.Wait(0.6f);
            Player.Press(thing);
        }
    }

    /// <summary>Presses whichever of these shows first.</summary>
    public void PressAny(params string[] texts)
    {
        Player.Until(() => texts.Any(Player.Texts.Contains), () => $"none of {string.Join(", ", texts)} in {string.Join(" | ", Player.Texts)}", 40);
        Press(texts.First(Player.Texts.Contains));
    }

    public void Spin()
    {
        Player.Wait(3);
        Player.Press("SpinKey");
    }

    public void AssertCoinsAgree() => Assert.Equal(Game.Account.Coins, Game.DB.m_LvDB.V_GetNowPoint);

    public void Fail(string action) => Game.Reply(action, "<root></root>");

    public void Dispose() => Game.Dispose();
}
