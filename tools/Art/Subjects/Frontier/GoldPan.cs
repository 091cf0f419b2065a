/*
 * Draws a pan of water heaped with gold nuggets, in front of a halo.
 */
namespace Art.Subjects.Frontier;

sealed class GoldPan : ISubject
{
    public static Drawing Draw()
    {
        // The ripples are added after the water fill, which would otherwise cover them.
        Drawing water = Fill(Disc(120, 128, 84, 38), Linear("#0A4A7A", "#2FB0E0", "#8CF0FF"))
            + Line("M52 128Q84 142 118 136M132 150Q166 150 186 130", "#fff", 3, .6);
        // The rim is what remains visible around the water disc: 16 units at the sides, 13 at the
        // back and 9 in front, because the water's centre lies 2 lower. Later nuggets overlap
        // earlier ones, so the small one at y 146 sits frontmost.
        return Figure(
            Halo(120, 96, 96, "#FFD23A", .8),
            Part(Shape("14,126* 226,126* 204,172 166,202 120,208 74,202 36,172"), "steel", shade: 14, fill: Linear("#D8E0F8", "#8A94C4", "#3C4474")),
            Part(Disc(120, 126, 108, 54), "steel", rim: 3, shade: 3),
            Detail(Part(Disc(120, 128, 92, 43), "sapphire", edge: 2, rim: 0, shade: 5, marks: water)),
            Each([(92, 96, 21, 10), (146, 92, 23, 40), (119, 76, 20, 70), (70, 120, 19, 20), (172, 118, 20, 0), (104, 122, 24, 50),
                (142, 124, 22, 15), (120, 146, 15, 30)], (x, y, r, turn) => Nugget(x, y, r, turn)),
            Sparkle(140, 74, 20), Sparkle(84, 92, 13), Sparkle(176, 106, 12));
    }
}
