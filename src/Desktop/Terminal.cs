using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Windows gives a program with windows no terminal, also when it was started from one.</summary>
static partial class Terminal
{
    const int ThatOfTheStarter = -1;

    /// <summary>From now on the console is the terminal that started the program, if there is one.</summary>
    public static void Attach()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(ThatOfTheStarter);
    }

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);
}
