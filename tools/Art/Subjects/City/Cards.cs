namespace Art.Subjects.City;

sealed class Cards : ISubject
{
    public static Drawing Draw()
    {
        return Figure(Card(-30, "#1A1034", "M0 -22C8 -8 24 0 24 14C24 26 10 28 4 18L8 34H-8L-4 18C-10 28 -24 26 -24 14C-24 0 -8 -8 0 -22Z"),
            Card(-4, "#E8203F", "M0 -30L22 0L0 30L-22 0Z"),
            Card(24, "#E8203F", "M0 30C-12 18 -28 8 -27 -8C-26 -24 -6 -25 0 -11C6 -25 26 -24 27 -8C28 8 12 18 0 30Z"), Sparkle(170, 60, 15));

        static Drawing Card(double turn, string colour, string sign)
        {
            Drawing small = Fill(sign, colour).At(78, 62, .42) + Fill(sign, colour).At(162, 168, .42, 180);
            return Part(Box(62, 40, 116, 152, 12).Turned(turn, (120, 226)), "cream", fill: Linear("#FFFFFF", "#F4ECE0"), shade: 6, rim: 0,
                marks: (Fill(sign, colour).At(120, 114, 1.25) + small).Turned(turn, (120, 226)));
        }
    }
}
