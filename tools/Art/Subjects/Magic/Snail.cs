/*
 * Draws a snail facing left, with the body over the roots of its eye stalks and the shell over the
 * body.
 */
namespace Art.Subjects.Magic;

sealed class Snail : ISubject
{
    /// <summary>
    /// The two stalks are joined into one outline, and the eyeballs follow to cover their tips.
    /// Pupils and glints move left by the same amount in both eyes. The shell's spiral is a wide
    /// dark line with a thin light one on top, starting at y 196, the shell's lowest point.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Taper("58,120 50,84 34,62", [12, 9, 8], 8) + Taper("72,118 80,84 92,60", [12, 9, 8], 8), "lime", rim: 1.6, shade: 2),
        Each([(33, 56), (94, 54)], (x, y) => Part(Disc(x, y, 14), "pearl", shade: 3) + Circle(x - 2, y + 1, 7, "#1A0A2E")
            + Circle(x - 5, y - 2, 2.6, "#fff")),
        Part(Shape("30,140 40,112 72,108 96,132 130,178 190,184 234,208* 130,214 70,208 44,186"), "lime", shade: 8, rim: 2.6),
        Part(Disc(146, 124, 72), "amethyst", fill: Radial((0, "#FFC0F4"), (.45, "#C85AF0"), (1, "#5A1AB0")).In(.4, .3, .8), shade: 12, rim: 3,
            marks: Line("M146 196C92 196 84 140 104 106C124 74 182 78 192 116C198 148 160 168 140 148C126 130 146 112 158 126", "#3A0A7A", 9, .8)
                + Line("M146 193C95 193 87 140 106 108C125 77 180 81 189 117C195 146 160 164 142 146", "#FFE0FF", 2.6, .7),
            gloss: Fill(Shape("92,116* 100,84 128,64* 116,86 104,116"), Gloss(.7, .1))),
        Line("M46 160Q58 172 70 160", "#0E5414", 4), Oval(44, 148, 8, 5, "#FF8AB0", opacity: .7), Stone(146, 128, 11, "teal"), Sparkle(184, 78, 15));
}
