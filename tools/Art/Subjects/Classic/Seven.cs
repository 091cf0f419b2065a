namespace Art.Subjects.Classic;

sealed class Seven : ISubject
{
    public static Drawing Draw() => Figure(edge: 13.5, size: null,
        Jewel(Spell("7", 150, 168), "ruby", 11), Sparkle(66, 52, 20), Sparkle(176, 70, 11));
}
