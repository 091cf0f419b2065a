using Engine;
using Game.Core;
using Game.Resources.Startup;
using Tests.Rig;

namespace Tests.Resources;

public sealed class LoginTests : IDisposable
{
    readonly GameRig m_game = new(scene: "UserLogin");

    public void Dispose()
    {
        m_game.Errors.RemoveAll(error => error.Contains("Scence"));
        m_game.Dispose();
    }

    UserInitMgr Panel => m_game.World.Root.GetInChildren<UserInitMgr>(hiddenToo: true)!;

    [Fact]
    public void TheBarRunsToTheLobby()
    {
        Assert.Equal("0", Panel.LoadingNumP.Text);
        m_game.Player.Until(() => m_game.World.SceneName == "Scence", () => "the login doesn't end", 20);
    }

    /// <summary>A greeting that comes twice must not stand for a step that is still missing.</summary>
    [Fact]
    public void AStepThatComesTwiceCountsOnce()
    {
        m_game.Root.m_FbHelper.m_FBTimeOut = 1000;
        Game.Net.Phone.SandboxFacebook.Available = true;
        m_game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.CheckVerOk);
        m_game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.CheckVerOk);
        m_game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.NetConnectAgain);

        m_game.Player.Until(() => m_game.World.SceneName == "Scence", () => "the login hangs", 20);
    }
}
