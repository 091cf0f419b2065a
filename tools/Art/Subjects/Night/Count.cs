/*
 * Paints a vampire's portrait, mirrored about x = 120 but for the shine on the hair. Draw works
 * from the cape through shirt and lapels to ears, head, hair and features, and closes with the bow
 * and its stone over the shirt front.
 */
namespace Art.Subjects.Night;

sealed class Count : ISubject
{
    const string Ink = "#1A0622";

    public static Drawing Draw()
    {
        // Ears and face share this paint, so a change of skin tone reaches both.
        Paint skin = Radial((0, "#F4F0FF"), (.6, "#D0C8F0"), (1, "#8A80C8")).In(cy: .4, r: .65);
        // The hair's lower edge lies at y = 84 on the middle line but at 70 where x = 132, which
        // makes the peak on the forehead; it must follow the head to show.
        return Figure(
            Part(Pair(Shape("134,190* 168,138 206,88 222,96* 216,160 200,226* 140,232*")), "ruby", fill: Linear("#FF4A5A", "#B80F34", "#4A0420"),
                shade: 9),
            Part(Half("120,160 158,176 160,230* 120,232"), "cream", shade: 5),
            Part(Pair(Shape("130,206* 160,170 194,120 196,176 186,232* 134,234*")), "onyx", shade: 5),
            Part(Pair(Shape("160,100* 184,82 190,92 176,122 162,124*")), "pearl", fill: skin, rim: 1.4, shade: 2),
            Part(Half("120,40 156,50 170,86 164,126 144,160 120,172"), "pearl", fill: skin, rim: 2, shade: 7),
            Part(Half("120,84* 132,70 166,90 172,104* 180,64 156,28 120,22"), "onyx", shade: 5,
                gloss: Fill(Shape("76,58* 88,38 112,30* 96,46 86,64"), "#fff", opacity: .35)),
            FierceEyes(143, 106, 13, 8, -14, ["#FFE0A0", "#FF5A3A", "#A00A2A"], Ink, slit: false, lid: 4),
            Line(Pair(Thread("130,98 146,88 164,92")), Ink, 5),
            Line(Thread("115,112 112,128 120,132 128,128 125,112"), "#7A70B8", 2.6),
            Fill(Shape("98,140* 120,146 142,140* 134,152 120,156 106,152"), "#8A0A2E", Ink, 2.2), Fangs(Polygon("128,144 137,141 134,156"), 1.4),
            Part(Pair(Shape("122,184* 152,172 156,196* 122,196*")), "ruby", shade: 3), Detail(Stone(120, 188, 10)));
    }
}
