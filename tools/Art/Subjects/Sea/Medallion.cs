/*
 * Draws a gold medallion with a shell and pearl on a pink stage.
 */
namespace Art.Subjects.Sea;

sealed class Medallion : ISubject
{
    public static Drawing Draw()
    {
        // The radius alternates 86 and 79; 32 points of 11.25 degrees close the circle with the
        // alternation unbroken.
        Outline rim = Shape([.. Enumerable.Range(0, 32).Select(i => Around(120, 128, 86 - 7 * (i % 2), 11.25 * i))]);
        Drawing stage = Circle(120, 128, 67, "#5A1500")
            + Circle(120, 128, 64, Radial((0, "#FFD3F4"), (.25, "#FF5FC0"), (.6, "#B01AD0"), (1, "#3A0A86")))
            + Rays(120, 128, 70, 14, "#fff", .4).Clipped(Circle(120, 128, 64, "#000")) + Oval(120, 82, 48, 18, "#fff", opacity: .26);
        return Figure(Part(rim, carved: 3, fill: "#FFA51E", edge: 4), stage, Shell(120, 84, 34), Pearl(120, 78, 14));
    }
}
