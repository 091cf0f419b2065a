namespace Art.Subjects.Classic;

sealed class Bars : ISubject
{
    public static Drawing Draw() => Figure(Plate(38, "ruby"), Plate(94, "sapphire"), Plate(150, "emerald"));

    static Drawing Plate(double y, string material)
    {
        Drawing shine = Fill($"M28 {y + 6}H212V{y + 22}Q120 {y + 32} 28 {y + 22}Z", Gloss(.55, .12));
        return Part(Box(22, y, 196, 52, 12), shade: 6, rim: 2.4)
            + Detail(Part(Box(30, y + 8, 180, 36, 6), material, edge: 2, shade: 5, rim: 1.6, marks: shine))
            + Gold(Spell("BAR", 128, 29, 120, y + 26, gap: 42), Material.Of(material).Deep, Material.Of(material).Dark, .45);
    }
}
