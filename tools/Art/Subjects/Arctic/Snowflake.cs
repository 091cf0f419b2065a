namespace Art.Subjects.Arctic;

sealed class Snowflake : ISubject
{
    public static Drawing Draw() => Figure(
        Halo(120, 120, 112, "#6AD0FF", .6), Each([0, 60, 120, 180, 240, 300], Arm),
        Part(Star(120, 120, 6, 34, 22), "sapphire", fill: Linear("#FFFFFF", "#8AD8FF"), shade: 3), Detail(Gem(120, 120, 17, "sapphire", 6)),
        Sparkle(120, 30, 17), Sparkle(190, 168, 12), Sparkle(48, 84, 12));

    static Drawing Arm(int turn)
    {
        return Twigs(60, 40, 32) + Twigs(86, 70, 24) + Frozen(Box(111, 16, 18, 104, 8));

        Drawing Twigs(double foot, double tip, double reach) =>
            Frozen(Taper([(120, foot), (120 + reach, tip)], [13, 11], 4, blunt: true))
                + Frozen(Taper([(120, foot), (120 - reach, tip)], [13, 11], 4, blunt: true));

        Drawing Frozen(Outline ice) => Part(ice.Turned(turn), "sapphire", fill: Linear("#FFFFFF", "#B8ECFF", "#5AB4F0"), edge: 3.4, rim: 2, shade: 3);
    }
}
