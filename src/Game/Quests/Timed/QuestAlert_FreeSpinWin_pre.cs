using Game.Commerce.Props;

namespace Game.Quests.Timed;

/// <summary>The best round of free spins is paid again: first the offer, then what has been won so far.</summary>
public class QuestAlert_FreeSpinWin_pre() : QuestOffer(Quest.FreeSpinWin)
{
    public Node active0 = null!, active1 = null!;
    public Label Label_GetCoins0 = null!, Label_CD0 = null!, Label_Cost = null!, Label_GetCoins1 = null!, Label_CD1 = null!, Label_Cost1 = null!;
    public Template? propMoreCompomentPrefab;

    SettingDB.APurchases? _aPurchases;

    protected override void InitQusetData()
    {
        List<SettingDB.APurchases> packs = Settings.m_aPurchases;
        if (Player.QuestInfo_Status_FreeSpinWin == "0" && packs.Count > 0)
            ShowOffer(_aPurchases = packs[World.Random.Next(packs.Count)]);
        else if (Player.QuestInfo_Status_FreeSpinWin == "1")
            ShowReward();
    }

    void ShowOffer(SettingDB.APurchases pack)
    {
        (Label_GetCoins0.Text, Label_Cost.Text, TimeToUnLock) = ($"{pack.value:n0}", $"${pack.price}", Label_CD0);
        active0.SetActive(true);
        if (PropMoreCompoment_pre.Show(this, propMoreCompomentPrefab, pack.propDetails, new(0, -316.1f)) != null)
            Main.Y += 32;       // makes room for them
    }

    void ShowReward()
    {
        Label_GetCoins1.Text = $"{Player.QuestInfo_Bonus_FreeSpinWin:n0}";
        Label_Cost1.Text = $"{Player.QuestInfo_Purchase_FreeSpinWin:n0}";
        TimeToUnLock = Label_CD1;
        active1.SetActive(true);
    }

    protected override void QuestEnd() =>
        (Player.QuestInfo_ID_FreeSpinWin, Player.QuestInfo_Resource_FreeSpinWin, Player.QuestInfo_LeftTime_FreeSpinWin) = (0, "", 0);

    protected override void Bought() => Player.QuestInfo_Status_FreeSpinWin = "1";

    public void OnClickPurchase()
    {
        if (_aPurchases != null)
            Buy(_aPurchases, PurchaseKind.First);
    }

    public void OnClickGoto()
    {
        Close();
        Popups.F_ShowAlert(EM_AlertStyle.ShopNew2, "0");
    }
}
