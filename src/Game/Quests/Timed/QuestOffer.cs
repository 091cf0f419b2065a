using Game.Commerce;
using Game.Lobby;

namespace Game.Quests.Timed;

/// <summary>The window of a quest that begins with a purchase. It stays until that has been verified or refused.</summary>
public abstract class QuestOffer(Quest quest) : QuestWindow(quest)
{
    public Node loadingAnim = null!;

    protected override void OnStart()
    {
        Phone.canReLoad = false;
        Hear(EM_GAMEEVENT.PayOver, EM_GAMEEVENT.CheckPay);
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Phone.canReLoad = true;
    }

    protected void Buy(SettingDB.APurchases pack, int kind)
    {
        DisableLoading();
        loadingAnim.SetActive(true);
        Invoke(nameof(DisableLoading), PurchasePopup.StorePatience);
        Phone.F_BuyItem(pack.pid, type: kind);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.PayOver)
        {
            DisableLoading();
            return;
        }
        if (Parameter1 != "False")
        {
            Bought();
            World.Find<ScenceView>("Camera")?.SyncMissionAndPay(autoRefresh: true);      // it runs from now on
        }
        Close();
    }

    protected virtual void Bought() { }

    public void DisableLoading()
    {
        CancelInvoke(nameof(DisableLoading));
        loadingAnim.SetActive(false);
    }
}
