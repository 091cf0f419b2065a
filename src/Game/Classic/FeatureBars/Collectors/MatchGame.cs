using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>Covers hide what the server has put in order; the first thing that is found three times wins, and the rest is shown.</summary>
public abstract class MatchGame : BonusPopup
{
    const int Match = 3;

    public List<MatchTile> Tiles = [];

    /// <summary>For each kind its three lamps, and the light of its win.</summary>
    public List<MarkRow> Lamps = [];
    public List<Node> WinLights = [];

    readonly List<string> m_found = [];

    protected bool LockButton { get; set; }

    /// <summary>What may be found, in the order of the lamps.</summary>
    protected abstract string[] Kinds { get; }

    /// <summary>What the picks find, one after another.</summary>
    protected abstract string[] Sequence { get; }

    protected abstract void OnWon();

    /// <param name="number">Of the tile, from 0.</param>
    public void OnClickTile(string number)
    {
        MatchTile tile = Tiles[int.Parse(number)];
        if (LockButton || tile.IsOpen || m_found.Count >= Sequence.Length)
            return;
        Play("ClickAudio");
        string found = Sequence[m_found.Count];
        m_found.Add(found);
        int kind = Array.IndexOf(Kinds, found), count = m_found.Count(each => each == found);
        tile.Open(kind);
        Lamps.ElementAtOrDefault(kind)?.LightFirst(count);
        if ((kind < 0 || count < Match) && m_found.Count < Math.Min(Sequence.Length, Tiles.Count))
            return;
        LockButton = true;
        WinLights.ElementAtOrDefault(kind)?.SetActive(true);
        Tiles.FindAll(each => each.IsOpen && each.Kind == kind).ForEach(winner => winner.Shine());
        OnWon();
    }

    protected void OpenRest()
    {
        foreach ((MatchTile tile, string hidden) in Tiles.FindAll(tile => !tile.IsOpen).Zip(Sequence.Skip(m_found.Count)))
            tile.Open(Array.IndexOf(Kinds, hidden), isMissed: true);
    }
}
