using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Where Windows' task bar lies, which may be at any edge or hidden.</summary>
static unsafe partial class TaskBar
{
    const uint Nearest = 2;

    [StructLayout(LayoutKind.Sequential)]
    struct Monitor
    {
        public int Size, Left, Top, Right, Bottom, FreeLeft, FreeTop, FreeRight, FreeBottom, Flags;
    }

    /// <summary>What it takes of the height of the window's monitor.</summary>
    public static (float Above, float Below) Height
    {
        get
        {
            var monitor = new Monitor { Size = sizeof(Monitor) };
            _ = GetMonitorInfo(MonitorFromWindow((nint)Raylib.GetWindowHandle(), Nearest), ref monitor);
            return (monitor.FreeTop - monitor.Top, monitor.Bottom - monitor.FreeBottom);
        }
    }

    [LibraryImport("user32.dll")]
    private static partial nint MonitorFromWindow(nint window, uint otherwise);

    [LibraryImport("user32.dll", EntryPoint = "GetMonitorInfoW")]
    private static partial int GetMonitorInfo(nint monitor, ref Monitor info);
}
