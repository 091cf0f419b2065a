namespace Game.Social.Tournaments;

/// <summary>The way to the next VIP level; hidden for a player at the last one.</summary>
public class VipProgress : ViewBase
{
    public Slider VipExpSlider = null!;
    public Label NextVipExp = null!;
    public Sprite NowVipCard = null!, NextVipCard = null!;

    public void Show(VIPDB.VIPInfo vip)
    {
        (int level, int[] needed) = (vip.VipLevel, vip.VipLevelUpExp);
        Node.SetActive(level + 1 < needed.Length);
        if (!Node.ActiveSelf)
            return;
        float share = Hub.Share(vip.VipPoint - needed[level], needed[level + 1]);
        VipExpSlider.Value = share > 0 ? Math.Max(0.1f, share) : 0;
        NextVipExp.Text = $"{needed[level + 1] - vip.VipPoint:n0}";
        m_ControlMgr.m_AtlasMgr.SetVipIcon(NowVipCard, $"VIP_{level + 1}");
        m_ControlMgr.m_AtlasMgr.SetVipIcon(NextVipCard, $"VIP_{level + 2}");
    }
}
