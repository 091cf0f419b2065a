using Engine.Widgets;
using Tests.Rig;

namespace Tests.Whole;

/// <summary>From the start of the game on, anything is pressed: nothing may go wrong, and no screen may hold the player for ever.</summary>
public class WanderTests
{
    const float Seconds = 600, Patience = 300;

    public static TheoryData<int, int> Many => Make();
    static TheoryData<int, int> Make() { var d = new TheoryData<int, int>(); for (int n = 0; n < int.Parse(Environment.GetEnvironmentVariable("N") ?? "6"); n++) d.Add(n + int.Parse(Environment.GetEnvironmentVariable("S") ?? "0"), n % 3 == 0 ? 1 : n % 3 == 1 ? 25 : 120); return d; }

    [Theory]
    [MemberData(nameof(Many))]
    public void A_restless_player_breaks_nothing(int seed, int level)
    {
        using var game = new GameRig();
        game.LogIn();
        game.Account.Level = level;
        game.LogIn();
        game.GoTo("Scence");
        var player = new RestlessPlayer(game, seed);
        for (double free = 0; game.World.Now < Seconds;)
        {
            game.Player.Wait(0.4f);
            player.PressAny(area => !Leaves(area));
            if (game.World.Find("Spin")?.Get<TouchArea>() is { } spin ? player.Reaches(spin) : game.World.SceneName == "Scence" && !game.Root.m_AlertMgr.F_IsHasAlert())
                free = game.World.Now;
            player.Check(game.World.Now < free + Patience, "the player is held");
        }
    }

    static bool Leaves(TouchArea area) => area.Node.Path.Contains("QuitConfirm") && area.Node.Name != "Close";
}
