using Engine;
using Game.Core;
using Tests.Classic.Console;

namespace Tests.PlayTypes.First;

static class GameTable
{
    /// <summary>The server's reply to the next spin; those after it are its own again.</summary>
    public static void Tell(this MachineTable table, string icons, string play, string more = "")
    {
        table.Game.Reply("spin", _ =>
        {
            table.Game.Restore("spin");
            return $"<root><result icons='{icons}' play='{play}' win='0' plg='{table.Game.Account.Coins}' {more} /></root>";
        });
    }

    public static MachineTable At(string machine) => new(machine, account => account.Level = 9);

    public static int Count(this MachineTable table, string namePrefix) => Count(table.Game.World.Root, namePrefix);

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
    }, () => $"the machine doesn't go on: {string.Join(" | ", table.Player.Texts)}", 900);

    /// <summary>To the end of the feature, after which the coins on the screen are those of the account.</summary>
    public static void PlayOut(this MachineTable table, params string[] taps)
    {
        table.PlayUntil(() => table.IsReady && !table.Game.Root.m_AlertMgr.F_IsHasAlert(), taps);
        table.Settle();
        Assert.Equal(table.Game.Account.Coins, table.Coins);
    }
}
