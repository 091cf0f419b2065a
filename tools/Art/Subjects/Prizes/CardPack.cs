/*
 * Draws a foil card pack standing upright before two tilted cards, with a star emblem in the
 * middle and a crimped strip at each end.
 */
namespace Art.Subjects.Prizes;

/// <summary>A sealed pack of cards.</summary>
sealed class CardPack : ISubject
{
    /// <summary>
    /// The strips come after the body because they hide its plain edges: the body spans y 30 to
    /// 212, while the zigzags reach from 22 at the top to 220 at the bottom.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(66, 24, 128, 184, 8).Turned(12, (130, 120)), "sapphire", shade: 6),
            Part(Box(58, 24, 128, 184, 8).Turned(4, (122, 120)), "teal", shade: 6),
        Part(Shape("46,30* 174,30* 174,212* 46,212*"), "amethyst", fill: Linear("#E08CFF", "#9A3CF0", "#4A14A8"), shade: 10, rim: 3,
            marks: Rays(110, 122, 130, 16, "#fff", .25)),
        Detail(Part(Shape("46,22* 58,28* 70,22* 82,28* 94,22* 106,28* 118,22* 130,28* 142,22* 154,28* 174,22* 174,52* 46,52*"), rim: 2, shade: 4),
            Part(Shape("46,190* 174,190* 174,220* 162,214* 150,220* 138,214* 126,220* 114,214* 102,220* 90,214* 78,220* 66,214* 46,220*"), rim: 2,
                shade: 4)),
        Detail(Part(Star(110, 122, 5, 48, 22), edge: 4, shade: 6), Stone(110, 124, 12)),
        Fill("M50 56L78 56L50 140Z", "#fff", opacity: .28), Sparkle(152, 74, 15), Sparkle(70, 176, 12));
}
