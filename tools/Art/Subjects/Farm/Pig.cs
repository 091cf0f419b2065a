/*
 * Composes a pig's face in layers, ears first, then head, eyes, cheeks and snout, with a coin disc
 * on the crown.
 */
namespace Art.Subjects.Farm;

sealed class Pig : ISubject
{
    const string Ink = "#4A0A28";

    /// <summary>
    /// Order decides what stays visible: the head covers the inner ends of the ears, and the
    /// nostrils and mouth must follow the snout disc, which spans x 80 to 160 and would hide the
    /// nostrils.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Pair(Shape("146,64* 176,30 204,30 206,60 184,92*")), "rose", fill: Linear("#FFC8DC", "#F08AB0"), shade: 5,
            marks: Fill(Pair(Shape("158,66* 178,44 196,42 196,58 180,82*")), "#E0608A", opacity: .6)),
        Part(Half("120,44 166,54 200,92 202,140 176,186 140,206 120,208"), "rose",
            fill: Radial((0, "#FFE8F0"), (.5, "#FFB8D0"), (1, "#E0709A")).In(.42, .3, .8), shade: 11, rim: 2.8),
        RoundEyes(160, 108, 12, "#8AC8FF", "#2A5AC0", Ink, 2), Twice(72, x => Oval(x, 142, 14, 9, "#FF7AA0", opacity: .55)),
        Detail(Part(Disc(120, 142, 40, 29), "rose", fill: Linear("#FFB0CC", "#F07AA4"), edge: 3, rim: 2.4, shade: 6)),
        Twice(106, x => Oval(x, 142, 7.5, 11, "#A02A5A")), Line("M92 180Q120 196 148 180", Ink, 4),
        Part(Disc(120, 44, 26), shade: 4), Detail(Coin(120, 42, 20)), Sparkle(146, 26, 12));
}
