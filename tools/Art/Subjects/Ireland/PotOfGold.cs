/*
 * Fills a black pot with gold, working from the glow forward. The heap and coins precede the pot
 * and its steel rim, which hide their lower edges, and the handles precede the pot so that it
 * covers their inner ends.
 */
using Art.Subjects.Classic;

namespace Art.Subjects.Ireland;

sealed class PotOfGold : ISubject
{
    public static Drawing Draw()
    {
        // Passed as a mark of the pot's body, not as a separate layer, so the rim and clover
        // listed later still lie over it.
        Drawing band = Line(Thread("52,132 120,150 188,132"), "#B8B0F0", 3, .5);
        return Figure(
            Halo(120, 92, 104, "#FFD23A"), Heap(120, 104, 132, 62, 16), Coin(88, 70, 19, -14), Coin(150, 66, 20, 12), Coin(122, 50, 18, 4),
            Part(Pair(Taper("166,116 206,112 206,148 184,160", [12, 12, 12, 10], 12)), "onyx", rim: 2, shade: 3),
            Part(Half("120,98 178,98 196,128 190,174 154,208 120,212"), "onyx", shade: 12, marks: band,
                gloss: Fill(Shape("58,132* 58,160 76,186* 64,170 54,150"), "#fff", opacity: .45)),
            Part(Pair(Shape("146,198* 170,196 172,226* 156,226*")), "onyx", shade: 3),
            Part(Shape("44,100* 120,112 196,100* 200,116* 120,130 40,116*"), "steel", shade: 4, rim: 2.2),
            Part(Clover.Leaf(120, 166, .34), "emerald", rim: 1.8, shade: 3), Sparkle(92, 46, 18), Sparkle(168, 84, 14), Sparkle(60, 90, 10));
    }
}
