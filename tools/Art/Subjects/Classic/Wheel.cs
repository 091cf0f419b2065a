namespace Art.Subjects.Classic;

sealed class Wheel : ISubject
{
    static readonly (string Inner, string Outer)[] s_colours =
        [("#FF8A7A", "#E0203F"), ("#FFF0A0", "#FFA81E"), ("#86F0FF", "#0F8CCB"), ("#DDA0FF", "#7A2AD0")];

    public static Drawing Draw() => Figure(
        Part(Disc(120, 120, 96), rim: 3),
        Circle(120, 120, 82, "#3A0A20"),
        Times(8, Slice),
        Fill(Shape("44,108* 60,62 120,42 180,62 196,108* 120,90"), Gloss(.26, .02)),
        Times(16, i => Lamp(Around(120, 120, 89, 22.5 * i + 11.25), i % 2 == 1 ? "#fff" : "#FF5A6A")),
        Detail(Part(Disc(120, 118, 20), shade: 5)),
        Part(Shape("106,14* 134,14* 120,52*"), "ruby", rim: 2, shade: 3));

    static Drawing Slice(int i)
    {
        var (from, to, mark) = (Around(120, 120, 79, 45 * i - 22.5), Around(120, 120, 79, 45 * i + 22.5), Around(120, 120, 56, 45 * i));
        var (inner, outer) = s_colours[i % 4];
        return Fill($"M120 120L{from.X:0.#} {from.Y:0.#}A79 79 0 0 1 {to.X:0.#} {to.Y:0.#}Z",
                Radial((0, inner), (.12, inner), (.75, outer), (1, outer)).Round(120, 120, 82), "#FFE98A", 2.6)
            + (i % 2 == 1 ? Sparkle(mark.X, mark.Y, 13) : Fill(Star(mark.X, mark.Y, 5, 12, 6, 45 * i), "#fff"));
    }

    static Drawing Lamp(Point at, string light) => Circle(at, 5, "#7A2A00") + Circle(at, 4, light);
}
