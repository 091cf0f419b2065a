namespace Game.Quests.Timed;

/// <summary>Offers the first pack; who buys it is paid his best win once more.</summary>
public class QuestAlert_MathUpWin_pre() : QuestOffer(Quest.MathUpWin)
{
    public Label Coins2 = null!, Price2 = null!, VipPoint2 = null!;

    bool m_isBuying;

    protected override bool CanClickColse => !m_isBuying;

    protected override void InitQusetData()
    {
        if (Settings.m_aPurchases is not [var pack, ..])
        {
            Close();
            return;
        }
        (VipPoint2.Text, Price2.Text, Coins2.Text) = ($"VIP Points +{pack.vippo:n0}", $"ONLY ${pack.price}", $"${pack.value:n0}");
        Phone.F_InitShopItem(pack.pid);
    }

    protected override void QuestEnd() =>
        (Player.QuestInfo_ID_MathUpWin, Player.QuestInfo_Resource_MathUpWin, Player.QuestInfo_LeftTime_MathUpWin) = (0, "", 0);

    public void OnClickGoto()
    {
        m_isBuying = true;
        Buy(Settings.m_aPurchases[0], PurchaseKind.Pack);
    }

    protected override void Bought() => Player.QuestInfo_Status_MathUpWin = "1";
}
