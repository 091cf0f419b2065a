/*
 * Paints a winged horse in profile, looking left, so unlike a frontal portrait it mirrors nothing.
 * Draw goes from the wing and mane behind the head to the head itself, then ear, forelock, eye and
 * muzzle, and ends with bridle, collar and stone.
 */
namespace Art.Subjects.Olympus;

sealed class Pegasus : ISubject
{
    const string Ink = "#1E1650";

    /// <summary>
    /// Each feather or lock uses its string twice, for the tapered shape and for the line along it.
    /// Feathers are listed from the lowest tip, y = 148, to the highest, y = 10. Each bridle strap
    /// is a dark line of 9 under a yellow one of 5.4, which leaves 1.8 of outline on either side.
    /// </summary>
    public static Drawing Draw() => Figure(
        Each(["148,176 196,168 234,148", "148,164 200,144 240,112", "146,150 196,116 240,74", "142,138 186,88 232,36", "138,126 172,66 206,10"],
            feather => Part(Taper(feather, [30, 36, 0], 12), "pearl", fill: Linear("#FFFFFF", "#DCE6FF", "#9AA8F0"), shade: 5,
                marks: Line(Thread(feather), "#A8A8E0", 2.4, .7))),
        Each(["128,40 168,66 160,108 184,138", "124,60 160,92 150,136 172,172", "118,84 148,118 140,164 158,206"],
            lock_ => Part(Taper(lock_, [26, 38, 28, 0], 12), "sapphire", shade: 5, marks: Line(Thread(lock_), "#CFE8FF", 3, .6))),
        Part(Shape("104,34 132,52 144,92 146,150 156,222* 64,222* 74,186 96,158 100,136 84,142 62,154 42,158 28,148 26,132 42,110 62,78 80,46"),
            "pearl",
            shade: 11, rim: 2.8),
        Part(Shape("96,44* 94,18 110,2* 122,24 120,50*"), "pearl", shade: 3,
            marks: Fill(Shape("102,42* 102,24 109,14* 116,28 114,46*"), "#C8B8F0")),
        Part(Taper("110,30 84,44 70,74", [16, 26, 0], 10), "sapphire", rim: 2, shade: 3),
        Line(Thread("100,138 112,122 110,98"), "#A0A8E4", 4), Oval(84, 82, 9.5, 11, Ink, 14), Circle(86, 84, 6, "#4A8CFF"),
            Circle(81, 77, 3.4, "#fff"),
        Line(Thread("70,76 82,66 98,74"), Ink, 4), Oval(40, 132, 3.6, 5.4, Ink, 30), Line("M36 149Q50 150 58 142", Ink, 3),
        Line(Thread("50,102 64,118 78,146"), "#4A1204", 9), Line(Thread("50,102 64,118 78,146"), "#FFC93C", 5.4),
        Line(Thread("68,124 94,116 120,84"), "#4A1204", 9), Line(Thread("68,124 94,116 120,84"), "#FFC93C", 5.4),
        Part(Shape("66,190* 88,202 126,202 150,188* 158,224* 112,232 60,224*"), rim: 2, shade: 5), Detail(Stone(110, 214, 8, "teal")),
            Sparkle(212, 34, 16));
}
