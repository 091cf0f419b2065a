using Art.Sheets;
using static Art.Kit.Parts;

namespace Art.Kit;

/// <summary>A wheel of fortune in parts: the disc turns, the rest stands still.</summary>
sealed class Wheels : ISpriteSet
{
    static readonly (string Light, string Dark)[] s_tones = [("#FF7A8A", "#B80F44"), ("#6A5AF0", "#24128A"), ("#4AF0DC", "#067A8A"),
        ("#C07AFF", "#4A1AA8"),
        ("#FFD23A", "#D8700A"), ("#6A5AF0", "#24128A"), ("#5AC8FF", "#1448B8"), ("#C07AFF", "#4A1AA8")];

    public static IEnumerable<Sprite> Sprites =>
    [
        .. new[] { 8, 10, 12, 16 }.Select(count => Sign($"disc-{count}", 524, 524, Disc(count))),
        Sign("rim", 660, 660, Rim()),
        Sign("shade", 524, 524, Circle(0, 0, 258, Radial((0, "#03010F", 0), (.86, "#03010F", 0), (1, "#03010F", .6)))
            + Fill("M-214 -96A236 236 0 0 1 214 -96Q0 -190 -214 -96Z", Linear((0, "#fff", .3), (1, "#fff", .02)))),
        Sign("hub", 200, 200, Hub()),
        Sign("pointer", 90, 120, Pointer()),
    ];

    /// <summary>Bright and quiet segments in turn, the first one under the pointer.</summary>
    static Drawing Disc(int count)
    {
        double half = 180.0 / count;
        return Times(count, i =>
            {
                var (from, middle, to) = (Around(0, 0, 259, 2 * half * i - half), Around(0, 0, 259, 2 * half * i),
                    Around(0, 0, 259, 2 * half * i + half));
                var (light, dark) = s_tones[i % s_tones.Length];
                return Fill($"M0 0L{from.X:0.#} {from.Y:0.#}A259 259 0 0 1 {to.X:0.#} {to.Y:0.#}Z",
                    Radial((0, dark), (.35, dark), (.8, light), (1, Mix(light, dark, .35))).Round(0, 0, 259))
                    + Fill($"M0 0L{middle.X:0.#} {middle.Y:0.#}A259 259 0 0 1 {to.X:0.#} {to.Y:0.#}Z", "#fff", opacity: .1);
            })
            + Times(count, i => Line(Spoke(0, 0, 60, 258, 2 * half * i + half), "#4A1204", 9)
                + Line(Spoke(0, 0, 60, 258, 2 * half * i + half), "#FFC93C", 5.5)
                + Line(Spoke(0, 0, 60, 258, 2 * half * i + half), "#FFF3B0", 1.6)
                + Circle(Around(0, 0, 244, 2 * half * i + half), 8, "#4A1204") + Circle(Around(0, 0, 244, 2 * half * i + half), 6, "#FFE27A"));
    }

    /// <summary>Gold rings round a red channel with lamps.</summary>
    static Drawing Rim() =>
        Fill(Ring(320, 254), "#3A0A0C").Blurred(5).Faded(.8).At(0, 8) + Fill(Ring(317, 255), "#3A0A0C") + Fill(Ring(313, 295), Metal)
            + Fill(Ring(309, 301), "#FFF3B0", opacity: .5)
        + Fill(Ring(294, 276), Linear("#C81F4E", "#7A0A34")) + Fill(Ring(275, 257), Metal) + Fill(Ring(270, 263), "#FFF3B0", opacity: .4)
        + Times(24, i =>
        {
            var (at, lamp) = (Around(0, 0, 285, 15 * i), i % 2 == 0 ? "#FFF6D0" : "#FF7A8A");
            return Halo(at.X, at.Y, 19, lamp, .8) + Circle(at, 9, "#4A0A1E") + Circle(at, 7, lamp) + Circle(at.X - 2, at.Y - 2.4, 2.4, "#fff");
        });

    static Outline Ring(double outer, double inner) => Outlines.Disc(0, 0, outer) - Outlines.Disc(0, 0, inner);

    static Drawing Hub() =>
        Circle(0, 6, 90, "#03010F", opacity: .6).Blurred(5) + Circle(0, 0, 88, "#3A0A0C") + Circle(0, 0, 85, Metal) + Circle(0, 0, 66, "#5A1500")
        + Times(12, i => Pearl(Around(0, 0, 76, 30 * i).X, Around(0, 0, 76, 30 * i).Y, 8)) + Gem(0, 0, 56, "ruby", 12) + Sparkle(-22, -26, 15);

    static Drawing Pointer() =>
        Fill("M0 56C-14 20 -36 8 -36 -16A36 36 0 0 1 36 -16C36 8 14 20 0 56Z", "#03010F", opacity: .6).Blurred(4).At(0, 6)
        + Fill("M0 56C-14 20 -36 8 -36 -16A36 36 0 0 1 36 -16C36 8 14 20 0 56Z", Metal, "#3A0A0C", 5) + Stone(0, -16, 19, "teal");
}
