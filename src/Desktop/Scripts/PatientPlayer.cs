using Engine;
using Engine.Scripting;
using Engine.Widgets;
using Game.Classic.Console;
using Game.Classic.PostSpin;
using Game.Lobby.Guides;
using static Game.Core.Hub;

namespace Desktop.Scripts;

/// <summary>Plays on until things have come to their end: collects, closes offers, and picks something where a game asks for it.</summary>
/// <param name="look">Called twice a second.</param>
public sealed class PatientPlayer(Pilot pilot, Action? look = null)
{
    const float LongestFeature = 900, Turn = 0.5f;

    static readonly string[] s_answers = ["COLLECT", "START"];

    readonly World m_world = pilot.World;
    readonly Random m_random = new(1);

    static bool IsCovered => DB.V_IfChangeing || Popups.HasPopups;

    /// <summary>The player presses anything instead, without reading it.</summary>
    public bool IsCareless { get; set; }

    /// <summary>A machine waits for the player's next spin.</summary>
    public bool CanSpin => !IsCovered && m_world.Find<GameConsole_pre>("GameConsole") is { m_isSpinRoll: false, SpinBoxCanSpin: true }
        && !Global.IsInAutoSpinState && Slots.V_FreeSpinNum == 0 && pilot.Reaches(m_world.Find("Spin")?.Get<TouchArea>());

    /// <summary>Nothing is asked or under way, in a machine or in the lobby.</summary>
    public bool IsFree => CanSpin || !IsCovered && DB.IsInHallScene;

    string Reason => m_world.Root.GetInChildren<SpinChain>()?.UnderWay is { } step ? $", as it waits for the step {step}" : "";

    /// <summary>Closes popups until no more come.</summary>
    public void Calm() => Rest(() => !IsCovered, 2.4f);

    /// <summary>Plays out whatever is under way.</summary>
    public void Finish() => Rest(() => IsFree, 4);

    void Rest(Func<bool> isQuiet, float seconds)
    {
        double busy = m_world.Now;
        Until(() =>
        {
            if (!isQuiet())
                busy = m_world.Now;
            return m_world.Now > busy + seconds;
        });
    }

    /// <summary>Plays on until something has come about.</summary>
    public void Until(Func<bool> condition)
    {
        double turn = m_world.Now + Turn;
        pilot.Until(() =>
        {
            if (condition())
                return true;
            if (m_world.Now < turn)
                return false;
            turn = m_world.Now + Turn;
            look?.Invoke();
            if (!IsFree)
                Answer();
            return false;
        }, () => $"it doesn't end{Reason}; the screen says: {string.Join(" | ", pilot.Texts)}", LongestFeature);
    }

    void Answer()
    {
        if (!IsCareless && s_answers.Any(pilot.TryPress))
            return;
        TouchArea[] areas = [.. pilot.Areas.Where(area => !IsKey(area))];
        if (areas.Length == 0)
            return;
        TouchArea any = areas[m_random.Next(areas.Length)];
        pilot.Press(IsCareless ? any : Array.Find(areas, area => area.Node.Name == "Close") ?? any);
    }

    /// <summary>A key of the machine; the host who explains them stands among them.</summary>
    static bool IsKey(TouchArea area) => area.Node.GetInParent<GameConsole_pre>() != null && area.Node.GetInParent<MirethGuide_pre>() is null;
}
