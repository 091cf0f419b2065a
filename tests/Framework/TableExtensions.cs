using Tests.Classic.Console;

namespace Tests.Framework;

static class TableExtensions
{
    static readonly string[] s_buttons = ["COLLECT", "START"];

    /// <summary>Waits for the next free moment, and closes what big wins and free spins show on the way.</summary>
    public static void FinishAll(this MachineTable table, float patience = 900) => table.Player.Until(() =>
    {
        if (Array.Find(s_buttons, table.Player.Sees) is { } button)
            table.Player.Press(button);
        return table.IsReady;
    }, () => $"the spin doesn't end: {string.Join(" | ", table.Player.Texts)}", patience);
}
