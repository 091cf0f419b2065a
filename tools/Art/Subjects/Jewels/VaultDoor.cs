/*
 * Layers a round vault door over six bolts, so only their outer ends show, and borrows the Diamond
 * subject for its centre.
 */
namespace Art.Subjects.Jewels;

sealed class VaultDoor : ISubject
{
    /// <summary>
    /// At scale .7 the 240-wide diamond spans 168, so an x of 36 centres it.
    /// </summary>
    public static Drawing Draw() => Figure(
        Times(6, i => Part(Box(107, 2, 26, 40, 6).Turned(30 + 60 * i), shade: 3)),
        Part(Disc(120, 120, 102), "steel", shade: 9, marks: Times(12, i => Circle(Around(120, 120, 90, 15 + 30 * i), 5, "#3C4474"))),
        Part(Disc(120, 120, 78), shade: 4), Detail(Part(Disc(120, 120, 68), "onyx", fill: Radial("#E06AD8", "#35107A"), rim: 0, shade: 0)),
        Rays(120, 120, 68, 12, "#fff", .7), Catalogue.Draw("Diamond").At(36, 46, .7), Sparkle(60, 52, 16));
}
