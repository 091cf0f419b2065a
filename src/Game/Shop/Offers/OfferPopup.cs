using System.Xml;

namespace Game.Shop.Offers;

/// <summary>
/// A popup whose background and button are pictures from the server. It waits for both, shows them, and goes when a purchase has
/// ended.
/// </summary>
public abstract class OfferPopup : AlertBase
{
    const string Folder = "special/";

    /// <summary>Everything; hidden until the pictures are there.</summary>
    public Node view = null!;

    /// <summary>Covers the popup while it waits.</summary>
    public Node? loadingAnim;

    public Sprite backImg = null!, btnImg = null!;

    /// <summary>Takes the taps on the button, wherever the picture has it.</summary>
    public TouchArea BtnBox = null!;

    string m_BackImg = "", m_GoToImg = "";
    int downloadCount;

    protected static ResHelper Files => m_ControlMgr.m_ResHelper;
    protected static PhoneHelper Phone => m_ControlMgr.m_PhoneHelper;

    /// <summary>The offer; without one the popup closes.</summary>
    protected abstract ShopDB.PopData? Offer { get; }

    protected override void OnStart()
    {
        base.OnStart();
        RegisterEventHandle(EM_GAMEEVENT.CheckPay, this);
        RegisterEventHandle(EM_GAMEEVENT.ActiveOk2, this);
        Refresh();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Phone.canReLoad = true;
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.CheckPay)
            OnClickClose();
        else if (EventId == EM_GAMEEVENT.ActiveOk2)
            Invoke(nameof(CancelSendDesc2), 5);
    }

    public void CancelSendDesc2() => Phone.CancelCloseShop();

    void Refresh()
    {
        view.SetActive(false);
        if (Offer is not { } offer)
        {
            OnClickClose();
            return;
        }
        m_BackImg = NameOf(offer.bg);
        m_GoToImg = NameOf(offer.btn);
        if (Files.F_IsExitsFileInRes(m_BackImg) && Files.F_IsExitsFileInRes(m_GoToImg))
        {
            Log.Info("文件都存在直接显示：" + m_BackImg);
            Show(offer);
            return;
        }
        loadingAnim?.SetActive(true);
        Files.F_DownLoadFile(offer.bg, m_BackImg, DownFinsh_CallBack);
        Files.F_DownLoadFile(offer.btn, m_GoToImg, DownFinsh_CallBack);
    }

    static string NameOf(string address)
    {
        string name = Folder + PhoneHelper.CalculateMD5Hash(address);
        Files.AddDownLoadFileMap(name, PhoneHelper.GetDownLoadMapFileName(address));
        return name;
    }

    public void DownFinsh_CallBack(string reply, XmlDocument? document)
    {
        if (this.Exists() && ++downloadCount == 2 && Offer is { } offer)
            Show(offer);
    }

    void Show(ShopDB.PopData offer)
    {
        AtlasManager atlases = m_ControlMgr.m_AtlasMgr;
        atlases.F_ChangeImageAtlasFromResPack(backImg, m_BackImg, Files.F_LoadImgFromResFile(m_BackImg), Atlas.WholePicture, "active", true);
        atlases.F_ChangeImageAtlasFromResPack(btnImg, m_GoToImg, Files.F_LoadImgFromResFile(m_GoToImg), Atlas.WholePicture, "active", true);
        string[] pictures = [m_BackImg, m_GoToImg];
        m_ControlMgr.m_AlertMgr.AddToCloseCallBack(() => atlases.BatchReleaseCache(pictures, true));
        loadingAnim?.SetActive(false);
        ShowInfo(offer);
        view.SetActive(true);
    }

    /// <summary>Puts the texts to their places.</summary>
    protected virtual void ShowInfo(ShopDB.PopData offer)
    {
        BtnBox.Size = new(offer.btnp.X, offer.btnp.Y);
        BtnBox.Node.Position = new(offer.btnp.Z, offer.btnp.W, -1);
    }

    /// <summary>The button of the picture.</summary>
    public abstract void OnClickGoto();
}
