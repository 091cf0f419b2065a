using System.Xml.Linq;

namespace Server.Machines.Bars;

/// <summary>The server's side of one feature bar of a classic machine. It keeps nothing itself: what it remembers is in a <see cref="Progress"/>.</summary>
abstract class Bar
{
    /// <summary>The symbol that the bars of a machine collect, and one for a second bar beside it.</summary>
    protected const int Token = 16, Emblem = 15;

    public abstract Trick[] Tricks { get; }

    /// <summary>What it does and says in each spin, before a trick.</summary>
    public virtual void Prepare(Draft spin) { }

    /// <summary>The same after the trick, when the symbols are settled.</summary>
    public virtual void Review(Draft spin) { }

    /// <summary>What the lobby says of it, as play data.</summary>
    /// <param name="entry">The machine in the lobby's list, for bars that have attributes of their own.</param>
    public virtual string? Describe(Machine machine, MachineState state, XElement entry) => null;

    /// <summary>What it says when the game asks between spins, as play data.</summary>
    /// <param name="bet">The one that is set, on each line.</param>
    public virtual string? Query(MachineState state, long bet, DateTime now) => null;

    protected Progress Kept(MachineState state) => state.Bars.Of(GetType().Name);

    protected static string List<T>(IEnumerable<T> values) => string.Join(',', values);
}
