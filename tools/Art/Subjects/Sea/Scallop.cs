/*
 * Paints a scallop from back to front: foot, shell, glow, pearl and a last sparkle.
 */
namespace Art.Subjects.Sea;

sealed class Scallop : ISubject
{
    public static Drawing Draw() => Figure(edge: 10,
        Part(Shape("92,186* 120,178 148,186* 140,206* 100,206*"), carved: 3), Shell(120, 190, 150, 7, 160),
        Halo(120, 150, 60, "#FFE0F8"), Detail(Pearl(120, 148, 34)), Sparkle(136, 130, 18));
}
