/*
 * Draws a decorated fir tree: trunk, three tiers of branches, three gold garlands, eight coloured
 * stones and an award at the top.
 */
namespace Art.Subjects.Prizes;

/// <summary>Trimmed for the feast.</summary>
sealed class FirTree : ISubject
{
    /// <summary>
    /// Tiers run from lowest to highest so that each overlaps the one below. Garlands and stones
    /// have fixed positions, so a change to a tier's outline means checking them too.
    /// </summary>
    public static Drawing Draw() => Figure(
        Part(Box(104, 196, 32, 30, 4), "wood", rim: 1.6, shade: 3),
        Part(Half("120,112 158,150 202,192* 168,206 144,198 120,208"), "emerald", shade: 9),
            Part(Half("120,70 150,104 186,142* 156,154 138,146 120,156"), "emerald", shade: 8),
        Part(Half("120,24 142,60 168,94* 146,104 132,98 120,106"), "emerald", shade: 7),
        Detail(Line(Thread("82,92 112,100 152,84"), "#FFD65A", 5), Line(Thread("62,142 112,152 176,132"), "#FFD65A", 5),
            Line(Thread("46,190 112,200 190,180"), "#FFD65A", 5),
            Each([(98, 76, "ruby"), (138, 72, "sapphire"), (86, 122, "amber"), (126, 128, "ruby"), (162, 118, "magenta"), (74, 174, "sapphire"),
                (112, 178, "amber"), (154, 172, "ruby")],
                (x, y, colour) => Stone(x, y, 6.5, colour))),
        Award(120, 26, 26), Sparkle(150, 40, 12));
}
