using static Game.Core.Hub;

namespace Tests.Impatience;

/// <summary>What still moves, counts or waits from one spin meets the result of the next.</summary>
sealed partial class Sitting
{
    /// <summary>Some buttons lead him away.</summary>
    bool IsAtMachine => m_game.Place == m_machine;

    /// <summary>Each of the machine's rounds right after each other one, at several paces and in automatic spins.</summary>
    public void Meet()
    {
        m_findings.Count("sittings");
        GrowUp();
        string[] rounds = [.. m_game.Machines.Single(machine => machine.Name == m_machine).Names.Distinct()];
        string[][] pairs = [.. from first in rounds from second in rounds select (string[])[first, second]];
        m_random.Shuffle(pairs);
        foreach (string[] pair in pairs)
        {
            m_rest++;
            m_story.Add(string.Join(", then ", pair));
            m_game.Trace($"---- {m_story[0]}");
            bool goesOn = (IsAtMachine || SitsDown()) && Follow(pair) && Calm("after both");
            m_findings.Count("rests");
            EndRest(goesOn);
        }
    }

    bool SitsDown()
    {
        if (!Calm("before the way in") || !m_game.InLobby && !Leaves())
            return false;
        m_game.Enter(m_machine);
        return Calm("after the way in");
    }

    /// <summary>SPIN as soon as it can be pressed, or a moment later, and once more to stop the reels. False when the second spin never comes.</summary>
    bool Follow(string[] pair)
    {
        var due = new Queue<string>(pair);
        m_habits.Round = _ => due.TryDequeue(out string? round) ? round : null;
        bool isAutomatic = Chance(0.3), stops = Chance(0.7);
        int pause = Any([0, 0, 5, 15, 30, 60, 100]), ready = 0;
        double end = World.Now + Patience;
        for (int spins = m_habits.Spins; due.Count > 0 && World.Now < end && IsAtMachine; m_game.Step())
        {
            if (spins != (spins = m_habits.Spins))
                end = World.Now + Patience;
            bool canSpin = m_game.Console is { m_isSpinRoll: false, SpinBoxCanSpin: true };
            ready = canSpin ? ready + 1 : 0;
            if (!m_game.Player.Reaches(m_game.Spin) || World.Now > end - Patience / 2 && Chance(0.5))
                Nudge(9);
            else if (canSpin ? ready > pause && !Global.IsInAutoSpinState : stops && !isAutomatic)
                m_game.Press(m_game.Spin!, isAutomatic ? 105 : m_random.Next(1, 3));
        }
        m_habits.Round = _ => null;
        return due.Count == 0 || !IsAtMachine || Trapped("the second spin never comes");
    }
}
