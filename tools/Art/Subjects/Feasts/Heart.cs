/*
 * Draws a heart inside a heart, using a single outline for the rim and for the red centre.
 */
namespace Art.Subjects.Feasts;

sealed class Heart : ISubject
{
    public static Drawing Draw()
    {
        // Scaling about (120, 116) keeps the inner heart centred: the tip at y 216 moves to 116 +
        // 100 * .82 = 198.
        Outline heart = Half("120,216* 168,170 214,118 210,58 166,28 120,66*");
        return Figure(Part(heart, shade: 9,
            rim: 3.2), Detail(Part(heart.Scaled(.82, .82, (120, 116)), "ruby",
            fill: Radial((0, "#FFC0C0"), (.35, "#FF4A6A"), (.8, "#C80A3C"), (1, "#6A0428")).In(.42, .34, .75), edge: 3.4, shade: 9,
            gloss: Fill(Shape("56,104* 56,70 84,56* 104,62 80,78 70,108"), Gloss(.9, .15)))), Sparkle(164, 62, 20), Sparkle(92, 150, 12),
            Sparkle(200, 130, 11));
    }
}
