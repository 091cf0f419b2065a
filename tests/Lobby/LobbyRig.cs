using Game.Core;
using Game.Lobby;
using Tests.Rig;

namespace Tests.Lobby;

/// <summary>The lobby of a player who is logged in; nothing is open and nothing on its way.</summary>
public sealed class LobbyRig : IDisposable
{
    public LobbyRig()
    {
        Game.LogIn();
        Game.GoTo("Scence");
        Game.Player.Until(() => Game.Root.m_PhoneHelper.HasCheckMission && View.CheckMisInfoBg is { ActiveSelf: false },
            () => "the lobby doesn't finish loading", 60);
    }

    public GameRig Game { get; } = new();
    public ScenceView View => Game.World.Find("Camera")!.Get<ScenceView>()!;

    /// <summary>The lobby's own tune is heard.</summary>
    bool HasMusic => Game.World.Sounds.Playing.Any(sound => sound is { IsPlaying: true, Clip.Name: "lobby" });

    /// <summary>Goes into the shop from a popup that has music of its own.</summary>
    public void AssertMusicIsBackInTheShop()
    {
        Assert.False(HasMusic);
        Game.Player.Press("BUY");
        Game.Player.Until("$1.99");
        Assert.True(HasMusic);
    }

    public T Get<T>() where T : class => Game.World.Root.GetInChildren<T>(hiddenToo: true)!;

    public void Send(EM_GAMEEVENT id, string? first = null, string? second = null) => Game.Root.m_EventMgr.SendEvent(id, first, second);

    public Sent Last(string action) => Game.Requests.Last(request => request.Action == action);

    public int Count(string action) => Game.Requests.Count(request => request.Action == action);

    public void Dispose() => Game.Dispose();
}
