using Game.Commerce.Badges;

namespace Game.Social.Gifts;

/// <summary>Gifts count two or three times.</summary>
public class GiftDouble_pre : FactorBadge
{
    public GiftDouble_pre() : base(EM_ActiveType.DoubleGift) => (m_checkPicTimeGo, m_checkPicTime) = (3, 7);
}
