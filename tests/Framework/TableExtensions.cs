using Game.Core;
using Tests.Classic.Console;

namespace Tests.Framework;

static class TableExtensions
{
    static readonly string[] s_buttons = ["COLLECT", "START"];

    /// <summary>Waits for the next free moment. Popups on the way are collected, or else closed with the back key.</summary>
    public static void FinishAll(this MachineTable table, float patience = 900) => table.Player.Until(() =>
    {
        if (table.Game.Root.m_AlertMgr.F_IsHasAlert())
        {
            if (Array.Find(s_buttons, table.Player.Sees) is { } button)
                table.Player.Press(button);
            else
                table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        }
        return table.IsReady;
    }, () => $"the spin doesn't end: {string.Join(" | ", table.Player.Texts)}", patience);
}
