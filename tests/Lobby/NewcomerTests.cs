using Desktop.Scripts;
using Tests.Rig;

namespace Tests.Lobby;

/// <summary>The edition with the host, played from its first start as a new player would.</summary>
public sealed class NewcomerTests
{
    const int Goal = 10;

    [Fact]
    public void Every_level_up_to_the_tenth_leads_on()
    {
        using var game = new GameRig(scene: null, edition: "900");
        foreach (string text in new[] { "Welcome*", "Choose*", "Here are*" })
        {
            game.Player.Until(text, 60);
            game.Player.Press("Next");
        }
        game.Player.Until(() => game.World.SceneName == "Scence", () => "the lobby doesn't open", 60);
        var player = new PatientPlayer(game.Player);
        var played = new List<string>();
        while (game.Account.Level < Goal)
        {
            Enter(game, player);
            played.Add(game.DB.m_slotsDB.V_NowMission!.name);
            int level = game.Account.Level;
            game.Player.Wait(5);        // the host has a word to say
            player.Until(() => player.CanSpin);
            while (game.Account.Level == level)
            {
                game.Player.Press("Spin");
                player.Until(() => player.CanSpin);
            }
            Leave(game);
        }
        Assert.Equal(played.Count, played.Distinct().Count());
        Assert.Equal(game.Account.Coins, game.DB.m_LvDB.V_GetNowPoint);
    }

    /// <summary>Who is well placed in a tournament is asked whether he means it.</summary>
    static void Leave(GameRig game)
    {
        game.Player.Press("LOBBY");
        game.Player.Until(() =>
        {
            game.Player.TryPress("LEAVE");
            return game.World.SceneName == "Scence";
        }, () => $"there is no way back; the screen says: {string.Join(" | ", game.Player.Texts)}", 60);
    }

    /// <summary>The stage of a new machine leads there; the very first one is in the list.</summary>
    static void Enter(GameRig game, PatientPlayer player)
    {
        if (game.Account.Level == 1)
        {
            player.Calm();
            if (game.Player.TryPress("Menu/Open"))      // he has pressed anything, to find out what the host wants
                game.Player.Wait(1);
        }
        else
            player.Until(() => game.Player.Sees("PLAY NOW"));
        game.Player.Press(game.Account.Level == 1 ? "PEARL PALACE" : "PLAY NOW");
        game.Player.Until(() => game.DB.IsInGameScene, () => $"no machine opens; the screen says: {string.Join(" | ", game.Player.Texts)}", 60);
    }
}
