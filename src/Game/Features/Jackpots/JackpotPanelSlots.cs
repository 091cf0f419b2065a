namespace Game.Features.Jackpots;

/// <summary>One look of the jackpot panel: for each jackpot its amount, its tip, its lock and, where only locked ones answer, its touch area.</summary>
public class JackpotPanelSlots : ViewBase
{
    public List<Label> Values = [], BetLab = [];
    public List<Node> BetObj = [], BgSprite = [], BetBox = [];

    /// <summary>Signs in the tip: the bet is too low, or high enough.</summary>
    public Node? BetNotEnough, BetEnough;
}
