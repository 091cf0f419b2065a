using Desktop.Scripts;
using Game.Cards;
using Server.Cards;
using Server.Machines;
using Tests.Rig;

namespace Tests.Cards;

/// <summary>The window of a card pack.</summary>
public class PackTests
{
    /// <summary>He has left the machine in a run, and the game since then: it has yet to fetch the album.</summary>
    [Fact]
    public void Cards_of_automatic_spins_come_in_the_lobby_a_dozen_at_a_time()
    {
        using var rig = new GameRig();
        rig.LogIn();
        rig.Account.Level = 9;
        CardCollection cards = rig.OnServer!.Get<CardCollection>();
        (cards.Owed, cards.Copies[101]) = (30, 1);
        rig.OnServer.Get<MachineStates>().InRun = true;
        rig.GoTo("Scence");

        foreach (int count in (int[])[12, 12, 6])
        {
            new PatientPlayer(rig.Player).Until(() => rig.Player.Sees($"You won {count} Dazozuz Cards!"));
            IEnumerable<CardEntry> shown = rig.World.Root.GetAllInChildren<AmazingCards_Card_pre>().Select(view => view.Card);
            Assert.Equal(shown.OrderByDescending(card => card.IsNew), shown);
            rig.Player.Wait(2);
            rig.Player.Press("COLLECT");
        }
        Assert.Equal((0, 31), (cards.Owed, cards.Copies.Values.Sum()));
    }
}
