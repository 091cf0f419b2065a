/*
 * Sells the pack in Player.m_SkipAds. ShowAlert takes it over into m_pack, fills the labels and
 * prepares the product, or closes when there is none. OnClickGoto buys from m_pack, and OnDestroy
 * clears the player's entry, so the pack is not shown again until a new one is set.
 */
namespace Game.Commerce.Offers;

/// <summary>The pack that ends the ads. It is offered once for each reply that names it.</summary>
public class KillAD_pre : PurchasePopup
{
    public Label Coins2 = null!, Price2 = null!, Add = null!;
    public Node loadingAnim = null!;

    LevelDB.SkipAds? m_pack;

    protected override Node Veil => loadingAnim;

    protected override void ShowAlert(string Parameter)
    {
        Phone.canReLoad = false;
        // Keeps the first pack found, so a later call or reply can't change what the button buys.
        if ((m_pack ??= Player.m_SkipAds) is not { } pack)
        {
            Close();
            return;
        }
        (Price2.Text, Coins2.Text, Add.Text) = ($"${pack.price}", $"{pack.value:n0}", Percent.Of(pack.more));
        ShowPropMore(pack.propDetails);
        Phone.F_InitShopItem(pack.pid);
    }

    public void OnClickGoto()
    {
        // Stays false until the next event of whatever kind reaches HandleEvent.
        CanClickColse = false;
        Buy(m_pack?.pid, PurchaseKind.NoAds);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        CanClickColse = true;
        base.HandleEvent(EventId, Parameter1, Parameter2);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Player.m_SkipAds = null;
    }
}
