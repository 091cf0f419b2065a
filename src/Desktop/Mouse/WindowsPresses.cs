using System.Runtime.InteropServices;

namespace Desktop.Mouse;

sealed partial class WindowsPresses : Presses
{
    const int ButtonsAreSwapped = 23, LeftButton = 1, RightButton = 2;

    public WindowsPresses() => Take();

    /// <summary>Windows only tells whether there were any.</summary>
    public override int Take()
    {
        short state = GetAsyncKeyState(GetSystemMetrics(ButtonsAreSwapped) == 0 ? LeftButton : RightButton);
        IsDown = state < 0;
        return state & 1;
    }

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32.dll")]
    private static partial int GetSystemMetrics(int index);
}
