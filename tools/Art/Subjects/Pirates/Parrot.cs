namespace Art.Subjects.Pirates;

sealed class Parrot : ISubject
{
    const string Ink = "#1A0620";

    public static Drawing Draw()
    {
        Drawing feathers = Each(["88,124 104,150 100,184", "104,120 120,148 116,186"], points => Line(Thread(points), "#0A2A8A", 3, .6));
        return Figure(
            Part(Taper("98,170 92,204 104,236", [26, 20, 0], 8), "sapphire", rim: 2, shade: 4),
            Part(Taper("116,176 116,206 130,230", [24, 18, 0], 8), "amber", rim: 2, shade: 4),
            Part(Taper("128,20 112,8 94,8", [20, 14, 0], 8), "ruby", rim: 2, shade: 3),
            Part(Taper("112,28 92,20 74,26", [20, 14, 0], 8), "ruby", rim: 2, shade: 3),
            Part(Shape("96,44 128,20 164,34 176,70 168,116 148,164 122,190 94,178 76,138 80,84"), "ruby", shade: 12, rim: 2.8),
            Detail(Part(Shape("140,48 166,52 172,76 160,100 138,96 128,70"), "cream", edge: 2, rim: 0, shade: 5,
                marks: Line("M136 84L150 90M138 76L154 80", "#C89A8A", 2, .7))),
            Part(Shape("162,44* 194,48 214,74 208,112* 196,94 178,86 164,88*"), "onyx", shade: 5,
                gloss: Fill(Shape("170,52* 190,56 200,72* 184,64"), Gloss(.7, .1))),
            Part(Shape("166,88* 184,90 192,104 178,114 164,104*"), "onyx", rim: 1.6, shade: 3),
            Circle(148, 68, 10.5, Ink), Circle(148, 68, 8.6, "#FFE27A"), Circle(149, 68, 5, Ink), Circle(146.5, 65, 2.4, "#fff"),
            Detail(Part(Shape("78,102* 108,96 128,116 126,156 104,200* 84,176 70,140"), "amber", shade: 6),
                Part(Shape("76,128* 100,122 122,138 118,170 100,204* 82,182 70,152"), "sapphire", shade: 6, marks: feathers)),
            Part(Taper("58,196 110,204 172,196", [14, 17, 13], 8), "wood", rim: 2, shade: 4),
            Detail(Each([112, 132], x => Part(Box(x, 188, 11, 24, 5), "steel", edge: 2, rim: 1.2, shade: 2))));
    }
}
