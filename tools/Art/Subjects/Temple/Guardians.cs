/*
 * Sets four other subjects, fetched from the catalogue by name, around a stone on a disc, each at
 * .56 size.
 */
namespace Art.Subjects.Temple;

sealed class Guardians : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 120, 108), shade: 6, marks: Circle(120, 120, 98, Radial("#6A22C8", "#1A0640"))),
        Each([("Dragon", 2, 0), ("Phoenix", 106, 0), ("Tiger", 2, 104), ("Turtle", 106, 104)], (name, x, y) => Catalogue.Draw(name).At(x, y, .56)),
        Detail(Stone(120, 120, 13)));
}
