namespace Game.Classic.FeatureBars;

/// <summary>Lights over reels that have collected their wilds.</summary>
public partial class OnlyWildTwoBar_pre : ViewBase
{
    public List<Node> ReelEffs = [];
    public Template? Multiplier;

    public void StartEff(int reel, bool on) => ReelEffs[reel].SetActive(on);

    /// <summary>Shows a multiplier on a cell.</summary>
    public void CreatMult(int multiplier, int cell)
    {
        if (Multiplier?.Create(Node) is not { } made)
            return;
        made.Position = m_ControlMgr.m_DBMgr.m_RewardConfig.F_GetPosByIconIndex(cell);
        made.GetInChildren<Label>()!.Text = $"x{multiplier}";
    }
}
