/*
 * Draws the shared Rose figure, passing "gold" as its only argument.
 */
namespace Art.Subjects.Garden;

sealed class GoldenRose : ISubject
{
    public static Drawing Draw() => Rose.Of("gold");
}
