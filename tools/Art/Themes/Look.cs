using Art.Rendering;
using Art.Scenery;
using Art.Sources;

namespace Art.Themes;

/// <summary>
/// A kind of machine: scenery, frame and subjects that go together. Themes borrow from it what they don't say, and
/// machines without a theme get one of its variations by their name alone.
/// </summary>
sealed record Look(string Name, Source Source)
{
    static readonly IReadOnlyList<Look> s_all =
    [
        .. typeof(Look).Assembly.GetManifestResourceNames().Where(name => name.StartsWith("Looks/")).Order(StringComparer.Ordinal)
            .Select(name => new Look(name["Looks/".Length..], Source.Load(name + ".xml", typeof(Look).Assembly.GetManifestResourceStream(name)!))),
    ];

    public static IEnumerable<string> Names => s_all.Select(look => look.Name);

    public static Look Of(string name) => s_all.FirstOrDefault(look => look.Name == name) ?? throw new UnknownName("look", name, Names);

    /// <summary>The theme of a machine that has none: the look whose words are in the name, or one by chance, with symbols and colours of its own.</summary>
    public static Theme ByName(string machine)
    {
        var dice = new Dice((int)machine.ToLowerInvariant().Aggregate(2166136261, (hash, letter) => (hash ^ letter) * 16777619) & int.MaxValue);
        Look look = s_all.MinBy(look => look.FirstWordIn(machine)) is { } fitting && fitting.FirstWordIn(machine) < machine.Length
            ? fitting : s_all[(int)dice.Between(0, s_all.Count)];

        var theme = Theme.Read(look.Source, null, Title(machine), name => Any(look.Source.Children.Where(child => child.Name == name).ToList()));
        var mood = new Tint(Math.Round(dice.Between(-40, 40)));
        string[] symbols = Shuffled([.. look.Source.List("symbols").Except([theme.Wild.Subject, theme.Bonus.Subject, theme.Scatter.Subject])]);
        return theme with
        {
            Symbols = [.. symbols.Take(6)],
            Stones = Shuffled(["ruby", "fire", "magenta", "emerald", "sapphire", "teal", "amethyst"]),
            Face = dice.Toss() ? "slab" : "cut",
            Tile = (symbols[0], Shuffled([.. Ground.Names])[0]),
            Reel = mood.Apply(theme.Reel),
            Bar = mood.Apply(theme.Bar),
            Mood = mood,
        };

        T Any<T>(List<T> things) => things[(int)dice.Between(0, things.Count)];

        string[] Shuffled(string[] things) => [.. things.OrderBy(_ => dice.Between(0, 1))];
    }

    /// <summary>Where in a name the first of the look's words stands; behind the name when there is none.</summary>
    int FirstWordIn(string name) => Source.List("words")
        .Select(word => name.IndexOf(word, StringComparison.OrdinalIgnoreCase)).Where(place => place >= 0).Append(name.Length).Min();

    /// <summary>PearlLagoon2 is called PEARL LAGOON 2.</summary>
    static string Title(string machine) => string.Concat(machine.Select((letter, i) =>
        i > 0 && (char.IsUpper(letter) || char.IsDigit(letter) && !char.IsDigit(machine[i - 1])) ? $" {letter}" : letter is '_' or '-'
            ? " " : $"{letter}"));
}
