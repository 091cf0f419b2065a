using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Where no window can open, the window library writes a log line and then crashes. This reads the line and ends the program in time.</summary>
static unsafe class WindowTrouble
{
    static readonly (string Sign, string Advice)[] s_advice =
    [
        ("DISPLAY", "There is no display to open a window on. ./play shows the game on a virtual one."),
        ("open display", "There is no display to open a window on. ./play shows the game on a virtual one."),
        ("load Xlib", "The window needs system libraries that are missing. On Debian and Ubuntu ./play installs them."),
        ("GLX: ", "The window needs OpenGL 3.3, which this display doesn't offer."),
        ("WGL: ", "The window needs OpenGL 3.3, which the graphics driver doesn't offer."),
    ];

    public static void Watch()
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
    }

    public static void StopWatching()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* arguments)
    {
        string line = Logging.GetLogMessage((nint)format, (nint)arguments);
        foreach ((string sign, string advice) in s_advice)
            if (line.Contains(sign))
            {
                Console.Error.WriteLine(advice);
                Environment.Exit(2);
            }
    }
}
