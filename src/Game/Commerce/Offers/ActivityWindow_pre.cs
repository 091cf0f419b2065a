/*
 * Turns through the banners that belong behind one machine of the lobby and acts on taps.
 * InitWindows must run first: it builds a page and a dot for each matching banner, in the same
 * order in both lists, and shows the first page. OnFrame then counts the seconds and has
 * ChangeActivityPanel fade from m_shown to the page at m_NowIndex. OnClick reads the banner of
 * m_shown and buys, opens a popup or a web page, or sends an event. A purchase puts up the veil,
 * which comes down on PayOver or after a time limit.
 */
using System.Numerics;
using Game.Commerce.Props;

namespace Game.Commerce.Offers;

/// <summary>Banners between the lobby's machines. They take turns, and a tap acts on the one that shows.</summary>
public class ActivityWindow_pre : Listening
{
    /// <summary>The veil of a purchase.</summary>
    public Node loading = null!;

    /// <summary>A page and its dot, and where they go.</summary>
    public Template ActivityPre = null!, PointObj = null!;

    public Node ActivityRoot = null!, PointFt = null!;

    /// <summary>Seconds for a page.</summary>
    public float ChangeTime = 5;

    readonly List<ActivityPanel_pre> m_ActivityPanelList = [];
    readonly List<Sprite> PointList = [];
    ActivityPanel_pre? m_shown;
    int m_NowIndex;
    float ChangeTimeGo;

    /// <param name="AfterId">The machine after which it stands.</param>
    public void InitWindows(int AfterId)
    {
        // There must be an entry for AfterId, as no fallback is given.
        MissionDB.ActivityWindowInfo place = Missions.ActivityWindowDic[AfterId];
        (Node.Position, Node.Scale) = (new(place.IconPosX, place.IconPosY, 0), Vector3.One);
        // The keys start at 1, and numbers without an entry are skipped.
        for (int index = 0; index < Settings.V_PropagandaInfoNum; index++)
            if (Settings.m_PropagandaInfo.GetValueOrDefault(index + 1) is { } banner && banner.afterLevelId == AfterId)
                CreatActivityPanel(index, banner);
        // Centres the row of dots, which stand 20 apart: three of them put the row at -20, so the
        // dots lie at -20, 0 and 20.
        PointFt.Position = new(10 - 10 * PointList.Count, -230, -50);
        m_shown = m_ActivityPanelList.FirstOrDefault();
        LightDot(0);
    }

    void CreatActivityPanel(int index, SettingDB.PropagandaInfo banner)
    {
        var page = ActivityRoot.AddRow<ActivityPanel_pre>(ActivityPre);
        page.Node.Name = "ActivityPre_" + index;
        page.InitActivityPanel(banner);
        // Tested before the page is added, so the count is 0 for the first page and only that one
        // starts visible.
        page.Node.SetActive(m_ActivityPanelList.Count == 0);
        m_ActivityPanelList.Add(page);
        var dot = PointFt.AddRow<Sprite>(PointObj);
        dot.Node.Position = new(20 * PointList.Count, 0, 0);
        PointList.Add(dot);
        if (banner.type == BannerType.Pack)
            Phone.F_InitShopItem(banner.PropagandaValue);
    }

    void LightDot(int page)
    {
        for (int i = 0; i < PointList.Count; i++)
            PointList[i].SpriteName = i == page ? "dianOn" : "dianOff";
    }

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.PayOver);
        DisableLoading();
        Phone.SendDesc(PurchaseKind.Banner);
        // Takes two seconds before CancelCloseShop follows the SendDesc above.
        Invoke(nameof(CancelSendDesc2), 2);
    }

    public void CancelSendDesc2() => Phone.CancelCloseShop();

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => DisableLoading();

    protected override void OnFrame()
    {
        // With fewer than two pages the sum is not reached, so the time doesn't even add up.
        if (m_ActivityPanelList.Count < 2 || (ChangeTimeGo += World.Delta) <= ChangeTime)
            return;
        ChangeTimeGo = 0;
        ChangeActivityPanel();
    }

    /// <summary>The first change brings the first page again, so that one stays twice as long.</summary>
    void ChangeActivityPanel()
    {
        // m_NowIndex is the page for the coming turn, not the one on show. With three pages the
        // turns pick 0, 1, 2 and 0 again.
        ActivityPanel_pre next = m_ActivityPanelList[m_NowIndex];
        LightDot(m_NowIndex);
        m_NowIndex = (m_NowIndex + 1) % m_ActivityPanelList.Count;
        if (next == m_shown)
            return;
        // Both pages are visible during the change, so the new one is given another depth, -2
        // against 0. The old one is switched off after a second, which is how long its fade takes.
        m_shown!.Node.Z = 0;
        m_shown.PlayTweenAnim(false);
        m_shown = next;
        next.Node.Z = -2;
        next.Node.SetActive(true);
        next.PlayTweenAnim(true);
        Invoke(nameof(CloseOtherActivity), 1);
    }

    /// <summary>
    /// Compares with m_shown as it is when the call runs, not when it was ordered.
    /// </summary>
    void CloseOtherActivity() => m_ActivityPanelList.ForEach(page => page.Node.SetActive(page == m_shown));

    public void OnClick()
    {
        if (m_shown?.Banner is not { PropagandaValue: var value } banner)
            return;
        switch (banner.type)
        {
            case BannerType.Pack:
                Log.Info("2添加付费点的随机支付来了" + value);
                Buy(value, PurchaseKind.Pack);
                break;
            case BannerType.Product:
                Buy(value, PurchaseKind.Banner);
                break;
            case BannerType.Machine:
                Send(EM_GAMEEVENT.OnClickMissionInWindow, value);
                break;
            // The limit of 3 keeps underscores inside the address: "5_a_b_c" gives "b_c". A prize
            // with fewer parts has no entry in Popups either, so the tap does nothing.
            case BannerType.Prize when value.Split('_', 3) is [_, _, var address]:
                Phone.F_GotoGolgleShop(address);
                break;
            case BannerType.WebPage:
                Phone.F_GotoGolgleShop(value);
                break;
            case var type when BannerType.Popups.TryGetValue(type, out (EM_AlertStyle Style, string Parameter) popup):
                Popups.F_ShowAlert(popup.Style, popup.Parameter);
                break;
        }
    }

    void Buy(string pid, int type)
    {
        // Cancels the timer of an earlier purchase, which would otherwise lift the new veil too
        // soon.
        DisableLoading();
        loading.SetActive(true);
        Invoke(nameof(DisableLoading), PurchasePopup.StorePatience);
        Phone.F_BuyItem(pid, type: type);
    }

    public void DisableLoading()
    {
        CancelInvoke(nameof(DisableLoading));
        loading.SetActive(false);
    }
}
