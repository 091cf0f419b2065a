namespace Art.Subjects.Garden;

internal sealed class GoldenRose : ISubject
{
    public static Drawing Draw() => Rose.Of("gold");
}
