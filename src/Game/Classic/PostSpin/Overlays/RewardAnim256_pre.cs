namespace Game.Classic.PostSpin.Overlays;

/// <summary>A symbol that stands alive on its cell.</summary>
public class RewardAnim256_pre : FramePiece
{
    public string m_AnimName = "";

    public void InitRewardAnim(string AnimName) => m_AnimName = AnimName;

    protected override void OnStart() => WildSpr.Enabled = Animate(7, 16, m_AnimName);
}
