/*
 * Turns the machine's list of test results into buttons and hides itself when there is none.
 * OnStart gives each button its index and OnClickTestByIndex as callback; a click looks up the
 * entry, stores its result in Phone.AdminTestValue, and works the console's spin button.
 */
using Game.Classic.Console;

namespace Game.Core.Tools;

/// <summary>A tester's panel beside a machine: each button spins for a result that the server knows by name.</summary>
public class AdminTest_pre : ViewBase
{
    public GameConsole_pre? GameConsoleObj;
    /// <summary>
    /// A button's place in this list is the index of its entry, so entries beyond the last button
    /// can't be reached from the panel.
    /// </summary>
    public List<Node> buttonObj = [];

    /// <summary>Slides the panel in and out.</summary>
    public TweenPosition Tp = null!;

    /// <summary>Each entry: something, its caption, its result, joined by "_".</summary>
    static string[]? Entries => Machine?.AdminTest;

    protected override void OnStart()
    {
        GameConsoleObj = World.Find<GameConsole_pre>("GameConsole");
        if (Entries is not { Length: > 0 } entries)
        {
            Node.SetActive(false);
            return;
        }
        for (int i = 0; i < buttonObj.Count; i++)
        {
            // With 3 entries and 7 buttons, 0 to 2 stay visible and 3 to 6 are hidden.
            buttonObj[i].SetActive(i < entries.Length);
            buttonObj[i].Get<AdminTest_Button_pre>()!.SetInfo(i, OnClickTestByIndex);
            if (i < entries.Length && buttonObj[i].GetInChildren<Label>() is { } label)
                label.Text = entries[i].Split('_').ElementAtOrDefault(1) ?? "";
        }
    }

    public void OnClickTestByIndex(int index)
    {
        // "a_Big_b" splits into three parts, of which the last is the result; an index out of
        // range or an entry with fewer parts starts no spin, but the panel still slides out.
        if (Entries?.ElementAtOrDefault(index)?.Split('_') is { Length: > 2 } entry)
        {
            // Set before the button is pressed, so the value is in place when the spin starts.
            Phone.AdminTestValue = entry[2];
            GameConsoleObj?.OnClickSpin();
            GameConsoleObj?.OnClickedSpinRelease();
        }
        OnClickHide();
    }

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest1() => OnClickTestByIndex(0);

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest2() => OnClickTestByIndex(1);

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest3() => OnClickTestByIndex(2);

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest4() => OnClickTestByIndex(3);

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest5() => OnClickTestByIndex(4);

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest6() => OnClickTestByIndex(5);

    [Unused("the panel lists the tests of the machine")]
    public void OnClickTest7() => OnClickTestByIndex(6);

    public void OnClickShow() => Tp.PlayForward();

    public void OnClickHide() => Tp.PlayReverse();
}
