using System.Xml.Linq;

namespace Server.Machines;

/// <summary>Two symbols of three are there: the reels that can still bring the third take their time.</summary>
static class Anticipation
{
    /// <param name="lights">The machine lights up the reels that hold them, too, while the last one turns.</param>
    public static void Tell(XElement result, int[] cells, int[] starts, bool lights)
    {
        List<string> landed = [], sounds = [];
        SortedSet<int> slow = [], lit = [];
        foreach (int symbol in (int[])[Symbols.Scatter, Symbols.Bonus])
        {
            int count = 0;
            for (int reel = 0; reel < starts.Length - 1; reel++)
            {
                if (count >= 2)
                    slow.Add(reel);
                for (int cell = starts[reel]; cell < starts[reel + 1]; cell++)
                    if (cells[cell] == symbol)
                    {
                        landed.Add(cell.ToString());
                        lit.Add(reel);
                        sounds.Add($"{cell}-{symbol}-{Math.Min(++count, 3)}");
                    }
            }
        }
        if (slow.Count > 0)
            result.SetAttributeValue("speedUpReel", $"{string.Join(',', landed)}_{string.Join(',', slow)}_{string.Join(',', slow)}");
        if (lights && slow.Contains(starts.Length - 2))
            result.SetAttributeValue("play", $"125:{string.Join(',', lit)}_{starts.Length - 2}");
        if (sounds.Count > 0)
            result.SetAttributeValue("speedUpVoice", string.Join(',', sounds));
    }
}
