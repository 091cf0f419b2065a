using Game.Net.Videos;

namespace Game.Commerce.Props;

/// <summary>The badge of the doubled cash back. It flashes at each spin.</summary>
public class Cashback_pre : Listening, IActivity
{
    public Node? spinEft;

    [Unused("the badge has nothing else to show")]
    public Node? content;

    public bool addSpinListenEvent = true;

    public bool IsActive => Boosters.showCashBackInfo;

    protected override void OnCreate() => EndSpinEft();

    protected override void OnStart()
    {
        if (addSpinListenEvent)
            Invoke(nameof(HearSpins), 1);
        content?.SetActive(IsActive);
    }

    void HearSpins()
    {
        Hear(EM_GAMEEVENT.SlotFramework_Spin_1, EM_GAMEEVENT.StartSpin);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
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
