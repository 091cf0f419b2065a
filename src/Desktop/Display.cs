using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;
using Tmds.DBus.Protocol;

namespace Desktop;

/// <summary>The player's screen, which would go dark in the middle of automatic spins.</summary>
static partial class Display
{
    const uint UntilChanged = 0x8000_0000, SystemRequired = 1, DisplayRequired = 2;

    /// <summary>While it lives, the desktop keeps the screen on.</summary>
    static DBusConnection? s_desktop;

    /// <summary>Lasts until the game ends, however it does.</summary>
    public static void KeepOn()
    {
        if (OperatingSystem.IsWindows())
            SetThreadExecutionState(UntilChanged | SystemRequired | DisplayRequired);
        else if (OperatingSystem.IsMacOS())
            Caffeinate();
        else
            Task.Run(AskDesktop);
    }

    static void Caffeinate()
    {
        try
        {
            using Process? helper = Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]);
        }
        catch (Win32Exception error)
        {
            Log.Info($"The screen may go dark: {error.Message}");
        }
    }

    static async Task AskDesktop()
    {
        const string Name = "org.freedesktop.ScreenSaver";
        try
        {
            if (DBusAddress.Session is not { } address)
                return;
            s_desktop = new DBusConnection(address);
            await s_desktop.ConnectAsync();
            await s_desktop.CallMethodAsync(Inhibit(s_desktop));
        }
        catch (Exception error) when (error is DBusExceptionBase or ArgumentException)
        {
            Log.Info($"The screen may go dark: {error.Message}");
        }

        static MessageBuffer Inhibit(DBusConnection desktop)
        {
            using MessageWriter writer = desktop.GetMessageWriter();
            writer.WriteMethodCallHeader(Name, "/org/freedesktop/ScreenSaver", Name, "Inhibit", "ss");
            writer.WriteString("Coral Crown Reels");
            writer.WriteString("A game is being played");
            return writer.CreateMessage();
        }
    }

    [LibraryImport("kernel32.dll")]
    private static partial uint SetThreadExecutionState(uint state);
}
