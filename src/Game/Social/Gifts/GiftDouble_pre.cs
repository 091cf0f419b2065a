namespace Game.Social.Gifts;

/// <summary>Gifts count twice or three times. It shows once the promotion's picture is there, and flashes its factor now and then.</summary>
public class GiftDouble_pre() : PromotionBadge(DoubleGift)
{
    const int DoubleGift = 11;

    public Node MainEff = null!, X2MainEff = null!, X3MainEff = null!, X2Eff = null!, X3Eff = null!;

    /// <summary>Seconds between two flashes.</summary>
    public float m_ChangeTime2 = 120;

    bool m_IfEff = true;

    protected override void PictureIsThere()
    {
        base.PictureIsThere();
        Show();
        ShowFactor(Multiplier, m_IfEff);
        if (m_IfEff)
            Invoke(nameof(ArmFlash), m_ChangeTime2);
        m_IfEff = false;
    }

    void ArmFlash() => m_IfEff = true;

    protected override void Hide()
    {
        base.Hide();
        ShowFactor(0, false);
    }

    void ShowFactor(float factor, bool flashes)
    {
        MainEff.SetActive(factor is not (2 or 3));
        X2MainEff.SetActive(factor == 2);
        X3MainEff.SetActive(factor == 3);
        X2Eff.SetActive(flashes && factor == 2);
        X3Eff.SetActive(flashes && factor == 3);
    }
}
