namespace Art.Subjects.Classic;

sealed class FacetedStar : ISubject
{
    public static Drawing Draw()
    {
        Point[] points = Enumerable.Range(0, 10).Select(i => Around(120, 124, i % 2 == 0 ? 80 : 41, 36 * i)).ToArray();
        Drawing faces = Times(10, i =>
        {
            var (a, b) = (points[i], points[(i + 1) % 10]);
            var (right, down) = (b.Y - a.Y, a.X - b.X);     // out of the star
            string colour = Ramp(["#7A0838", "#C8163F", "#FF3D5A", "#FF8A7A", "#FFC4B0"],
                .43 - (.16 * right + .4 * down) / Math.Sqrt(right * right + down * down));
            return Fill(Polygon((120, 124), a, b), colour, colour, .8);
        });
        return Figure(
            Part(Star(120, 124, 5, 104, 54), shade: 7, rim: 3),
            Fill(Polygon(points), "#4A0420", "#4A0420", 7), faces,
            Sparkle(120, 46, 20), Sparkle(206, 122, 13));
    }
}
