using Game.Lobby.Bonuses;
using Game.Net.Videos;

namespace Game.Lobby.Widgets;

/// <summary>The hourly cocktail's place among offers that take turns: it always has its turn.</summary>
public class JwJCtrl : ViewBase, IActivity
{
    public JWJ_pre? jWJ_pre;

    public bool IsActive => true;

    public void CheckState() => jWJ_pre?.CheckState();

    public void ShowActivity() => Node.SetActive(true);

    public void HideActivity() => Node.SetActive(false);
}
