using System.Xml.Linq;

namespace Server.Machines;

/// <summary>
/// Lets the game announce what may become free spins or a pick game: each such symbol sounds as it lands, as long as three of them can
/// still come, and the reels that can bring the third take their time.
/// </summary>
static class Anticipation
{
    const int Needed = 3;

    /// <param name="lights">The machine lights up the reels that hold them, too, while the last one turns.</param>
    public static void Tell(XElement result, int[] cells, int[] starts, bool lights)
    {
        List<string> landed = [], sounds = [];
        SortedSet<int> slow = [], lit = [];
        int reels = starts.Length - 1;
        foreach (int symbol in (int[])[Symbols.Scatter, Symbols.Bonus])
        {
            int count = 0;
            for (int reel = 0; reel < reels; reel++)
            {
                if (count >= Needed - 1)
                    slow.Add(reel);
                for (int cell = starts[reel]; cell < starts[reel + 1]; cell++)
                {
                    if (cells[cell] != symbol)
                        continue;
                    lit.Add(reel);
                    if (++count + reels - 1 - reel < Needed)
                        continue;
                    landed.Add(cell.ToString());
                    sounds.Add($"{cell}-{symbol}-{Math.Min(count, 3)}");
                }
            }
        }
        if (landed.Count > 0)
            result.SetAttributeValue("speedUpReel", $"{string.Join(',', landed)}_{string.Join(',', slow)}_{string.Join(',', slow)}");
        if (lights && slow.Contains(reels - 1))
            result.SetAttributeValue("play", $"125:{string.Join(',', lit)}_{reels - 1}");
        if (sounds.Count > 0)
            result.SetAttributeValue("speedUpVoice", string.Join(',', sounds));
    }
}
