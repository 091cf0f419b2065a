using System.Numerics;
using Desktop.Mouse;
using Engine;
using Raylib_cs;

namespace Desktop;

public sealed partial class Window
{
    static readonly (KeyboardKey Pressed, Key Means)[] s_keys =
    [
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End), (KeyboardKey.Space, Key.Space),
    ];

    /// <summary>Lets the window follow the player's hand, but nothing of it reaches the game.</summary>
    public static void Ignore() => Raylib.PollInputEvents();

    /// <summary>Tells what the player has done since the last call.</summary>
    public void Read(Input input)
    {
        Raylib.PollInputEvents();
        ReadButton(input);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches)
            input.Scroll(notches);

        // the queues hold what was pressed and let go again between two calls, too
        for (int key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            Press((KeyboardKey)key, input);
        for (int character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
            if (character <= char.MaxValue)
                input.Type((char)character);
        foreach ((KeyboardKey key, Key means) in s_keys)
        {
            if (Raylib.IsKeyPressedRepeat(key))
                input.PressKey(means);
            if (Raylib.IsKeyReleased(key))
                input.ReleaseKey(means);
        }
    }

    /// <summary>
    /// One press or release a call, so that the game sees each. Without any it hears how the button stands: the window library lets go of it when the
    /// window loses the focus.
    /// </summary>
    void ReadButton(Input input)
    {
        if (!Presses.TryTake(out (bool IsDown, Vector2 Place) button))
            button = (Raylib.IsMouseButtonDown(MouseButton.Left), Raylib.GetMousePosition());
        if (Size is { X: > 0, Y: > 0 })     // Windows leaves a minimised one none, and a list that is dragged would go to nowhere
            input.Move(Box.ToLayout(button.Place * Pixels / Size));
        if (button.IsDown)
            input.Press(byHand: true);
        else
            input.Release();
    }

    static void Press(KeyboardKey key, Input input)
    {
        bool alt = Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt);
        if (key == KeyboardKey.F11 || (key == KeyboardKey.Enter && alt))
            FullScreen.Switch();
        else if (key == KeyboardKey.Escape)
            input.PressBack();
        else
            foreach ((KeyboardKey pressed, Key means) in s_keys)
                if (pressed == key)
                {
                    input.PressKey(means);
                    if (Raylib.IsKeyUp(key))
                        input.ReleaseKey(means);
                }
    }
}
