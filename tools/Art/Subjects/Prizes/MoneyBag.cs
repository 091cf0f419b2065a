/*
 * Draws a tied leather money bag with a large coin on its front and two beside it.
 */
namespace Art.Subjects.Prizes;

sealed class MoneyBag : ISubject
{
    /// <summary>
    /// Neck and sack meet at y = 92; the ruby tie, y 82 to 99, follows them to hide the join.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Half("120,92 152,96 196,138 204,186 178,216 120,222"), "leather", fill: Linear("#F0B86A", "#C8803A", "#8A4A1A"), shade: 12, rim: 3),
        Part(Shape("90,92* 72,46 92,38 104,50 120,36 136,50 148,38 168,46 150,92*"), "leather", fill: Linear("#FFD08A", "#C8803A"), shade: 6,
            rim: 2.6),
        Part(Box(84, 82, 72, 17, 8), "ruby", rim: 2, shade: 3), Detail(Part(Disc(120, 158, 40), shade: 5), Coin(120, 158, 35)),
        Coin(46, 206, 20, -12, .6), Coin(196, 210, 20, 10, .6), Sparkle(76, 130, 15), Sparkle(176, 118, 11));
}
