/*
 * Draws a cake of three tiers on a plate, the widest first. Each tier is 58 high and starts 48 or
 * 50 above the one below, so it overlaps it and hides part of its icing.
 */
namespace Art.Subjects.Sweets;

sealed class LayerCake : ISubject
{
    public static Drawing Draw() => Figure(
        Part(Disc(120, 214, 108, 16), shade: 4), Tier(156, 92, "rose", "cream"), Tier(106, 68, "teal", "rose"), Tier(58, 44, "lemon", "leather"),
        Part(Taper("120,28 124,10 138,0", [6, 5], 6), "emerald", edge: 2, rim: 0, shade: 0),
        Part(Disc(120, 38, 19), "ruby", fill: Ball("ruby"), shade: 4, gloss: Oval(113, 30, 6, 4, "#fff", -30, opacity: .85)),
        Sparkle(58, 112, 14), Sparkle(196, 156, 12));

    static Drawing Tier(double top, double reach, string sponge, string icing)
    {
        // Rounds down, so reaches of 92, 68 and 44 give 7, 5 and 3 drips. A reach under 13 would
        // give none.
        var drips = (int)(reach / 13);
        // Centres of equal slots across the tier: for a reach of 44 they are about 90.7, 120 and
        // 149.3. Drips and pearls both use them, so they line up.
        List<double> places = Enumerable.Range(0, drips).Select(i => 120 - reach + (i + .5) * 2 * reach / drips).ToList();
        // Each drip is as wide as its slot, so neighbours touch, and their lengths alternate
        // between 32 and 23. Joined with the top band they form one outline.
        return Part(Box(120 - reach, top, 2 * reach, 58, 12), sponge, shade: 7)
            + Part(Outline.Sum(places.Select((x, i) => Box(x - reach / drips, top, 2 * reach / drips, i % 2 == 0 ? 32 : 23, 11)))
                + Box(117 - reach, top - 4, 2 * reach + 6, 18, 9), icing, edge: 2.4, rim: 0, shade: 0)
            + Line($"M{130 - reach} {top + 3}h{reach * .7:0}", "#fff", 4, .7) + Each(places, x => Pearl(x, top + 46, 5));
    }
}
