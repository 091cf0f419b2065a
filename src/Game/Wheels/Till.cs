namespace Game.Wheels;

/// <summary>Buys the spin of a wheel, and covers its popup until the store has answered.</summary>
public class Till : Listening
{
    const float Patience = 122;

    public Node cover = null!;

    public bool IsWaiting => cover.ActiveSelf;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.CheckPay, EM_GAMEEVENT.PayOver);
    }

    public static void Prepare(string? pid) => Phone.F_InitShopItem(pid ?? "");

    /// <param name="type">The kind of purchase, as the store's bridge numbers them.</param>
    public void Buy(string? pid, int type)
    {
        DisableLoading();
        cover.SetActive(true);
        Invoke(nameof(DisableLoading), Patience);
        Phone.F_BuyItem(pid ?? "", type: type);
    }

    public void DisableLoading()
    {
        CancelInvoke(nameof(DisableLoading));
        cover.SetActive(false);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => DisableLoading();
}
