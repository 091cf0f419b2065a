using System.Numerics;
using Desktop.Drawing;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The game's window: shows what the world draws and tells it what the player does.</summary>
public sealed class Window : IDisposable
{
    const string Title = "Coral Crown Reels";

    readonly Painter m_painter;
    Letterbox m_box;

    public Window(int width, int height)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(width, height, Title);
        Raylib.SetExitKey(KeyboardKey.Null);        // Escape is the game's back button
        m_painter = new Painter();
    }

    public bool Closing => Raylib.WindowShouldClose();

    static Vector2 Pixels => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    public void Read(Input input, Vector2 layout)
    {
        Raylib.PollInputEvents();
        m_box = Letterbox.Fit(Pixels, layout);
        input.Move(m_box.ToLayout(Raylib.GetMousePosition()));
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            input.Press();
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            input.Release();
        if (Raylib.IsKeyPressed(KeyboardKey.Escape))
            input.PressBack();
    }

    public void Show(DrawList list)
    {
        m_painter.Draw(list, m_box, Pixels);
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Saves what the window shows for this list.</summary>
    public void SavePicture(DrawList list, string file)
    {
        m_painter.Draw(list, m_box, Pixels);
        Image image = Raylib.LoadImageFromScreen();
        bool saved = Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        if (!saved)
            throw new IOException($"The picture {file} can't be written");
    }

    public void Dispose()
    {
        m_painter.Dispose();
        Raylib.CloseWindow();
    }
}
