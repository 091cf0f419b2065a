/*
 * Raises a castle from three rear towers, a battlemented wall and two front towers, all towers
 * coming from Turret. The rear ones end at y 180, where the wall hides their feet.
 */
namespace Art.Subjects.Magic;

sealed class Castle : ISubject
{
    /// <summary>
    /// The rose is looked up by name, so renaming that class means changing this string. At .32 it
    /// is about 77 wide, so x - 38 centres it on x.
    /// </summary>
    public static Drawing Draw() => Figure(
        Turret.Draw(80, 88, 16, 180, "pearl", "rose"), Turret.Draw(160, 88, 16, 180, "pearl", "rose"), Turret.Draw(120, 68, 24, 180, "pearl", "ruby"),
        Part(Polygon("60,216 60,132 78,132 78,143 90,143 90,132 110,132 110,143 130,143 130,132 150,132 150,143 162,143 162,132 180,132 180,216"), "pearl", shade: 7),
        Part(Half("120,156 138,164 145,186 145,216* 120,216"), shade: 3), Fill(Half("120,164 133,170 138,188 138,214* 120,214"), Linear("#C80F3C", "#33021E")),
        Twice(196, x => Turret.Draw(x, 124, 21, 216, "pearl", "ruby")),
        Twice(182, x => Catalogue.Draw("Rose").At(x - 38, 154, .32)), Sparkle(140, 34, 14), Sparkle(36, 92, 11));
}
