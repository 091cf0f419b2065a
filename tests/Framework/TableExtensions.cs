using Tests.Classic.Console;

namespace Tests.Framework;

static class TableExtensions
{
    /// <summary>Waits for the next free moment, and closes what big wins show on the way.</summary>
    public static void FinishAll(this MachineTable table, float patience = 900) => table.Player.Until(() =>
    {
        if (table.Player.Sees("COLLECT"))
            table.Player.Press("COLLECT");
        return table.IsReady;
    }, () => $"the spin doesn't end: {string.Join(" | ", table.Player.Texts)}", patience);
}
