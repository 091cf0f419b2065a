/*
 * Builds an owl from wings, body and pale chest up to the head, which covers the top of the body.
 * Eye discs, eyes, beak and feet follow.
 */
namespace Art.Subjects.Magic;

sealed class Owl : ISubject
{
    const string Ink = "#1E0C14";

    public static Drawing Draw()
    {
        // Lays four rows of feather scallops, each 18 wide and 15 below the last. Odd rows have
        // one more and start 9 further left: row 0 runs from 84 to 156, row 1 from 75 to 165. Both
        // stay centred on 120 and interlock.
        Drawing chest = Times(4, row => Line(Trails(4 + row % 2, i => $"M{84 + 18 * i - 9 * (row % 2)} {146 + 15 * row}q9 13 18 0"), "#8A4A1C", 3, .7));
        // The spokes around each eye run from radius 24 to 32, outside the 21 of the eye drawn
        // over them. They are given for centres 150 and 90, the two places where Pair puts the
        // disc, so those numbers must change together.
        return Figure(
            Part(Pair(Shape("154,104* 190,108 208,146 196,192 168,212*")), "leather", shade: 7,
                marks: Line(Pair(Thread("176,126 192,152 184,186")), "#3C1606", 3, .6)
                + Line(Pair(Thread("166,134 178,160 172,192")), "#3C1606", 3, .6)),
            Part(Half("120,56 156,58 178,96 180,150 164,200 120,218"), "wood", shade: 9),
            Detail(Part(Half("120,130 152,132 166,166 150,204 120,212"), "cream", edge: 2.4, rim: 0, shade: 5, marks: chest)),
            Part(Half("120,44 146,48 178,24 194,18* 192,58 196,92 174,122 142,130 120,140"), "leather", shade: 7, rim: 2.6,
                gloss: Fill(Pair(Shape("124,62* 148,60 180,34 186,30* 178,58 152,76 130,84*")), "#FFDDB0", opacity: .5)),
            Detail(Part(Pair(Disc(150, 92, 32)), "cream", edge: 2.4, rim: 1.6, shade: 4,
                marks: Times(12, i => Line(Spoke(150, 92, 24, 32, 30 * i), "#C08A5A", 2) + Line(Spoke(90, 92, 24, 32, 30 * i), "#C08A5A", 2)))),
            RoundEyes(149, 92, 21, "#FFF06A", "#F08A00", Ink, 3), Part(Half("120,98* 132,106 128,122 120,136*"), "amber", rim: 1.6, shade: 3),
            Detail(Part(Pair(Taper("136,206 138,222 136,230", [12, 12, 8], 6)), "amber", rim: 1.2, shade: 2)), ForeheadJewel(62, 7.5, "amethyst"));
    }
}
