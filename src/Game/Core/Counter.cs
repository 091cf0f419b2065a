namespace Game.Core;

/// <summary>
/// An amount that counts up on the screen, a step in each frame. What differs from count to count is a value here. Without a label the
/// owner writes the amount.
/// </summary>
public sealed class Counter
{
    /// <summary>A frame lasts a little less than its decimals say.</summary>
    const double Tolerance = 1e-4;

    /// <summary>
    /// The part that a jackpot grows by on the screen. The server lets it grow three times as fast, but by what it began with, and it holds up
    /// to three times that: so nothing is ever promised that isn't paid.
    /// </summary>
    const double PartInSecond = 5e-5 / 3;

    readonly Label? m_label;
    readonly string m_sign;
    double m_speed;
    float m_left;
    int m_pause, m_waited;      // frames between two steps: what always grows needn't change in each

    public Counter(Label? label = null, string sign = "")
    {
        (m_label, m_sign) = (label, sign);
        Write(0);
    }

    /// <summary>The count is over when less than this is missing.</summary>
    public double Near { get; init; }

    /// <summary>The least step of a frame.</summary>
    public double Least { get; init; }

    /// <summary>Steps are whole coins.</summary>
    public bool Whole { get; init; }

    public double Shown { get; private set; }
    public double Target { get; private set; }

    /// <summary>Shows an amount at once.</summary>
    public void Show(double amount)
    {
        Target = amount;
        Write(amount);
    }

    /// <summary>Counts to an amount in some seconds. A lower one shows at once. Told the same again, a count goes on, however often that is.</summary>
    public void Run(double target, double seconds = 3)
    {
        if (target == Target && m_left <= seconds)
            return;
        RunAt(target, (target - Shown) / seconds);
        m_left = (float)seconds;
        if (target <= Shown)
            Show(target);
    }

    /// <summary>Counts to an amount that has moved on: a count under way keeps the time that it has left.</summary>
    public void RunOn(double target, double seconds) => Run(target, Shown < Target ? Math.Min(m_left, seconds) : seconds);

    /// <summary>Begins at half of the amount, so that it can be seen to grow.</summary>
    public void RunFromHalf(double target, double seconds)
    {
        Show(Math.Floor(target / 2));
        Run(target, seconds);
    }

    /// <summary>What a jackpot holds by now.</summary>
    public static double Grown(double amount, double since) => amount * (1 + PartInSecond * (World.Current.Now - since));

    /// <summary>Shows an amount that goes on growing, as jackpots and prize pools do while others play.</summary>
    /// <param name="since">When it was told: it has grown since then.</param>
    public void Grow(double amount, double since)
    {
        Show(Grown(amount, since));
        RunAt(2 * Shown, PartInSecond * amount);
        m_pause = 5;
    }

    /// <param name="speed">Coins in a second; with 0 the count waits for <see cref="Finish"/>.</param>
    public void RunAt(double target, double speed) => (Target, m_speed, m_left, m_pause) = (target, speed, float.PositiveInfinity, 0);

    /// <summary>Counts a win for the whole seconds of its fanfare. During a shorter one it waits.</summary>
    public void RunDuring(Clip? fanfare, long win) => RunAt(win, fanfare is { Seconds: >= 1 } ? win / (int)fanfare.Seconds : 0);

    /// <summary>To be called in each frame; true when the target is there.</summary>
    public bool Step()
    {
        if (Shown == Target)
            return true;
        if (++m_waited < m_pause)
            return false;
        float passed = World.Delta * m_waited;
        m_waited = 0;
        m_left -= passed;
        double missing = Target - Shown, step = m_speed * passed;
        step = Math.Max(Least, Whole ? Math.Floor(step + Tolerance) : step);
        Write(m_left <= 0 || missing < Near || missing <= step ? Target : Shown + step);
        return Shown == Target;
    }

    /// <summary>In place of <see cref="Step"/>: nears a target that may move, fast at first.</summary>
    public void Glide(double target)
    {
        const double PartInSecond = 1.5;
        RunAt(target, (target - Shown) * PartInSecond);
        Step();
    }

    public void Finish() => Show(Target);

    public override string ToString() => $"{m_sign}{Shown:n0}";

    void Write(double amount)
    {
        Shown = amount;
        if (m_label is null)
            return;
        // a slow count changes its text in few of the frames
        Span<char> text = stackalloc char[64];
        if (!text.TryWrite($"{m_sign}{amount:n0}", out int length) || !text[..length].SequenceEqual(m_label.Text))
            m_label.Text = ToString();
    }

    /// <summary>Counts on a label by itself, evenly, up or down to the exact amount.</summary>
    public static Move Roll(Label label, long coins, float seconds, long from = 0, Action? end = null) =>
        label.Node.Vary(0, 1, seconds, part => label.Text = $"{from + (long)((coins - from) * (decimal)part):n0}", Ease.Linear, end);
}
