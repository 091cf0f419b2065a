namespace Art.Subjects.Prairie;

sealed class Wolf : ISubject
{
    const string Ink = "#0C0E24";

    public static Drawing Draw()
    {
        Drawing face = Fill(Half("120,84* 136,100 164,112 196,140 222,160* 190,176 170,196 120,222"), Linear("#FFFFFF", "#E8ECFF", "#A8B0DC"));
        return Figure(
            Part(Pair(Shape("132,70* 158,30 190,4* 204,52 196,106*")), "steel", shade: 6,
                marks: Fill(Pair(Shape("150,66* 170,38 186,24* 190,58 184,84*")), Linear("#3C4474", "#8A6AA0"))),
            Part(Half("120,52 154,56 186,84 204,116 232,138* 212,148 222,172* 194,174 186,196* 160,200 142,222 120,228"), "steel",
                fill: Linear("#C8D0F0", "#7A84B8", "#4A5288"), shade: 10, rim: 2.6, marks: face),
            Fill(Half("120,60* 130,84 132,110 120,128*"), "#3C4474", opacity: .55), FierceEyes(156, 116, 20, 11, -22, Aqua, Ink),
            Fill(Pair(Shape("130,112* 148,98 184,88* 158,106")), Ink),
            Detail(Part(Half("120,128 138,136 150,164 144,192 120,200"), "pearl", edge: 0, rim: 0, shade: 6)),
            Fill(Half("120,176* 144,174* 138,198 120,206"), Linear("#5A0A2A", "#B01840"), Ink, 3), Fangs(Polygon("129,176 141,174 138,196"), 1.8),
            Detail(Part(Half("120,148 138,146 144,156 132,170 120,174"), "onyx", edge: 2.4, rim: 2, shade: 3,
                gloss: Oval(120, 152, 10, 3, "#fff", opacity: .7))), ForeheadJewel(80, 8, "sapphire"));
    }
}
