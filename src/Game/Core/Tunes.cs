namespace Game.Core;

/// <summary>
/// Lets one tune be heard at a time: the last one of the most important kind. The others wait where they are until it has ended or rests;
/// a fanfare has had its moment by then, and ends.
/// </summary>
public sealed class Tunes
{
    readonly List<(Tune Kind, AudioSourceItem Player)> m_tunes = [];

    public void Add(Tune kind, AudioSourceItem player)
    {
        m_tunes.RemoveAll(tune => tune.Player == player);
        m_tunes.Insert(m_tunes.FindLastIndex(tune => tune.Kind <= kind) + 1, (kind, player));
        Settle();
    }

    public void Settle()
    {
        bool isCovered = false;
        for (int tune = m_tunes.Count - 1; tune >= 0; tune--)
        {
            AudioSourceItem player = m_tunes[tune].Player;
            if (!player.IsPlaying)
            {
                m_tunes.RemoveAt(tune);
                continue;
            }
            if (isCovered && !player.IsLoop)
                player.Stop();
            player.IsCovered = isCovered;
            isCovered |= !player.Paused;
        }
    }
}
