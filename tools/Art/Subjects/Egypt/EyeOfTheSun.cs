namespace Art.Subjects.Egypt;

sealed class EyeOfTheSun : ISubject
{
    const string Ink = "#0A1450";

    public static Drawing Draw()
    {
        Outline lids = Shape("22,110* 60,76 116,64 168,82 218,108* 168,138 112,144 58,132");
        return Figure(
            Part(Taper("30,66 84,36 150,38 214,74", [5, 20, 20, 6], 14), "sapphire", rim: 2.4, shade: 4),
            Part(Taper("92,136 92,170 78,206", [20, 16, 0], 8), "sapphire", rim: 2, shade: 3),
            Part(Taper("138,136 160,178 200,196 216,176 204,160 190,168", [20, 17, 14, 12, 9, 6], 16, blunt: true), rim: 2, shade: 4),
            Part(lids, shade: 0, rim: 3),
            Detail(Part(lids.Scaled(.86, .74, (120, 106)), "cream", edge: 3, rim: 0, shade: 4,
                marks: Circle(118, 104, 30, Ink) + Circle(118, 104, 27, Radial("#FFF9B0", "#FFB81E", "#E05A00").In(cy: .7, r: .6))
                    + Circle(118, 104, 13, Ink))),
            Circle(108, 92, 8, "#fff"), Circle(126, 114, 3.6, "#fff", opacity: .8), Sparkle(196, 92, 13), Sparkle(52, 62, 12));
    }
}
