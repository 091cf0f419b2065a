/*
 * Draws an open treasure chest, built from the back forwards. The lid with its glowing inside
 * comes first, then the heap and the loose jewels. The front of the box is laid over the foot of
 * the heap, so the treasure seems to lie within, and the metal fittings go on last.
 */
namespace Art.Subjects.Sea;

sealed class TreasureChest : ISubject
{
    public static Drawing Draw()
    {
        Drawing inside = Fill(Centred("M-60 -14C-62 -56 -38 -66 0 -66C38 -66 62 -56 60 -14Z"),
            Radial((0, "#FFD23A"), (.5, "#B8540F"), (1, "#4A1408")).In(cy: 1, r: .9), "#2A0D00", 2.5);
        // The joints between planks are 18 apart and run from 40 to 200, a little wider than the
        // front itself, which spans 46 to 194.
        Drawing planks = Each([136, 154, 172], y => Line($"M40 {y}H200", "#4A1A05", 2.6));
        // The keyhole is a circle with a slot that widens downwards from 5 to 9, and it has to
        // follow the lock plate to be seen.
        return Figure(
            Halo(120, 104, 96, "#FFD23A"),
            Part(Centred("M-72 -14C-76 -66 -44 -78 0 -78C44 -78 76 -66 72 -14Z"), gloss: inside, shade: 5),
            Heap(120, 126, 126, 44, 15), Stone(90, 98, 9), Stone(152, 98, 9, "teal"), Pearl(124, 104, 8), Stone(122, 70, 8, "emerald"),
            Part(Centred("M-74 -4L74 -4L68 62C68 68 64 70 60 70L-60 70C-64 70 -68 68 -68 62Z"), "wood",
                fill: Linear("#D98040", "#A84F1C", "#6A2608"), marks: planks),
            Detail(Part(Pair(Box(158, 114, 15, 76)), rim: 1.6, shade: 3)), Part(Box(42, 110, 156, 14, 2), rim: 2, shade: 3),
            Detail(Part(Centred("M-17 -6L17 -6L17 16C17 28 8 34 0 36C-8 34 -17 28 -17 16Z"), shade: 4)),
            Circle(120, 131, 5, "#3A1000"), Fill("M117.5 132L115.5 145H124.5L122.5 132Z", "#3A1000"),
            Sparkle(86, 60, 14), Sparkle(168, 74, 11));
    }
}
