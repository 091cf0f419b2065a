/*
 * Draws a starfish by repeating one arm, its outline and its beads, five times at steps of 72
 * degrees round the centre.
 */
namespace Art.Subjects.Sea;

sealed class Starfish : ISubject
{
    public static Drawing Draw()
    {
        (double R, double Turn)[] arm = [(77, -8), (83, 0), (77, 8), (38, 36)];
        // Each arm gives three points for its rounded tip and one at radius 38 for the notch, 36
        // degrees on and so halfway to the next arm. Angles must keep rising (-8, 0, 8, 36, then
        // 64) or the outline would cross itself.
        Outline body = Shape([.. Enumerable.Range(0, 5).SelectMany(i => arm.Select(at => Around(120, 120, at.R, 72 * i + at.Turn)))]);
        Paint gold = Metal.Between(40, 200);
        // The dark disc under each bead is 1.2 larger and sits 1 lower, so it shows mostly as a
        // shadow below.
        Drawing beads = Times(5, i => Each([(27, 6.5), (43, 5.5), (57, 4.5), (68, 3.5)], (r, size) =>
            Circle(Around(120, 121, r, 72 * i), size + 1.2, "#A01A30") + Circle(Around(120, 120, r, 72 * i), size, Linear("#FFFBE0", "#FFC04A"))));
        return Figure(edge: 11,
            Solid(body, Fill(body, gold, gold, 11)),
            Detail(Part(body, "ruby", edge: 1.5, carved: 6, fill: Radial((0, "#FFD35A"), (.4, "#FF8A3C"), (1, "#FF3D5E")).Round(120, 120, 86),
                gloss: beads)),
            Detail(Pearl(120, 120, 15)));
    }
}
