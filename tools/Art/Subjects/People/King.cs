/*
 * Paints a king in an ermine collar. Hair goes down before ManFace.Bearded, and both use "fire" so
 * that hair and beard match; the crown follows.
 */
namespace Art.Subjects.People;

sealed class King : ISubject
{
    /// <summary>
    /// Each spot is doubled by Twice, so two entries make four. The crown's band comes after cap
    /// and points, to cover their lower edges.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,150 180,164 214,196 220,228* 120,230"), "ruby", shade: 8),
        Part(Half("120,146 176,150 204,176 184,206 150,226 120,228"), "pearl", shade: 6,
            marks: Each([(186, 176), (168, 200)], (right, y) => Twice(right, x => Oval(x, y, 3.4, 7, "#1F1850")))),
        Part(Half("120,54 166,62 186,104 190,146 164,160 120,150"), "fire", shade: 8), ManFace.Bearded("fire"),
        Part(Half("120,18 160,28 170,70* 120,70"), "ruby", shade: 6),
        Part(Half("120,6* 136,44* 154,16* 162,48* 188,24* 174,80* 120,76"), shade: 5),
        Part(Half("120,60 150,61 177,66* 174,84* 148,79 120,78"), shade: 3),
        Pearl(120, 8, 8), Twice(154, x => Pearl(x, 17, 7)), Twice(188, x => Pearl(x, 25, 7)),
        Detail(Stone(120, 62, 10), Twice(154, x => Stone(x, 70, 5, "emerald"))), Sparkle(78, 52, 12));
}
