namespace Game.PlayTypes.Bingo;

/// <summary>A cell of the bingo card: empty, free, hinted at, or marked with coins, a jackpot or both.</summary>
public class GridItem_RovUvaziviVove_pre : Component
{
    public Node state_free = null!, state_tipsPos = null!, state_reword1 = null!, state_reword2 = null!, state_jackpot = null!;

    /// <summary>The ground of a prize of twenty bets or more.</summary>
    public Node state_rewordBg = null!;
    public Label state_reword1_Label = null!, state_reword2_Label = null!, state_reword2_jackpot_Lb = null!, state_jackpot_Lb = null!;

    protected override void OnCreate() => ResetState();

    public void ResetState()
    {
        foreach (Node state in (Node[])[state_free, state_tipsPos, state_reword1, state_reword2, state_jackpot, state_rewordBg])
            state.SetActive(false);
    }

    public void HidePosTips() => state_tipsPos.SetActive(false);

    public void ShowStateByType(GridItem_RovUvaziviVove_Type kind, string text = "", long jackpot = 0, bool playBgAnim = false)
    {
        ResetState();
        Node state = jackpot < 0 ? text == "" ? state_jackpot : state_reword2
            : kind switch { GridItem_RovUvaziviVove_Type.Free => state_free, GridItem_RovUvaziviVove_Type.Tips => state_tipsPos, _ => state_reword1 };
        (state_reword1_Label.Text, state_reword2_Label.Text) = (text, "+" + text);
        if (BingoPrize.Jackpot(jackpot) is var (name, color))
            foreach (Label label in (Label[])[state_jackpot_Lb, state_reword2_jackpot_Lb])
                (label.Text, label.Color) = (name, color);
        state_rewordBg.SetActive(playBgAnim);
        state.SetActive(true);
    }
}
