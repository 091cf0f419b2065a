using Engine.Widgets;
using Tests.Rig;

namespace Tests.Whole;

/// <summary>Presses whatever can be pressed, without reading it. The same seed presses the same things.</summary>
sealed class RestlessPlayer(GameRig game, int seed)
{
    readonly Random m_random = new(seed);
    readonly Queue<string> m_last = [];

    /// <summary>Fails, also at the first error in the log, with what was pressed last and what the screen says.</summary>
    public void Check(bool isWell, string complaint)
    {
        if (isWell && game.Errors.Count == 0)
            return;
        complaint = game.Errors.FirstOrDefault() ?? complaint;
        game.Errors.Clear();
        Assert.Fail($"{complaint}\npressed:\n  {string.Join("\n  ", m_last)}\n{game.World.SceneName} says: {string.Join(" | ", game.Player.Texts)}");
    }

    public void PressAny(Func<TouchArea, bool> allowed)
    {
        TouchArea[] areas = [.. game.Player.Areas.Where(allowed)];
        if (areas.Length == 0)
            return;
        TouchArea chosen = areas[m_random.Next(areas.Length)];
        m_last.Enqueue($"{game.World.Now:0.0} {chosen.Node.Path}");
        if (m_last.Count > 8)
            m_last.Dequeue();
        game.Player.Press(chosen);
    }
}
