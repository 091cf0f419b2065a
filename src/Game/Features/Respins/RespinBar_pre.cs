namespace Game.Features.Respins;

/// <summary>Counts the respins of a series.</summary>
public class RespinBar_pre : ViewBase
{
    public Label RespinNum = null!, RespinAll = null!;
    public Label? RespinLab;

    /// <summary>The machine was entered in the middle of a series.</summary>
    public void InitRespinBarFromScence() => Show(Machine.RespinAll - Machine.RespinNum, Machine.RespinAll);

    public void InitReSpinBarFromGame() => Show(Slots.V_RespinAll - Slots.V_RespinNum, Slots.V_RespinAll);

    /// <summary>The last ones come.</summary>
    public void ChangeReSpinBarFromGame() => Show(Slots.V_RespinAll - Slots.V_RespinNum - 1, Slots.V_RespinAll);

    /// <param name="all">With the spin that won them.</param>
    void Show(int played, int all)
    {
        foreach (Label? label in (Label?[])[RespinNum, RespinAll, RespinLab])
            label?.Enabled = true;
        RespinNum.Text = played.ToString();
        RespinAll.Text = (all - 1).ToString();
    }
}
