/*
 * Draws an alien's head and shoulders, from feelers and ears up through the face to the collar and
 * its jewel, with right-hand shapes mirrored about x = 120.
 */
namespace Art.Subjects.Space;

sealed class Alien : ISubject
{
    const string Ink = "#02180F";

    /// <summary>
    /// Twice hands over only the new x, so anything else that must mirror is worked out from it:
    /// the shine in the eye leans 24 degrees on the right, where x is above 120, and -24 on the
    /// left.
    /// </summary>
    public static Drawing Draw() => Figure(
        Feelers("146,48 164,26 178,14", "#FF6AD0"), Part(Pair(Shape("178,104* 212,84 226,98 208,126 180,132*")), "lime", shade: 4),
        Part(Half("120,34 168,42 194,82 186,130 158,174 132,202 120,206"), "lime",
            fill: Radial((0, "#F4FFB0"), (.4, "#9AF04A"), (.8, "#2FA82A"), (1, "#0A5A24")).In(.42, .28, .85), shade: 11, rim: 2.8,
            marks: Each([(80, 62, 8), (158, 58, 6), (148, 72, 4)], (x, y, r) => Circle(x, y, r, "#2F9A12", opacity: .4))),
        Detail(Part(Pair(Disc(154, 112, 29, 35, 24)), "onyx", fill: Linear("#1A0A4A", "#3A1A9A", "#7A4AF0"), edge: 3.4, rim: 0, shade: 0)),
        Twice(162, x => Oval(x, 96, 9, 12, "#fff", x > 120 ? 24 : -24)), Twice(144, x => Circle(x, 130, 5, "#C8A0FF")),
        Twice(115, x => Oval(x, 152, 2.4, 3.6, Ink)), Line("M102 174Q120 188 138 174", Ink, 4.6),
        Part(Half("120,200 146,206 176,232* 120,238"), "amethyst", shade: 4), Detail(Stone(120, 222, 8, "teal")));
}
