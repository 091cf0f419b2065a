namespace Art.Subjects.People;

sealed class RoseQueen : ISubject
{
    public static Drawing Draw() => new Lady(["#FFF8CC", "#FFD65A", "#E8961A", "#8A3A00"], "ruby", ["#D8FFE0", "#22C55A", "#045A3A"], "#8A4A10").Draw(
        Part(Half("120,4* 134,38* 150,16* 156,44* 176,28* 166,70* 120,62"), shade: 5) + Pearl(120, 6, 7) + Twice(150, x => Pearl(x, 17, 6))
        + Each([(172, 76, .24), (68, 76, .24), (120, 54, .2), (120, 212, .2)], (x, y, size) => Catalogue.Draw("Rose").At(x - 120 * size, y - 120 * size, size))
        + Sparkle(176, 30, 12));
}
