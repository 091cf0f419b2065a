using System.Diagnostics;
using Desktop.Drawing;
using Engine;

namespace Desktop;

/// <summary>Lets a world run in a window: fifty steps a second, shown as smoothly as the display can.</summary>
/// <param name="scripted">A script plays, and the player only watches.</param>
/// <param name="fast">Take the steps as fast as the machine can, and show only what is asked for.</param>
sealed class GameLoop(World world, Window window, bool scripted, bool fast)
{
    const int MostUnseen = 3;

    readonly Pacer m_pacer = new(() => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency, World.Delta);
    readonly DrawList m_between = new();
    DrawList m_before = new(), m_now = new();
    int m_unseen;

    public bool Running => !window.Closing && !world.QuitAsked;

    /// <summary>The next step of the world, when its time has come.</summary>
    public void Step()
    {
        if (!fast)
            ShowUntilDue();
        if (scripted)
            Window.Ignore();
        else
            window.Read(world.Input);
        world.Step();
        window.Layout = world.ScreenSize;
        (m_before, m_now) = (m_now, m_before);
        world.Draw(m_now);
    }

    public void SavePicture(string file) => window.SavePicture(m_now, file);

    void ShowUntilDue()
    {
        if (m_pacer.Left < 0 && ++m_unseen <= MostUnseen)
        {
            m_pacer.Take();         // late: rather step than draw
            return;
        }
        m_unseen = 0;
        if (window.RefreshInterval is > 0 and < World.Delta * 0.95)
            ShowInBetweens();
        else
            window.Show(m_now);
        while (!m_pacer.Take())
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, m_pacer.Left)));
    }

    void ShowInBetweens()
    {
        do
        {
            long start = Stopwatch.GetTimestamp();
            InBetween.Mix(m_before, m_now, (float)Math.Min(1, 1 - m_pacer.Left / World.Delta), m_between);
            window.Show(m_between);
            // the display itself should have held us up; where it doesn't, we wait
            double left = Math.Min(m_pacer.Left, window.RefreshInterval - Stopwatch.GetElapsedTime(start).TotalSeconds - 0.001);
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, left)));
        }
        while (m_pacer.Left > 0);
    }
}
