/*
 * Draws an open shell with a large pearl, working from the ribbed upper half to the lower half in
 * front.
 */
namespace Art.Subjects.Sea;

sealed class PearlShell : ISubject
{
    public static Drawing Draw()
    {
        Outline[] upper = Fan(120, 168, 100, 9, 160);
        var whole = Outline.Sum(upper);
        Outline lower = Centred("M-78 36C-70 30 -52 40 0 44C52 40 70 30 78 36C82 52 52 80 0 80C-52 80 -82 52 -78 36Z");
        // One gradient with a fixed centre fills each rib, so colour runs across the whole fan
        // instead of starting again in each.
        Paint flesh = Radial((0, "#8A0F4A"), (.35, "#E0387E"), (.68, "#FF86A0"), (1, "#FFF0E0")).Round(120, 164, 98);
        Drawing ribs = Each([-58, -39, -19, 0, 19, 39, 58],
            x => Line($"M{120 + x} 152Q{120 + x * .82:0} 182 {120 + x * .4:0} 206", "#8A0F4A", 3.4));
        Paint gold = Metal.Between(60, 205);
        // The summed outline gives the fan one gold border, while its ribs are filled singly to
        // keep their relief.
        return Figure(edge: 10,
            Solid(whole, Fill(whole, gold, gold, 12) + Fill(whole, "#7A0B40", "#7A0B40", 4)
                + Each(upper, rib => Fill(rib, flesh)).Filtered(Volume(3, "pink"))),
            Oval(120, 150, 62, 36, Radial((0, "#3A0030", .9), (.6, "#5C0044", .6), (1, "#7A0B4A", 0))),
            Halo(120, 136, 52, "#FFD9F0"), Detail(Pearl(120, 134, 34)),
            Solid(lower, Fill(lower, gold, "#3D0A2E", 11) + Fill(lower, gold, gold, 5)),
            Detail(Part(lower, "magenta", edge: 1.4, shade: 7, fill: Linear("#FFD9CC", "#FF8AA2", "#E23A7C", "#8A0F52"), marks: ribs)));
    }
}
