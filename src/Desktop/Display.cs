using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Whether a window can open at all, asked before trying: without a display the window library ends the program.</summary>
static unsafe class Display
{
    /// <summary>What a player can do about it, or null when all is well.</summary>
    public static string? Problem()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        string[] missing = [.. new[] { "libX11.so.6", "libGL.so.1", "libXcursor.so.1", "libXi.so.6", "libXinerama.so.1", "libXrandr.so.2" }
            .Where(library => !NativeLibrary.TryLoad(library, out _))];
        if (missing.Length > 0)
            return $"The window needs {string.Join(", ", missing)}. On Debian and Ubuntu ./play installs what is missing.";

        nint x11 = NativeLibrary.Load("libX11.so.6");
        var open = (delegate* unmanaged<nint, nint>)NativeLibrary.GetExport(x11, "XOpenDisplay");
        var close = (delegate* unmanaged<nint, int>)NativeLibrary.GetExport(x11, "XCloseDisplay");
        nint display = open(0);
        if (display == 0)
            return "There is no display to open a window on. ./play shows the game on a virtual one.";
        close(display);
        return null;
    }
}
