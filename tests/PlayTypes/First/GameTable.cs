using Engine;
using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Tests.Classic.Console;

namespace Tests.PlayTypes.First;

static class GameTable
{
    public const string Scatters = "13,2,3,4,13,6,7,8,13,1,2,3,4,5,6";

    public static MachineTable At(string machine) => new(machine, account => account.Level = 9);

    /// <summary>Spins once with this result in place of the server's.</summary>
    public static void Spin(this MachineTable table, string icons, string play, string more = "")
    {
        table.Tell(icons, play, more);
        table.Press();
    }

    /// <summary>The reply to the next spin; those after it are the server's own again.</summary>
    public static void Tell(this MachineTable table, string icons, string play, string more = "") => table.Game.Reply("spin", _ =>
    {
        table.Game.Restore("spin");
        return $"<root><result icons='{icons}' play='{play}' win='0' plg='{table.Game.Account.Coins}' {more} /></root>";
    });

    /// <summary>Fifteen or so many symbols without a win, with another one on some cells.</summary>
    public static string Icons(int symbol, int[] cells, int size = 15) =>
        string.Join(',', Enumerable.Range(0, size).Select(cell => cells.Contains(cell) ? symbol : 1 + cell % 9));

    public static int SymbolAt(int cell) => ((NewSlotView)NewSlotCtrl.Instance!.newSlotView).GetIconByIndex(cell)!.GetIconIndex();

    /// <summary>Objects of the reels and their play types whose names begin so.</summary>
    public static int Count(this MachineTable table, string namePrefix) => Count(NewSlotCtrl.Instance!.slotParent!, namePrefix);

    public static bool Shows(this MachineTable table, EM_AlertStyle popup) => table.Game.World.Find($"{popup}(Clone)") != null;

    static int Count(Node node, string prefix) => node.Active ? (node.Name.StartsWith(prefix) ? 1 : 0) + node.Children.Sum(child => Count(child, prefix)) : 0;

    /// <summary>Plays on as a player does who taps whatever waits for him, until something has come about.</summary>
    public static void PlayUntil(this MachineTable table, Func<bool> condition, params string[] taps) => table.Player.Until(() =>
    {
        if (condition())
            return true;
        if (Array.Find([.. taps, "COLLECT", "START"], table.Player.Sees) is { } tap)
            table.Player.Press(tap);
        else if (table.Game.Root.m_AlertMgr.F_IsHasAlert())
            table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        return false;
    }, () => $"the machine doesn't go on: {string.Join(" | ", table.Player.Texts)}", 400);

    public static void PlayUntilReady(this MachineTable table, params string[] taps) =>
        table.PlayUntil(() => table.IsReady && !table.Game.Root.m_AlertMgr.F_IsHasAlert(), taps);

    /// <summary>To the end of the feature, after which the coins on the screen are those of the account.</summary>
    public static void PlayOut(this MachineTable table, params string[] taps)
    {
        table.PlayUntilReady(taps);
        table.Settle();
        table.PlayUntilReady();
        Assert.Equal(table.Game.Account.Coins, table.Coins);
    }
}
