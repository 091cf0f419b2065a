using Tests.Rig;

namespace Tests.Data;

static class Expected
{
    /// <summary>The game must have logged this one error; it no longer fails the test.</summary>
    public static void Forgive(this GameRig rig, string start) => Assert.Equal(1, rig.Errors.RemoveAll(line => line.StartsWith(start)));
}
