/*
 * Draws a cowboy boot with its spur behind it, then adds sole, top trim, strap and buckle over the
 * painted shaft.
 */
namespace Art.Subjects.Frontier;

sealed class Boots : ISubject
{
    public static Drawing Draw()
    {
        // One outline covers both leg and foot, so the colour gradient runs across them without a
        // seam.
        Outline shaft = Shape("84,26* 104,36 130,36 152,22* 154,70 148,118 160,144 196,162 220,178 222,200* 118,200* 104,184 92,150 90,96");
        Drawing stitches = Each(["104,62 122,50 138,62 122,92 104,62", "106,112 122,98 138,112 124,138 106,112", "122,166 150,166 180,178"],
            points => Line(Thread(points), "#FFD25A", 3.4));
        // The toe patch is added before the stitches in the marks, which keeps the thread visible
        // where the two meet.
        Drawing toe = Fill(Shape("176,150* 200,162 224,178 226,204* 176,204* 168,176"), "#7A0A2A", opacity: .6);
        // The spur's shank is one line drawn twice: 13 wide in dark, then 7 wide in metal, leaving
        // a 3-unit edge on both sides. The strap starts at x 92 and, coming later, covers the
        // place where the shank meets the boot.
        return Figure(
            Line("M102 176H80", "#4A1204", 13), Line("M104 176H80", Metal, 7),
            Part(Star(70, 176, 8, 25, 13), shade: 3, rim: 2), Detail(Part(Disc(70, 176, 6), "ruby", edge: 2, rim: 1, shade: 0)),
            Part(shaft, "ruby", shade: 12, fill: Across("#8A1020", "#F0404A", "#C01C34", "#7A0A24"), marks: toe + stitches,
                gloss: Fill(Shape("96,56* 102,46 106,50* 106,110 104,140* 98,104"), "#fff", opacity: .45)),
            Part(Shape("96,196* 224,196* 226,208* 150,208 132,208* 130,224* 98,224*"), "wood", shade: 4, rim: 1.8),
            Part(Shape("82,24* 104,38 132,38 154,20* 154,38 130,54 104,54 83,42"), shade: 3, rim: 2),
            Part(Box(92, 166, 54, 13, 5).Turned(4, (120, 172)), "leather", shade: 3, rim: 1.6),
            Detail(Part(Disc(122, 173, 9), shade: 3)), Sparkle(70, 158, 12));
    }
}
