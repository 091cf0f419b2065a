using Game.Framework.Engine;

namespace Game.Framework.Reels;

/// <summary>Lies over the amount of a jackpot that the bet is too low for, and tells the bet that opens it.</summary>
public class JackpotLock : Component
{
    public Label bet = null!;

    /// <param name="lineBet">The bet on a line that the jackpot needs.</param>
    public void ShowFor(double lineBet)
    {
        NewSlotModel model = NewSlotModel.Instance;
        Tell(lineBet * model.curLineNum);
        Node.SetActive(lineBet > model.curSelMult);
    }

    public void Tell(double totalBet) => bet.Text = $"BET {totalBet:n0}";
}
