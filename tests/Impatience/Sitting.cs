using System.Text.RegularExpressions;
using Engine;
using Engine.Widgets;
using Game.Classic.Console;
using Game.Lobby.Tiles;
using Server.Machines;
using Server.Players;
using Tests.Rig;
using static Game.Core.Hub;

namespace Tests.Impatience;

/// <summary>One player, made of a seed: fits of impatience, each followed by a rest at which the game is checked.</summary>
sealed partial class Sitting : IDisposable
{
    const int Rests = 5;

    /// <summary>Seconds without a spin or a change of scene after which a player who keeps trying is held to be trapped.</summary>
    const float Patience = 150;

    static readonly string[] s_machines =
        [.. new DirectoryInfo(Path.Combine(HeadlessGame.Content, "machines")).GetDirectories().Select(folder => folder.Name).Order()];

    readonly Experiment m_experiment;
    readonly Random m_random;
    readonly Findings m_findings;
    readonly Habits m_habits;
    readonly string m_folder = Path.Combine(Directory.Exists("/dev/shm") ? "/dev/shm" : Path.GetTempPath(), $"sitting-{Guid.NewGuid():N}");
    readonly string m_machine;
    readonly string? m_edition;
    readonly HashSet<string> m_failed = [];     // the checks that this rest has failed
    readonly List<string> m_story = [];         // restarts since the last rest
    Running m_game;
    int m_rest;

    public Sitting(Experiment experiment, int seed, Findings findings)
    {
        (m_findings, m_habits) = (findings, new(findings));
        (m_experiment, m_random, m_machine) = (experiment, new(seed * 3 + (int)experiment), s_machines[seed % s_machines.Length]);
        m_edition = seed % 5 == 0 ? "900" : null;
        m_habits.Delay = Any([1, 1, 3, 3, 25]);
        m_game = new(m_folder, m_edition, m_habits, m_random);
    }

    World World => m_game.World;

    public void Dispose()
    {
        m_game.End(killed: true);
        Directory.Delete(m_folder, recursive: true);
    }

    public void Play()
    {
        m_findings.Count("sittings");
        if (!Chance(0.06))      // the others stay new players
            GrowUp();
        for (m_rest = 1; m_rest <= Rests; m_rest++)
        {
            m_habits.Round = machine => Chance(0.45) && RoundsOf(machine) is { Length: > 0 } rounds ? Any(rounds) : null;
            // one trouble between two rests, so that a failure names its cause
            m_habits.TroubleFor = action => m_habits.Troubles.Count == 0 && Chance(TroubleShare(action)) ? m_experiment : Experiment.Plain;
            Fidget(m_random.Next(10, 90));
            if (m_experiment == Experiment.Outage)
            {
                m_habits.TroubleFor = _ => Experiment.Lost;
                Fidget(m_random.Next(2, 90));
            }
            (m_habits.Round, m_habits.TroubleFor) = (_ => null, _ => Experiment.Plain);

            m_findings.Count("rests");
            m_game.Trace($"---- rest {m_rest}");
            EndRest(Rest());
        }
    }

    static string[] RoundsOf(Machine machine) =>
        machine.Picks is null ? [.. machine.Names] : [.. machine.Names, MachineTable.Icons(machine, 12, [0, 4, 8])];

    void EndRest(bool goesOn)
    {
        CheckLog();
        foreach (string check in m_failed)
            m_findings.Count(check);
        m_failed.Clear();
        m_story.Clear();
        m_habits.Troubles.Clear();
        if (!goesOn || m_experiment == Experiment.Garbled && m_rest < Rests)     // what a spoilt reply has left must not be blamed on the next
            Restart(killed: false, counts: false);
    }

    /// <summary>What is asked all the time must not take every trouble.</summary>
    static double TroubleShare(string action) => action switch
    {
        "paid spin" => 0.12,
        "spinr" or "mall" or "box" or "taskList" or "ranking" or "getPiggyInfo" or "coinsTracker" => 0.02,
        "getSlotDynamicInfo" or "loading2" => 0.1,
        _ => 0.3,
    };

    void GrowUp()
    {
        while (m_game.Account is null && World.Now < 60)
            m_game.Step();
        Machine machine = m_game.Machines.Single(machine => machine.Name == m_machine);
        int level = Math.Max(machine.Level, Chance(0.5) ? m_random.Next(1, 30) : m_random.Next(1, 201));
        m_game.Account!.Level = level;
        m_game.Account.Experience = Levels.Reached(level);
        machine.Admit(m_game.Account);
        m_game.Account.Coins = level * Any<long>([300_000, 10_000_000, 100_000_000, 100_000_000]);
        m_game.Server.Answer("loading2", [new("uuid", m_game.Account.Devices[0])]);     // saves it
        if (Chance(0.7))
            World.Settings.Set("AmazingTips", string.Join('-', Enumerable.Range(0, 40)));
        Restart(killed: false, counts: false);
        Settle();
    }

    void Restart(bool killed, bool counts = true)
    {
        m_game.Trace($"==== restart, killed: {killed}");
        if (counts)
        {
            m_findings.Count("restarts");
            m_story.Add($"restart in {m_game.Place} with '{m_game.Held}'");
        }
        m_game.End(killed);
        m_habits.Clock += TimeSpan.FromSeconds(Any([5, 5, 60, 1200, 90_000]));
        m_game = new(m_folder, m_edition, m_habits, m_random);
    }

    // ---------------------------------------------------------------- impatience

    void Fidget(float seconds)
    {
        int pause = Any([4, 12, 40]);
        double leaving = Any([0, 0.01, 0.05]), restarting = Chance(0.35) ? 1 / (seconds * 50) : 0;
        for (double left = seconds; left > 0;)
        {
            double start = World.Now;
            for (int frames = m_random.Next(pause); frames >= 0; frames--)
                m_game.Step();
            Act(leaving);
            left -= (World.Now - start) * (m_game.Console is null ? 0.4 : 1);
            if (m_habits.Troubles.Count > 0 && m_experiment != Experiment.Outage && Chance(0.3))
                break;      // before later spins have mended what it did
            if (World.QuitAsked || Chance(restarting * (World.Now - start) * 50))
                Restart(killed: !World.QuitAsked && Chance(0.5));
        }
    }

    void Act(double leaving)
    {
        bool atConsole = m_game.Player.Reaches(m_game.Spin);
        if (m_game.InLobby && Chance(0.5) && m_game.IsFree)
            m_game.Enter(m_machine);
        else if (Chance(0.03))
            m_game.Back();
        else if (Chance(Global.IsInAutoSpinState && m_game.Held != "" ? 0.3 : leaving)     // what they have won can wait
            && m_game.Player.Reaches(m_game.Lobby))
            m_game.Press(m_game.Lobby!);
        else if (atConsole && Global.IsInAutoSpinState && Chance(0.95))
            return;     // he lets the machine play
        else if (atConsole && Chance(0.03))
            m_game.Press(m_game.Spin!, m_random.Next(90, 130));
        else if (atConsole && Chance(0.6))
            m_game.Press(m_game.Spin!, m_random.Next(1, 7));
        else if (Chance(0.05))
            m_game.PressSpace();
        else if (m_game.Player.Areas.Where(area => area != m_game.Lobby && !ChangesPlayer(area)).ToArray() is { Length: > 0 } areas)
            m_game.Press(Chance(0.3) ? areas.FirstOrDefault(Closes) ?? Any(areas) : Any(areas), m_random.Next(1, 5));
    }

    /// <summary>Another account has another level and other machines.</summary>
    static bool ChangesPlayer(TouchArea area) =>
        area is Button button && Regex.IsMatch(button.Click, "FB|Facebook|Log(in|out)|Connect", RegexOptions.IgnoreCase);

    static bool Closes(TouchArea area) => area.Node.Name == "Close";

    // ---------------------------------------------------------------- calm

    /// <summary>Plays whatever is open to its end. False when that never comes.</summary>
    bool Settle()
    {
        (string, int) progress = default;
        double since = World.Now, busy = World.Now, entering = World.Now, end = World.Now + 3000;
        for (int quiet = 0; quiet < 10; quiet = m_game.IsFree ? quiet + 1 : 0)
        {
            m_game.Player.Wait(0.6f);
            if (World.QuitAsked)
            {
                Restart(killed: false);
                return Settle();
            }
            if (progress != (World.SceneName, m_habits.Spins))
            {
                progress = (World.SceneName, m_habits.Spins);
                since = busy = World.Now;
            }
            if (!m_game.IsEntering)
                entering = World.Now;
            if (World.Now > since + Patience || World.Now > end || World.Now > entering + 40 && m_game.InLobby)
                return false;
            if (m_game.IsFree)
                busy = World.Now;
            else
                Nudge(World.Now - busy);
        }
        return true;
    }

    /// <summary>Answers popups and games; the longer nothing happens, the more is tried.</summary>
    void Nudge(double waited)
    {
        if (Global.IsInAutoSpinState && m_game.Held == "" && m_game.Player.Reaches(m_game.Spin))
        {
            m_game.Press(m_game.Spin!, 105);
            return;
        }
        bool isCovered = m_game.Console is null || m_game.Spin is { Running: true } && !m_game.Player.Reaches(m_game.Spin);
        TouchArea[] areas = [.. m_game.Player.Areas.Where(area => area != m_game.Lobby && !ChangesPlayer(area) && area.Node.Get<MissionBox_pre>() is null
            && (isCovered || area.Node.GetInParent<GameConsole_pre>() is null || waited > 25 && area == m_game.Spin))];
        if (waited > 60 && isCovered && Chance(0.1))
            m_game.Back();
        else if (areas.Length > 0 && (isCovered || waited > 3))
            m_game.Press(Chance(0.8) ? areas.FirstOrDefault(Closes) ?? Any(areas) : Any(areas));
    }

    /// <summary>False when only a restart helps.</summary>
    bool Rest()
    {
        if (!Calm("at rest"))
            return false;
        if (m_game.InLobby)
        {
            // where something waits, or else the machine of this sitting
            m_game.Enter(m_game.Machines.FirstOrDefault(machine => m_game.HeldOn(machine) != "")?.Name ?? m_machine);
            for (int turn = 0; turn < 60 && m_game.Console is null; turn++)
            {
                m_game.Player.Wait(0.5f);
                if (m_game.Popup == "NewLoadingResBag" && m_game.Player.Areas.Where(area => !Closes(area)).ToArray() is { Length: > 0 } bets)
                    m_game.Press(Any(bets));
            }
            if (!Calm("after the way in"))
                return false;
        }
        return m_game.InLobby || Spins() && (m_game.InLobby || Leaves());
    }

    bool Spins()
    {
        int before = m_habits.Spins;
        for (int attempt = 0; attempt < 3 && m_habits.Spins == before; attempt++)
        {
            if (m_game.Console is null)
                return true;
            m_game.Press(m_game.Spin!);
            if (!Calm("after one more spin"))
                return false;
        }
        return m_habits.Spins == before ? Trapped("SPIN looks ready and does nothing")
            : m_habits.Refusal is "" or "20001" || Trapped($"the server refuses every spin with {m_habits.Refusal}");
    }

    bool Leaves() => TryLobby() ? Calm("back in the lobby") : Trapped("LOBBY does nothing");

    bool TryLobby()
    {
        for (int turn = 0; turn < 60 && !m_game.InLobby; turn++)
        {
            if (m_game.Player.Reaches(m_game.Lobby))
                m_game.Press(m_game.Lobby!);
            else if (m_game.Player.Areas.Where(area => !ChangesPlayer(area)).ToArray() is { Length: > 0 } areas)
                m_game.Press(Any(areas));
            m_game.Player.Wait(1);
        }
        return m_game.InLobby;
    }

    bool Calm(string when)
    {
        if (!Settle())
            return Trapped(m_game.InLobby && m_game.IsEntering ? "the lobby opens no machine" : m_game.Popup != "" ? $"{m_game.Popup} stays"
                : m_game.Console is null ? $"the scene {World.SceneName} stays"
                : m_game.Spin is { Running: true } spin && !m_game.Player.Reaches(spin)
                ? $"SPIN stays covered by {World.Input.AreaAt(spin.ScreenCenter)?.Node.Name}"
                : "SPIN stays locked");
        if (m_experiment == Experiment.Garbled)
            return true;
        // a long count, or a feature that takes its time
        for (int turn = 0, still = 0; turn < 20 && still < 3 && (Disagreement() != "" || m_game.Held != ""); turn++)
        {
            string shown = m_game.Shown;
            if (!Settle())
                return Calm(when);
            still = m_game.Shown == shown ? still + 1 : 0;
        }
        if (m_game.Held != "")
            Fail("feature", $"{m_game.Held} not offered on {m_game.Place}", when);
        if (Disagreement() is not "" and var disagreement)
            Fail("coins", $"{disagreement} in {(m_game.InLobby ? "the lobby" : "a machine")}",
                $"{when}: shown {m_game.Shown}, stored {m_game.Stored:n0}, server {m_game.Account?.Coins:n0}");
        return true;
    }

    // ---------------------------------------------------------------- failures

    string Disagreement()
    {
        long missing = (m_game.Account?.Coins ?? 0) - m_game.Stored;
        long unseen = m_game.Stored - (long.TryParse(m_game.Shown.Replace(",", ""), out long shown) ? shown : 0);
        return missing != 0 ? Tell("stored", missing, "the server") : unseen != 0 ? Tell("shown", unseen, "stored") : "";

        string Tell(string what, long gap, string other) => $"{what} is {(gap > 0 ? "below" : "above")} {other}"
            + (m_habits.Ledger.TakeLast(30).LastOrDefault(entry => Math.Abs(entry.Coins) == Math.Abs(gap)).Action is { } cause ? $" by what {cause} paid" : "");
    }

    bool Trapped(string how)
    {
        string place = m_game.Place, screen = string.Join('|', m_game.Player.Texts.TakeLast(12));
        string detail = $"held '{m_game.Held}', auto {Global.IsInAutoSpinState}, screen: {screen}";
        m_game.Trace($"TRAPPED {how}; can be pressed: {string.Join(", ", m_game.AreasAnywhere.Select(area => area.Node.Path))}");
        if (m_game.Console != null && !how.StartsWith("LOBBY"))
            how += TryLobby() ? ", LOBBY works" : ", LOBBY too";
        Fail("trapped", how, $"in {place} {detail}");
        return false;
    }

    void CheckLog()
    {
        if (m_experiment != Experiment.Garbled)
            foreach (string[] lines in m_habits.Errors.Where(error => !IsRetry(error)).Select(error => error.Split('\n')).DistinctBy(Where))
                Fail("errors", Where(lines), string.Join(' ', lines.Take(5)), once: false);
        m_habits.Errors.Clear();

        // the game logs it as an error when it sends a purchase again, which is the right thing to do
        bool IsRetry(string error) => m_experiment is Experiment.Lost or Experiment.Outage && error.StartsWith("支付重试");

        static string Where(string[] lines) => lines.Select(line => Regex.Match(line, @"src/\S+:line \d+").Value).FirstOrDefault(place => place != "")
            ?? Regex.Replace(lines[0][..Math.Min(lines[0].Length, 100)], @"\d+", "N");
    }

    void Fail(string check, string kind, string detail, bool once = true)
    {
        m_game.Trace($"FAILS {check}: {kind}; {detail}");
        if (m_failed.Add(check) || !once)
            m_findings.Fail($"{check}: {kind}" + string.Concat(m_habits.Troubles.Take(1).Select(trouble => " | " + trouble)),
                $"rest {m_rest} at {World.Now:0.0} s, {m_game.Place}, level {m_game.Account?.Level}, edition {m_edition ?? "default"}, "
                + $"delay {m_habits.Delay}; {detail}; {string.Join(", ", m_story)}");
    }

    bool Chance(double share) => m_random.NextDouble() < share;

    T Any<T>(T[] things) => things[m_random.Next(things.Length)];
}
