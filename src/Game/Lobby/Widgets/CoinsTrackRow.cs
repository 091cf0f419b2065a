namespace Game.Lobby.Widgets;

/// <summary>A source of coins, and what it has brought.</summary>
public class CoinsTrackRow : Component
{
    public Label Title = null!, Coins = null!;

    public void Show(LevelDB.CoinsTrack source) =>
        (Title.Text, Coins.Text) = (source.m_CoinsTrackTitle, $"+{source.m_CoinsTrackValue:n0}");
}
