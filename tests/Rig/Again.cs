namespace Tests.Rig;

static class Again
{
    /// <summary>Does something as often as luck wants it, but not for ever.</summary>
    public static void Until(Func<bool> isEnough, Action act, int most = 100)
    {
        for (int times = 0; !isEnough(); times++)
        {
            Assert.True(times < most, $"not even after {most} times");
            act();
        }
    }
}
