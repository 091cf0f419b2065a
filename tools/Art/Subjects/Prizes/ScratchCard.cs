/*
 * Draws a tilted scratch card with a torn opening in its foil that shows three awards.
 */
namespace Art.Subjects.Prizes;

/// <summary>Half its foil is rubbed off.</summary>
sealed class ScratchCard : ISubject
{
    /// <summary>
    /// Card and foil share one turn, -5 about (120, 120). The awards rise 4 for each 42 across,
    /// which is close to that tilt, so they look level on the card.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(28, 34, 184, 172, 14).Turned(-5, (120, 120)), "magenta", fill: Linear("#FF9AD8", "#E0308A", "#8A0F6A"), shade: 9, rim: 3),
        Detail(Part(Box(44, 84, 152, 104, 8).Turned(-5, (120, 120)), "steel", fill: Linear("#F4F6FF", "#B8C0DC", "#8A92B8"), edge: 3, rim: 0,
            shade: 3)),
        Fill(Shape("50,112* 80,96 104,106 130,92 158,104 184,94* 190,150* 160,164 132,152 106,170 82,158 58,172*"), "#FFF3C8"),
        Each([(78, 136), (120, 132), (162, 128)], (x, y) => Award(x, y, 17)), Gold(Spell("WIN", 96, 34, 116, 62), plate: null, size: .6),
        Part(Disc(186, 184, 33), shade: 4), Detail(Coin(186, 184, 30)), Sparkle(50, 52, 14), Sparkle(168, 156, 10));
}
