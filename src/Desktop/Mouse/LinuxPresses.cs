using System.Runtime.InteropServices;

namespace Desktop.Mouse;

/// <summary>
/// Hears what the display server sends to the game's window, a finger's presses among it, where the window library makes events of it. What the server
/// tells of the whole screen would also have the presses that close another program's menu over the game, or move the window.
/// </summary>
sealed unsafe partial class LinuxPresses : Presses
{
    const int ButtonPress = 4, ButtonRelease = 5, LeftButton = 1;
    const int FromProgram = 128;        // marks in addition what another program has sent

    /// <summary>As the server sends it.</summary>
    [StructLayout(LayoutKind.Explicit)]
    readonly struct Report
    {
        [FieldOffset(0)] public readonly byte Kind;
        [FieldOffset(1)] public readonly byte Button;
        [FieldOffset(24)] public readonly short X;
        [FieldOffset(26)] public readonly short Y;
    }

    static delegate* unmanaged<nint, void*, Report*, int> s_library;

    LinuxPresses(nint display)
    {
        s_library = XESetWireToEvent(display, ButtonPress, &Hear);
        _ = XESetWireToEvent(display, ButtonRelease, &Hear);
    }

    /// <summary>Null where another kind of display is at work.</summary>
    public static LinuxPresses? Connect() => glXGetCurrentDisplay() is not 0 and var display ? new(display) : null;

    [UnmanagedCallersOnly]
    static int Hear(nint display, void* made, Report* sent)
    {
        if (sent->Button == LeftButton)
            Add((sent->Kind & ~FromProgram) == ButtonPress, new(sent->X, sent->Y));
        return s_library(display, made, sent);
    }

    /// <summary>The window library's own connection.</summary>
    [LibraryImport("libGLX.so.0")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, void*, Report*, int> XESetWireToEvent(nint display, int kind,
        delegate* unmanaged<nint, void*, Report*, int> read);
}
