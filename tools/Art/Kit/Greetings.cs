using Art.Sheets;

namespace Art.Kit;

/// <summary>The great words of the game in cast gold.</summary>
internal sealed class Greetings : ISpriteSet
{
    public static IEnumerable<Sprite> Sprites =>
    [
        Word("big-win", "BIG WIN", 760), Word("super-win", "SUPER WIN", 820), Word("mega-win", "MEGA WIN", 820), Word("epic-win", "EPIC WIN", 800),
        Word("jackpot", "JACKPOT", 780), Word("free-spins", "FREE SPINS", 820), Word("level-up", "LEVEL UP", 760), Word("bonus", "BONUS", 600),
        Word("five-of-a-kind", "5 OF A KIND", 880, space: 110),
    ];

    /// <summary>On an arc, the middle letters taller.</summary>
    private static Sprite Word(string name, string words, double width, double space = 60)
    {
        const double tall = 150;
        var letters = Spell(words, width, tall, width / 2 + 30, 116, gap: 22, arch: -26, swell: .12, space: space);
        return new Sprite(name, width + 60, 240, Casting.Cast(letters, tall / 226, (width / 2 + 30, 900)));
    }
}
