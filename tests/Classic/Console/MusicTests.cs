using Game.Classic.Console;
using Tests.Rig;

namespace Tests.Classic.Console;

/// <summary>When a machine's music plays is a matter of its settings.</summary>
public sealed class MusicTests : IDisposable
{
    readonly MachineTable m_table = new("FrontierGold", level: 9);

    public void Dispose() => m_table.Dispose();

    GameConsole_pre Console => m_table.Console;

    bool IsHeard => m_table.Game.Root.m_SoundMgr.F_IsPlayingSoundEff(m_table.Game.Root.m_ResHelper.Package!.Clip("Spin"));

    [Fact]
    public void ItMayEndWithTheReels()
    {
        m_table.Slots.OnlySpinPlaySound = "true";
        m_table.Press(m_table.Blank);
        m_table.Player.Wait(1);
        Assert.True(IsHeard);
        m_table.PlayUntil(() => m_table.IsReady);
        Assert.False(IsHeard);
    }

    [Fact]
    public void ItMayPlayAllTheTime()
    {
        m_table.Slots.V_BGSound = "Spin";
        Console.InitScenceSpinEff();
        Console.PlayBGMusicWhenEnterGame();
        m_table.Player.Wait(20);
        Assert.True(IsHeard);
        m_table.Play(m_table.Blank);
        m_table.Player.Wait(20);
        Assert.True(IsHeard);
    }
}
