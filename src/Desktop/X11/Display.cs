using System.Runtime.InteropServices;

namespace Desktop.X11;

/// <summary>Whether a window can open at all, asked before trying: without a display the window library crashes.</summary>
static partial class Display
{
    static readonly string[] s_libraries = ["libX11.so.6", "libGL.so.1", "libXcursor.so.1", "libXi.so.6", "libXinerama.so.1", "libXrandr.so.2"];

    /// <summary>What a player can do about it, or null when all is well.</summary>
    public static string? Problem()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        string[] missing = [.. s_libraries.Where(library => !NativeLibrary.TryLoad(library, out _))];
        if (missing.Length > 0)
            return $"The window needs {string.Join(", ", missing)}. On Debian and Ubuntu ./play installs what is missing.";
        nint display = XOpenDisplay(0);
        if (display == 0)
            return "There is no display to open a window on. ./play shows the game on a virtual one.";
        _ = XCloseDisplay(display);
        return null;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
