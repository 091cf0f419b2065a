using Game.Net.Videos;

namespace Game.Commerce.Props;

/// <summary>The badge of the doubled cash back. It flashes at each spin.</summary>
public class Cashback_pre : ViewBase, EventHandler, IActivity
{
    public Node? spinEft, content;
    public bool addSpinListenEvent = true;

    public bool IsActive => Boosters.showCashBackInfo;

    protected override void OnCreate() => EndSpinEft();

    protected override void OnStart()
    {
        if (addSpinListenEvent)
            Invoke(nameof(HearSpins), 1);
        content?.SetActive(IsActive);
    }

    protected override void OnDestroy() => UnregisterObjEvent(this);

    void HearSpins()
    {
        RegisterEventHandle(EM_GAMEEVENT.SlotFramework_Spin_1, this);
        RegisterEventHandle(EM_GAMEEVENT.StartSpin, this);
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        spinEft?.SetActive(true);
        CancelInvoke(nameof(EndSpinEft));
        Invoke(nameof(EndSpinEft), 1.5f);
    }

    void EndSpinEft() => spinEft?.SetActive(false);

    public void CheckState() { }

    public void ShowActivity() => Node.SetActive(true);

    public void HideActivity() => Node.SetActive(false);
}
