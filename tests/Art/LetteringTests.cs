using Art.Text;

namespace Tests.Art;

public class LetteringTests
{
    /// <summary>The library that knows them reads the font's file whenever it needs a part of it.</summary>
    [Fact]
    public void Letters_keep_their_distances_when_memory_is_cleared_up()
    {
        var lettering = new PrintLettering(weight: 400, size: 100);
        Assert.True(lettering.Kern('A', 'V') < 0);
        GC.Collect();
        byte[][] next = [.. Enumerable.Range(0, 100).Select(_ => new byte[1_000_000])];       // lie where something else was
        Assert.True(lettering.Kern('T', 'o') < 0);
        GC.KeepAlive(next);
    }
}
