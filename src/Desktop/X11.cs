using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What every talk with Linux' display server begins and ends with.</summary>
static partial class X11
{
    public const string Library = "libX11.so.6";

    [LibraryImport(Library)]
    public static partial nint XOpenDisplay(nint name);

    [LibraryImport(Library)]
    public static partial int XCloseDisplay(nint display);

    [LibraryImport(Library)]
    public static partial nint XDefaultRootWindow(nint display);
}
