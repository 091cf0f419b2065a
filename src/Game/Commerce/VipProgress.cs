namespace Game.Commerce;

/// <summary>How far the next VIP level is. At the top there is nothing to show.</summary>
public class VipProgress : ViewBase
{
    /// <summary>Less than this can't be seen.</summary>
    const float LeastShown = 0.1f;

    public Slider VipExpSlider = null!;
    public Label NextVipExp = null!;
    public Sprite NowVipCard = null!, NextVipCard = null!;

    public void Refresh()
    {
        VIPDB.VIPInfo vip = Vip.V_VipInfo;
        int next = vip.VipLevelUpExp.ElementAtOrDefault(vip.VipLevel + 1);
        Node.SetActive(next > 0);
        if (next <= 0)
            return;
        NextVipExp.Text = $"{next - vip.VipPoint:n0}";
        float part = (vip.VipPoint - vip.VipLevelUpExp[vip.VipLevel]) / (float)next;
        VipExpSlider.Value = part is > 0 and < LeastShown ? LeastShown : part;
        Atlases.SetVipIcon(NowVipCard, $"VIP_{vip.VipLevel + 1}");
        Atlases.SetVipIcon(NextVipCard, $"VIP_{vip.VipLevel + 2}");
    }

    public void OnClickVipBonus() => Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, priority: true);
}
