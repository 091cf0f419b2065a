/*
 * Draws a tiger's face from the front. Of holds the whole drawing and takes only colours, jewel
 * and paws from its caller, so a change to its shapes also changes the white tiger.
 */
namespace Art.Subjects.Temple;

sealed class Tiger : ISubject
{
    const string Ink = "#1C0712";

    public static Drawing Draw() =>
        Of("amber", Linear((0, "#FFC24A"), (.3, "#FF9A1F"), (.7, "#F4700C")), Linear((0, "#FFB03A", 0), (.4, "#FFB63C"), (1, "#FFD88A")), Amber, "emerald");

    /// <summary>
    /// The fur material goes to ears and head, but the coat replaces its fill on the head alone.
    /// Paws come last and lie over the face; null adds nothing.
    /// </summary>
    public static Drawing Of(string fur, Paint coat, Paint bridge, string[] iris, string jewel, Drawing? paws = null)
    {
        // Each string is one closed stripe on the right side, and Pair adds its mirror image, so
        // six strings give twelve stripes.
        Drawing stripes = Each(["138,28* 154,30* 150,50 136,66* 141,46", "168,38* 184,52* 170,58 152,62* 166,52", "196,74* 206,94* 193,94 182,88* 192,84",
            "232,102* 224,120* 206,122 188,118* 208,110", "236,140* 224,156* 204,152 186,142* 206,142", "220,174* 206,190* 192,178 182,164* 198,170"],
            points => Fill(Pair(Shape(points)), Ink));
        // The patch reaches beyond the face at the side and foot; as one of the head's marks it
        // belongs to that part.
        Drawing cheeks = Fill(Pair(Shape("158,150* 176,118 206,106 236,100* 236,230* 120,230* 130,190")), Linear("#fff", "#FFE6C4", "#E8A878"));
        Drawing brows = Fill(Pair(Shape("133,98* 142,78 164,66 188,76* 170,82 152,94")), Linear("#fff", "#FFE6C0"));
        // The tongue is filled after the dark mouth, so it lies on top.
        Drawing mouth = Fill(Half("120,160 151,164* 146,188 120,202"), Linear("#3A0212", "#A8103C"))
            + Fill(Half("120,182 134,186 138,196 120,204"), "#FF7A8A");
        // Twice repeats each dot on the other side: one at 141 has its partner at 99.
        Drawing whiskers = Each([(141, 158), (152, 154), (150, 166)], (right, y) => Twice(right, x => Circle(x, y, 2.1, "#8A4A2A")));
        // Fangs stand between jaw and muzzle in the list, so that they show against the mouth
        // while the muzzle covers their roots. Both default bridge and white one start at opacity
        // 0, which lets the nose bridge fade into the forehead.
        return Figure(
            Part(Pair(Shape("146,58* 160,30 186,18 207,34 207,66 192,92*")), fur, shade: 6,
                marks: Fill(Pair(Shape("160,60* 170,42 186,36 196,48 194,68 186,80*")), Linear("#4A0F0A", "#D8502E"))),
            Part(Half("120,34 156,38 186,62 200,92 226,106* 212,128 230,146* 208,158 214,180* 186,186 160,206 120,218"), fur, shade: 10, rim: 2.8,
                fill: coat, marks: cheeks, gloss: stripes + brows),
            Fill(Half("120,70* 134,90 135,114 146,138* 120,146"), bridge),
            Detail(Part(Half("120,164 156,166* 158,190 142,210 120,215"), "cream", edge: 2.6, rim: 1.5, shade: 5, marks: mouth)),
            Fangs(Shape("134,170* 152,168* 149,186 142,200* 137,188")),
            Detail(
                Part(Half("120,142 142,134 166,146 170,164 154,178 134,176 120,166*"), "cream", rim: 1.6, shade: 6,
                    fill: Linear("#fff", "#FFF0DC", "#F0BC8C"), marks: whiskers + Line("M120 140V172", Ink, 3.4)),
                Part(Half("120,128 138,125 145,134 131,149 120,155"), "coral", edge: 3, rim: 2, shade: 4,
                    gloss: Oval(120, 133, 9, 3, "#fff", opacity: .7))),
            FierceEyes(159, 110, 21, 12, -20, iris), Fill(Pair(Shape("134,112* 150,98 186,92* 160,104")), Ink),
            ForeheadJewel(56, 9, jewel), paws ?? Drawing.None);
    }
}
