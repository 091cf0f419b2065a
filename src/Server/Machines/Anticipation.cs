using System.Xml.Linq;

namespace Server.Machines;

/// <summary>
/// Lets the game announce what may become free spins or a pick game: each such symbol sounds as it lands, as long as enough of them can
/// still come, and the reels that can bring the last one take their time.
/// </summary>
static class Anticipation
{
    /// <param name="strips">What has turned.</param>
    /// <param name="lights">The machine lights up the reels that hold them, too, while the last one turns.</param>
    public static void Tell(XElement result, Machine machine, Reels strips, int[] cells, int[] starts, bool lights)
    {
        List<string> landed = [], sounds = [];
        SortedSet<int> slow = [], lit = [];
        int reels = starts.Length - 1;
        foreach ((int symbol, int needed) in ((int, int)[])[(Symbols.Scatter, machine.FreeSpins.Needed), (Symbols.Bonus, PickRules.Needed)])
        {
            int count = 0;
            int[] open = FindOpen(symbol, needed);
            for (int reel = 0; reel < reels; reel++)
            {
                if (count >= needed - 1 && open.Contains(reel))
                    slow.Add(reel);
                for (int cell = starts[reel]; cell < starts[reel + 1]; cell++)
                {
                    if (cells[cell] != symbol)
                        continue;
                    lit.Add(reel);
                    if (++count + open.Count(later => later > reel) < needed)
                        continue;
                    landed.Add(cell.ToString());
                    sounds.Add($"{cell}-{symbol}-{Math.Min(count, 3)}");
                }
            }
        }
        if (lights)
            slow.IntersectWith([reels - 1]);        // the others would turn on in the dark
        if (landed.Count > 0)
            result.SetAttributeValue("speedUpReel", $"{string.Join(',', landed)}_{string.Join(',', slow)}_{string.Join(',', slow)}");
        if (lights && slow.Contains(reels - 1))
            result.SetAttributeValue("play", $"125:{string.Join(',', lit)}_{reels - 1}");
        if (sounds.Count > 0)
            result.SetAttributeValue("speedUpVoice", string.Join(',', sounds));

        // a wild reel and one behind a large symbol bring nothing
        int[] FindOpen(int symbol, int needed)
        {
            int[] able = [.. Enumerable.Range(0, reels).Where(reel => strips.Strips[reel].Contains(symbol) || On(reel).Contains(symbol))];
            if (able.Length < needed)       // a feature lays it on any reel
                able = [.. Enumerable.Range(0, reels)];
            return [.. able.Where(reel => On(reel).Any(icon => icon is not (Symbols.Wild or >= Symbols.FirstPiece)))];
        }

        int[] On(int reel) => cells[starts[reel]..starts[reel + 1]];
    }
}
