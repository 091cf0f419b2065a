using Engine.Widgets;
using Tests.Rig;

namespace Tests.Whole;

/// <summary>From the start of the game on, anything is pressed: nothing may go wrong, and no screen may hold the player for ever.</summary>
public class WanderTests
{
    const float Seconds = 600, Patience = 300;

    static readonly int[] s_levels = [60, 1, 25, 120, 7];

    /// <summary>Some of the walks that "soak walk" plays in any number.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_restless_player_breaks_nothing(int seed) => Walk(seed);

    internal static void Walk(int seed)
    {
        using var game = new GameRig();
        game.LogIn();
        game.Account.Level = s_levels[seed % s_levels.Length];
        game.LogIn();
        game.GoTo("Scence");
        var player = new RestlessPlayer(game, seed);
        for (double free = 0; game.World.Now < Seconds;)
        {
            game.Player.Wait(0.4f);
            player.PressAny(area => !Leaves(area));
            if (game.World.Find("Spin")?.Get<TouchArea>() is { } spin
                ? game.Player.Reaches(spin)
                : game.World.SceneName == "Scence" && !game.Root.m_AlertMgr.F_IsHasAlert())
                free = game.World.Now;
            player.Check(game.World.Now < free + Patience, "the player is held");
        }
    }

    static bool Leaves(TouchArea area) => area.Node.Path.Contains("QuitConfirm") && area.Node.Name != "Close";
}
